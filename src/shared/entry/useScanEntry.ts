import {useStore} from 'react-redux';
import {isExpiredToken} from '@/api/responseCodes';
import {withCamera} from '@/navigation/cameraAccess';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {system} from '@/platform/system';
import {ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {useRequest} from '@/workflow/useRequest';

/** The way to the scanner, which needs the camera and the numbers that wallets of this service begin with. */
export const useScanEntry = () => {
  const {getState} = useStore<RootState>();
  const {send} = useRequest(ProfileActions.profileClearRequest);

  const open = () => {
    send(TransferActions.transferRequestGetPrefixes());
    deferred.afterAnimations(() => {
      // An ended session leads to the login.
      if (!isExpiredToken(getState().profile.error_code))
        router.open(SceneKeys.transfer.transferScan, {type: 'push-or-pop'});
    });
  };
  return () => withCamera(open, status => status === system.select({android: 'limited', ios: 'blocked'}));
};
