import {useRef} from 'react';
import {Image, View} from 'react-native';
import {useDispatch, useStore} from 'react-redux';
import {isCheckVersionLessCurrent, isCheckVersionNewMore, isCheckVersionNotForce} from '@/api/responseCodes';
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
import {RegisterActions} from '@/state/register';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {useRequest} from '@/workflow/useRequest';

/** Begins the registration: a one-time password goes to the number given here. */
export function RegisterPhone() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const {sending, isSending, send} = useRequest();
  const field = useRef<ValidatorField>(null);

  const update = () => {
    const {force, force_url} = store.getState().device;
    if (force) void links.open(force_url);
    else dispatch(DeviceActions.deviceClearForceUpdate());
  };
  const explain = (message: string, code?: string) => {
    if (isCheckVersionNotForce(code)) AlertUtils.alertWithOKCancelActions(message, update);
    else if (isCheckVersionLessCurrent(code) || isCheckVersionNewMore(code)) {
      AlertUtils.alertWithoutCancel(message, update);
    } else AlertUtils.alertWithoutCancel(message);
  };

  const submit = () => {
    if (isSending() || !field.current?.validate()) return;
    dispatch(RegisterActions.registerStoreMobile(field.current.cleanValue()));
    send(RegisterActions.registerVerifyMobileRequest(), result => {
      if (result.kind === 'failed') explain(result.message, result.code);
      if (result.kind !== 'done') return;
      field.current?._onSetText('');
      router.open(SceneKeys.register.otp);
    });
  };

  const texts = LocaleKeys.containers.register.info;
  const logo = Metrics.screen.width / 3;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton onBack={NavActions.backToLanding} textTitle={translate(texts.title)} />
      <KeyboardAwareScrollView contentContainerStyle={[s.flx_grow, s.pa3]}>
        <Image source={pictures.logoOrvane} style={[s.asc, s.mv3, s.rm_contain, {width: logo, height: logo}]} />
        <Text style={[s.f4, s.tc]}>{translate(texts.detail)}</Text>
        <ValidatorTextInputLayout
          ref={field}
          type="mobile_number"
          floatLabel={false}
          autoFocus
          editable={!sending}
          inputStyle={s.f3}
          style={s.mt3}
        />
        <Text style={[s.tc, s.mt2, s.black_60]}>{translate(texts.age_limit)}</Text>
      </KeyboardAwareScrollView>
      <BottomGradientButton style={s.ma3} text={translate(texts.button.bottom)} onPress={submit} />
    </View>
  );
}
