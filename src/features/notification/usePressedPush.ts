import {useEffect, useEffectEvent} from 'react';
import {useStore} from 'react-redux';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {push} from '@/platform/push';
import {forcedTerms} from '@/shared/account/forcedTerms';
import type {RootState} from '@/state/root';
import {useRedirect} from './useRedirect';

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/**
 * Leads to what a message is about that the user has pressed outside of the client. One that was pressed before the
 * login waits for the home page.
 */
export const usePressedPush = () => {
  const redirect = useRedirect();
  const {getState} = useStore<RootState>();

  const follow = useEffectEvent(() => {
    // Terms to accept again come before everything else. The home page that follows them asks anew.
    if (forcedTerms(getState().termandcondition)) return;
    const data = push.takePressed();
    // Nothing opens over a payment: the message stays unread in the inbox.
    if (!data || router.isHeld()) return;
    // What lies over the home page may be a payment half entered.
    router.open(SceneKeys.main, {type: 'push-or-pop'});
    redirect({
      id: text(data.id),
      notificationType: text(data.notificationType),
      notificationGroup: text(data.notificationGroup),
      redirectType: text(data.redirectType),
      redirectUri: text(data.redirectUri),
    });
  });
  useEffect(() => {
    follow();
    return push.onPress(() => follow());
  }, []);
};
