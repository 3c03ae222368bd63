/*
 * Lets an agent choose a first PIN. `agentStorePin` keeps it in the agent state, where the next
 * scene, `loginPinAgentConfirm`, reads it for the confirmation.
 */
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {SceneKeys} from '@/navigation/sceneKeys';
import {NewPINPage} from '@/shared/pin/NewPINPage';
import {AgentActions} from '@/state/agent';

export function LoginPINAgentNew() {
  const texts = LocaleKeys.containers.forgotPin.createPin;
  return (
    <NewPINPage
      leftButton
      title={translate(texts.title)}
      textTitle={translate(texts.title)}
      textRequire={translate(texts.require)}
      keep={AgentActions.agentStorePin}
      next={SceneKeys.loginPinAgentConfirm}
    />
  );
}
