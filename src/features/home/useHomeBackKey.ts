import {useEffect, useEffectEvent} from 'react';
import {useDispatch, useStore} from 'react-redux';
import {askToLogOut} from '@/components/LogoutAlert';
import {askToExit, goBack} from '@/navigation/backKeyFallback';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {backKey} from '@/platform/backKey';
import {deferred} from '@/platform/deferred';
import {useSignOut} from '@/shared/account/useSignOut';
import {LoginActions} from '@/state/login';
import type {RootState} from '@/state/root';

/**
 * Answers the back key for as long as the home screen is there, also from beneath other scenes: on the main screen it
 * asks about signing out, or about closing the client when the user is signed out already.
 */
export const useHomeBackKey = () => {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const signOut = useSignOut();

  const answer = useEffectEvent(() => {
    if (store.getState().login.ck_position) askToExit();
    else if (router.focused()?.sceneKey !== SceneKeys.main) goBack();
    else askToLogOut(() => deferred.afterAnimations(signOut));
    return true;
  });
  useEffect(() => {
    dispatch(LoginActions.loginPosition(false));
    return backKey.subscribe(() => answer());
  }, [dispatch]);
};
