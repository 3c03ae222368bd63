/*
 * Returns a function that asks the server for the documents a merchant must still answer. Its
 * reply picks the scene: the documents when there are some, the profile when the list is empty.
 */
import {useDispatch, useStore} from 'react-redux';
import {once, router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {RegisterMerchantActions} from '@/state/registerMerchant';
import type {RootState} from '@/state/root';
import {useRequest} from '@/workflow/useRequest';

const {termAndCon, profile} = SceneKeys.registerMerchant;

/** The way to becoming a merchant, past the documents that are still to be answered. */
export const useMerchantEntry = () => {
  const dispatch = useDispatch();
  const {getState} = useStore<RootState>();
  const {ask} = useRequest(RegisterMerchantActions.registerMerchantClearSuccess);
  return () =>
    ask(RegisterMerchantActions.registerMerchantRequestDataConsent(), () => {
      // Taken before the clear below, which may empty it in the store. The constant keeps the list
      // for the scene that opens after the animations.
      const listUrl = getState().registerMerchant.data_consent;
      dispatch(RegisterMerchantActions.registerMerchantClearSuccess());
      deferred.afterAnimations(() => {
        if (listUrl.length > 0) router.open(termAndCon, {listUrl, ...once});
        else router.open(profile, {action: 'redirect_uri=/?tab=2', ...once});
      });
    });
};
