/*
 * Runs the worker of a read mark against a faked server, and lets the user act while the request
 * is still out. Each case then compares the page in focus and the pending menu action with what
 * that user should find.
 */
import {expect, test} from 'vitest';
import {openScene, router, setScenes} from '@/navigation/router';
import {NotificationActions} from '@/state/noti';
import {reply, workerBench} from '@/workflow/runWorker.fake';
import {updateNotificationIsRead} from './workers';

test.each([
  ['is still there', () => {}, 'billPayMain', 'MENU_LIST_REQUEST_TO_PAY_WAIT'],
  ['has gone on to another page', () => openScene('MyQR'), 'MyQR', ''],
  ['is paying', () => router.hold(), 'notificationMain', ''],
])('the answer to a read mark finds a user who %s', async (_, goOn, shown, menuAction) => {
  setScenes({
    rows: {notificationMain: {}, billPayMain: {}, MyQR: {}},
    groups: {billPay: 'billPayMain'},
    screens: {},
    first: 'notificationMain',
  });
  const {run, store} = workerBench();
  let release: unknown;
  await run(updateNotificationIsRead, NotificationActions.notificationSetAlertIsRead(1, 'IN_APP', '302'), async () => {
    // Runs inside the faked request, so the user has moved on or begun to pay before the answer
    // exists.
    release = goOn();
    return reply({res_code: '0000'});
  });
  expect([router.focused()?.sceneKey, store.getState().noti.actions]).toEqual([shown, menuAction]);
  if (typeof release === 'function') release();
});
