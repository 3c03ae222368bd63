import {useEffect, useEffectEvent} from 'react';
import {useDispatch, useStore} from 'react-redux';
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {alert} from '@/platform/alert';
import {application} from '@/platform/application';
import {backKey} from '@/platform/backKey';
import {deferred} from '@/platform/deferred';
import {toast} from '@/platform/toast';
import {LoginActions} from '@/state/login';
import type {RootState} from '@/state/root';
import {useSignOut} from '../profile/useSignOut';

const {button, close_app, logout} = LocaleKeys.components.alert;

const ask = (question: LocaleKey, onAccept: () => void) =>
  alert.show('', translate(question), [
    {text: translate(button.cancel), style: 'cancel'},
    {text: translate(button.accept), onPress: onAccept},
  ]);

const goBack = () => {
  const shown = router.focused();
  router.back();
  if (router.focused() === shown) toast.short('Cannot pop. Exiting the app...');
};

/**
 * Answers the back key for as long as the home screen is there, also from beneath other scenes: on the main screen it
 * asks about signing out, or about closing the client when the user is signed out already.
 */
export const useHomeBackKey = () => {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const signOut = useSignOut();

  const answer = useEffectEvent(() => {
    if (store.getState().login.ck_position) ask(close_app.message, () => application.exit());
    else if (router.focused()?.sceneKey !== SceneKeys.main) goBack();
    else ask(logout.message, () => deferred.afterAnimations(signOut));
    return true;
  });
  useEffect(() => {
    dispatch(LoginActions.loginPosition(false));
    return backKey.subscribe(() => answer());
  }, [dispatch]);
};
