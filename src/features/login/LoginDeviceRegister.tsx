/*
 * Shows the stored mobile number in a disabled field and asks for the citizen id, which is sent to
 * register the device. The page keeps no state of its own for the request: useRequest tells the
 * outcome and whether one is under way, which disables the button. Success opens the verifying
 * scene, and a failure shows its message under the fields.
 */
import {useRef} from 'react';
import {useSelector} from 'react-redux';
import {BottomButton} from '@/components/BottomButton';
import {ImageBackground} from '@/components/ImageBackground';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {DeviceActions, selectMobileNo} from '@/state/device';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';

/** Registers a new device by the owner's identity card. No scene shows it. */
export function LoginDeviceRegister() {
  const mobileNo = useSelector(selectMobileNo);
  const {outcome, sending, send} = useRequest();
  const field = useRef<ValidatorField>(null);

  const register = () => {
    // Stops as well when the field is not mounted, since undefined counts as not valid. The ref
    // belongs to the citizen id alone, so the mobile number is not validated here.
    if (!field.current?.validate()) return;
    send(DeviceActions.deviceRegisterRequest(field.current.cleanValue()), result => {
      // Another outcome opens nothing; a failed one appears through outcome in the rendering
      // below.
      if (result.kind === 'done') router.open(SceneKeys.loginDevice.verify);
    });
  };

  const {header, button} = LocaleKeys.containers.login.device.register;
  return (
    <ImageBackground style={s.flx_i}>
      <KeyboardAwareScrollView contentContainerStyle={s.pa3}>
        <Text role="heading" style={[s.f3, s.tc, s.mv3]}>
          {translate(header)}
        </Text>
        <ValidatorTextInputLayout type="mobile_number" formatValue={mobileNo} disabled />
        <ValidatorTextInputLayout ref={field} type="citizen_id" autoFocus />
        {outcome.kind === 'failed' && (
          <Text role="alert" style={[s.tc, {color: Colors.orange}]}>
            {outcome.message}
          </Text>
        )}
      </KeyboardAwareScrollView>
      <BottomButton text={translate(button.bottom)} disabled={sending} onPress={register} />
    </ImageBackground>
  );
}
