/*
 * Asks an agent for the one-time password and opens the choice of a PIN once it is accepted.
 * Verifying and resending both go through agent actions, while the reference shown comes from the
 * device state.
 */
import {useSelector} from 'react-redux';
import {isNotVeifyOrResetPin} from '@/api/responseCodes';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {OTPPage} from '@/shared/pin/OTPPage';
import {AgentActions} from '@/state/agent';
import type {RootState} from '@/state/root';
import {usedElsewhere, wrongOTP} from './refusals';

/**
 * Needs nothing but the router, so it stands outside the component. Nothing in the state is
 * cleared on this way out.
 */
const leave = () => router.open(SceneKeys.tutorial, {type: 'replace'});

/** The first login of an agent begins with a one-time password; the PIN is chosen after it. */
export function LoginPINAgentOTP() {
  return (
    <OTPPage
      leftButton
      title={translate(LocaleKeys.containers.register.otp.title)}
      reference={useSelector((state: RootState) => state.device.reference)}
      verify={AgentActions.agentVerifyRequest}
      resend={AgentActions.agentOtpRequest}
      onAccepted={() => router.open(SceneKeys.loginPinAgentNew)}
      refusals={[wrongOTP, {...usedElsewhere, leave}, {codes: isNotVeifyOrResetPin, leave}]}
    />
  );
}
