/*
 * Sends a change of consent together with the PIN. `isAccept` is the answer to be stored, already
 * turned round by the document's page: a consent that is on arrives here as false.
 */
import {PINLayout} from '@/components/PINLayout';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {pinTexts} from '@/shared/pin/pinTexts';
import {usePINRequest} from '@/shared/pin/usePINRequest';
import {TermandconditionActions} from '@/state/termandcondition';

const refusals = [{alert: 'too'}] as const;

/** Gives or withdraws a consent, once the user has proved who they are. */
export function TermConAndDataConsentPin({groupName, version, isAccept}: SceneProps['termconAndDataconsentPin']) {
  const {ask, pad} = usePINRequest(refusals, TermandconditionActions.termAndConditionClearSuccess);
  const confirm = (pin: string) =>
    ask(TermandconditionActions.termAndConditionAndDataConsentUpdate(groupName, version, isAccept, pin), () => {
      // The document's page draws its switch from its props, so it is handed the new value before
      // it comes back into view. This runs as the callback of `ask`, not at the moment the PIN is
      // sent.
      router.refresh({isAccept}, SceneKeys.settings.manageTermconAndDataconsent.view);
      router.back();
    });
  return <PINLayout {...pinTexts.bill()} {...pad} onChangePIN={confirm} />;
}
