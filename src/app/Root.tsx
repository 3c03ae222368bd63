/*
 * Connects the store to the device: it registers for push messages, keeps the push token current,
 * and holds the scenes back until the start is complete.
 */
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {push} from '@/platform/push';
import {system} from '@/platform/system';
import {NotificationTokenActions} from '@/state/notification';
import type {RootState} from '@/state/root';
import {getStartupType, StartupActions} from '@/state/startup';
import {prepareDevice, showMessage} from './prepareDevice';
import {RootRender} from './RootRender';

/** Readies the device beside the start of the store, and shows the scenes once both sides agree on the start. */
export function Root({startupType}: {startupType: string}) {
  const dispatch = useDispatch();
  const started = useSelector((state: RootState) => state.startup.startup);
  const storedType = useSelector(getStartupType);
  const fetching = useSelector((state: RootState) => state.progress.fetching);
  const pushToken = useSelector((state: RootState) => state.notification.notificationToken);

  // Preparation is not awaited, so the subscription exists at once; returning what subscribe gives
  // ends it on unmount.
  useEffect(() => {
    const storeToken = (token: string) => dispatch(NotificationTokenActions.notificationTokenStore(token));
    void prepareDevice(storeToken);
    return push.subscribe(showMessage);
  }, [dispatch]);

  // The system may renew the token between two starts without telling.
  useEffect(() => {
    if (system.os !== 'ios') return;
    push.getToken().then(
      token => {
        // Storing changes pushToken and runs the effect again; the tokens then match and it stops.
        // A failed read leaves the stored one.
        if (token !== pushToken) dispatch(NotificationTokenActions.notificationTokenStore(token));
      },
      () => {},
    );
  }, [dispatch, pushToken]);

  // Waits for the started store, then writes the host's type. The next render finds both equal,
  // and only then does RootRender get startup as true.
  useEffect(() => {
    if (started && storedType !== startupType) dispatch(StartupActions.startupSetStartupType(startupType));
  }, [dispatch, started, storedType, startupType]);

  return <RootRender startup={started && startupType === storedType} fetching={fetching} />;
}
