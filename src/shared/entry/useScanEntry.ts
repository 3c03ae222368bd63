import {withCamera} from '@/navigation/cameraAccess';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';

/** The way to the scanner, which needs the camera. */
export const useScanEntry = () => {
  const open = () =>
    deferred.afterAnimations(() => router.open(SceneKeys.transfer.transferScan, {type: 'push-or-pop'}));
  return () => withCamera(open);
};
