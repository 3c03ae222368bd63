/*
 * Takes a one-time password and, once it is accepted, goes on to the PIN page, which replaces this
 * one. `OTPPage` does the asking; this component only hands it the requests to dispatch, the
 * reference from the device state and the way out for each kind of refusal.
 */
import {useDispatch, useSelector} from 'react-redux';
import {isNotVeifyOrResetPin, isUserLock} from '@/api/responseCodes';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {OTPPage} from '@/shared/pin/OTPPage';
import {AuthenActions} from '@/state/authen';
import {DeviceActions} from '@/state/device';
import {LoginActions} from '@/state/login';
import type {RootState} from '@/state/root';
import {usedElsewhere, wrongOTP} from './refusals';

/** Binds this device to an account that was used on another one. */
export function LoginDeviceVerify() {
  const dispatch = useDispatch();
  const reference = useSelector((state: RootState) => state.device.reference);
  // The login state is cleared before the tutorial opens, because that page chooses what to show
  // by the mobile number it finds in the state.
  const startOver = () => {
    dispatch(AuthenActions.authenClear());
    router.open(SceneKeys.tutorial, {type: 'reset'});
  };
  return (
    <OTPPage
      leftButton
      title={translate(LocaleKeys.containers.login.device.verify.title)}
      reference={reference}
      verify={DeviceActions.deviceVerifyRequest}
      resend={LoginActions.loginOtpRequest}
      onAccepted={() => router.open(SceneKeys.loginPinNew, {type: 'replace'})}
      refusals={[
        wrongOTP,
        {...usedElsewhere, leave: startOver},
        {codes: isNotVeifyOrResetPin, leave: startOver},
        {codes: isUserLock, call: router.back},
      ]}
    />
  );
}
