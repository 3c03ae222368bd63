/*
 * Has an agent confirm the PIN chosen on the page before, which kept it in the agent state.
 * `ConfirmPINPage` gets that PIN together with the request that sets it; when this is done, the
 * main scene is pushed.
 */
import {useSelector} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {ConfirmPINPage} from '@/shared/pin/ConfirmPINPage';
import {AgentActions} from '@/state/agent';
import type {RootState} from '@/state/root';

export function LoginPINAgentConfirm() {
  const texts = LocaleKeys.containers.forgotPin.confirmPin;
  return (
    <ConfirmPINPage
      leftButton
      title={translate(texts.title)}
      textTitle={translate(texts.title)}
      textRequire={translate(texts.require)}
      pin={useSelector((state: RootState) => state.agent.pin)}
      request={AgentActions.agentSetPinRequest}
      onDone={() => router.open(SceneKeys.main, {type: 'push'})}
    />
  );
}
