import {useRef} from 'react';
import {Image, View} from 'react-native';
import {useDispatch, useStore} from 'react-redux';
import {
  isAnotherDevice,
  isCheckVersionLessCurrent,
  isCheckVersionNewMore,
  isCheckVersionNotForce,
  isDeviceNotActive,
  isForgot,
  isNotUserLinkAccountBank,
  isNotVeifyOrResetPin,
  isUserLock,
  isUserNotFound,
} from '@/api/responseCodes';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {NavActions} from '@/navigation/NavActions';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {links} from '@/platform/links';
import {DeviceActions} from '@/state/device';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {useRequest} from '@/workflow/useRequest';

const texts = LocaleKeys.containers.login.pin.normal;

/** Asks for the mobile number, which decides on the way in: PIN, verification of this device, or registration. */
export function LoginPINNormal() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const {sending, send} = useRequest();
  const field = useRef<ValidatorField>(null);

  const goOn = () => {
    const {is_agent, is_register} = store.getState().device;
    router.open(is_agent && !is_register ? SceneKeys.loginPinAgentOTP : SceneKeys.loginPinNoChangeDevice, {
      type: 'push',
    });
  };
  const leaveFor = (open: () => void) => () => {
    field.current?._onSetText('');
    open();
  };

  const explain = (message: string, code?: string) => {
    if (isUserNotFound(code) || isNotVeifyOrResetPin(code)) {
      const signUp = () => router.open(SceneKeys.register.root, {type: 'replace'});
      AlertUtils.alertWithOKCancel(message, leaveFor(signUp));
    } else if (isForgot(code)) {
      AlertUtils.alertWithoutCancel(message, () => router.open(SceneKeys.forgotPIN.verify));
    } else if (isAnotherDevice(code) || isDeviceNotActive(code)) {
      AlertUtils.alertWithoutCancel(
        message,
        leaveFor(() => router.open(SceneKeys.loginDevice.root)),
      );
    } else if (isNotUserLinkAccountBank(code)) {
      AlertUtils.alertWithoutCancel(message, () => router.open(SceneKeys.registerLinkAccount.root));
    } else if (isUserLock(code)) {
      AlertUtils.alertWithCall(message, store.getState().contact.tel);
    } else if (isCheckVersionLessCurrent(code) || isCheckVersionNewMore(code)) {
      AlertUtils.alertWithoutCancel(message, openStore);
    } else if (isCheckVersionNotForce(code)) {
      AlertUtils.alertWithOKCancelActions(message, openStore);
    } else {
      AlertUtils.alertWithoutCancel(message);
    }
  };
  const openStore = () => {
    void links.open(store.getState().device.force_url);
  };

  const logIn = () => {
    if (!field.current?.validate()) return;
    const mobileNo = field.current.cleanValue();
    dispatch(DeviceActions.deviceStoreMobileNo(mobileNo));
    send(DeviceActions.deviceCheckChangeRequest(mobileNo, true), result => {
      if (result.kind === 'done') goOn();
      if (result.kind === 'failed') explain(result.message, result.code);
    });
  };

  const logo = Metrics.screen.width / 3;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton onBack={NavActions.backToLanding} textTitle={translate(texts.header)} />
      <KeyboardAwareScrollView contentContainerStyle={[s.flx_grow, s.pa3]}>
        <Image source={pictures.logoOrvane} style={[s.asc, s.mv3, s.rm_contain, {width: logo, height: logo}]} />
        <Text style={[s.f4, s.tc]}>{translate(texts.detail)}</Text>
        <Text style={[s.f4, s.tc]}>{translate(texts.detail2)}</Text>
        <ValidatorTextInputLayout
          ref={field}
          type="mobile_number"
          floatLabel={false}
          autoFocus
          // The next page logs in the number that was asked about.
          editable={!sending}
          inputStyle={s.f3}
          style={s.mt3}
          onSubmitEditing={logIn}
        />
        <View style={s.flx_i} />
        <BottomGradientButton text={translate(texts.button.bottom)} disabled={sending} onPress={logIn} />
      </KeyboardAwareScrollView>
    </View>
  );
}
