/*
 * Asks for the one-time password and opens the page for a new PIN once it is accepted. A user whom
 * the server does not know is led to the main scene of this road instead.
 */
import {useSelector} from 'react-redux';
import {isUserLock, isUserNotFound} from '@/api/responseCodes';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {OTPPage} from '@/shared/pin/OTPPage';
import {ForgotPinActions} from '@/state/forgotPin';
import type {RootState} from '@/state/root';

export function ForgotPINVerify() {
  // A resend stores a new token, so the reference is selected live.
  const reference = useSelector((state: RootState) => state.forgotPin.reference);
  return (
    <OTPPage
      reference={reference}
      verify={ForgotPinActions.forgotPinVerifyRequest}
      resend={ForgotPinActions.forgotPinOtpRequest}
      onAccepted={() => router.open(SceneKeys.forgotPIN.createPIN)}
      refusals={[
        {codes: isUserNotFound, leave: () => router.open(SceneKeys.forgotPIN.main)},
        {codes: isUserLock, call: () => {}},
      ]}
    />
  );
}
