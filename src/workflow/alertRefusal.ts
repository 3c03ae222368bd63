import {isCheckAddress} from '@/api/responseCodes';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {getGlobalStore} from '@/state/globalStore';
import {getWalletId} from '@/state/profile';
import {AlertUtils} from '@/util/device/alertUtils';
import type {Failure} from './outcomes';

/**
 * The client's usual alert of a refusal. A customer whose address is missing can go and give it: the page stays as it is
 * for the way back, so `onOk` does not run then.
 */
export function alertRefusal({message, code}: Failure, onOk?: () => void) {
  // Whoever signs up has no profile yet.
  if (isCheckAddress(code) && getWalletId(getGlobalStore().getState()) !== '') {
    AlertUtils.alertWithAccept(message, () => router.open(SceneKeys.profile.root));
  } else AlertUtils.alertWithoutCancel(message, onOk);
}
