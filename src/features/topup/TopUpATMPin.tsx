import {PINLayout} from '@/components/PINLayout';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {pinTexts} from '@/shared/pin/pinTexts';

/** Asks for the PIN of the card whose account is to be bound. */
export function TopUpATMPin() {
  return (
    <PINLayout
      leftButton
      {...pinTexts.atm()}
      onChangePIN={() => router.open(SceneKeys.topup.accountbindingsuccess, {type: 'push-or-pop'})}
    />
  );
}
