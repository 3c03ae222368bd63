import {useSelector} from 'react-redux';
import {isNotMembership} from '@/api/responseCodes';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {OTPPage} from '@/shared/pin/OTPPage';
import {RegisterActions} from '@/state/register';
import type {RootState} from '@/state/root';

/** Proves that the number is the customer's. */
export function RegisterOTP() {
  const reference = useSelector((state: RootState) => state.register.reference);
  // The password is used up: the way back from the next page leads to the number.
  const goOn = () => router.open(SceneKeys.register.info, {type: 'replace'});
  return (
    <OTPPage
      leftButton
      title="OTP"
      reference={reference}
      verify={RegisterActions.registerVerifyRequest}
      resend={RegisterActions.registerResendOtpRequest}
      onAccepted={goOn}
      // The server says that the number is new, as it should be.
      refusals={[{codes: isNotMembership, text: '', leave: goOn}]}
    />
  );
}
