/*
 * Checks which scenes get opened by the bill scanner button and by the redirect after a login, and
 * what counts as home. The router is spied on, so its recorded calls are the result. The
 * permission and alert fakes, like the operating system, are shared state that has to be set
 * before each run.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {setLocale} from '@/i18n/locale';
import {alertFake} from '@/platform/alert.fake';
import {permissionsFake} from '@/platform/permissions.fake';
import type {PermissionStatus} from '@/platform/permissions.types';
import {system} from '@/platform/system';
import {PermissionTypes} from '@/util/device/permissions';
import {NavActions} from './NavActions';
import {router} from './router';
import {StartupRouting} from './StartupRouting';

/**
 * The fixed return value replaces the real `open`, so no scene is opened and the arguments alone
 * are recorded.
 */
const open = vi.spyOn(router, 'open').mockReturnValue(true);

beforeEach(() => {
  open.mockClear();
  alertFake.reset();
  permissionsFake.reset();
  setLocale('EN');
});

const scanner = 'scanner';
const settings = 'settings';

// The columns are the status known beforehand, the answer if the user is asked, and the outcome on
// Android and on iOS. `undefined` means that neither a scene nor an alert appears.
test.each<[PermissionStatus, PermissionStatus, string | undefined, string | undefined]>([
  ['granted', 'denied', scanner, scanner],
  ['unavailable', 'granted', scanner, scanner],
  ['denied', 'granted', scanner, scanner],
  ['denied', 'blocked', undefined, undefined],
  ['limited', 'granted', settings, undefined],
  ['blocked', 'granted', settings, settings],
])('the bill scanner with a camera permission %s, answered with %s', async (known, answer, android, ios) => {
  for (const [os, expected] of [
    ['android', android],
    ['ios', ios],
  ] as const) {
    // Both systems run within one test, where `beforeEach` does not step in; calls from the
    // Android round would otherwise be counted for iOS.
    open.mockClear();
    alertFake.reset();
    system.os = os;
    permissionsFake.answer = answer;
    permissionsFake.statuses.set(PermissionTypes.camera, known);
    await NavActions.billpayScanButtonAction();
    expect(open.mock.calls).toEqual(expected === scanner ? [['BillPayBravikScan', {type: 'push-or-pop'}]] : []);
    expect(alertFake.shown).toHaveLength(expected === settings ? 1 : 0);
  }
  // The system outlives the test, so the last value of the loop, iOS, must not reach the next one.
  system.os = 'android';
});

test('home counts as home only when it was pushed or refreshed', () => {
  const isHome = (type: string, sceneKey = 'home') => NavActions.isHome({scene: {sceneKey, type}});
  expect([isHome('push'), isHome('refresh'), isHome('reset'), isHome('push', 'main')]).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

// "002" opens nothing, whereas an unknown type goes home. "constructor" is there because plain
// objects inherit that name, so a careless look-up would find something under it.
test.each([
  ['001', [['main', {type: 'reset'}]]],
  ['002', []],
  ['003', [['settingLinkAccount']]],
  ['004', [['ChangePIN']]],
  ['005', [['settingsFingerprint']]],
  ['', [['home', {type: 'reset'}]]],
  ['constructor', [['home', {type: 'reset'}]]],
])('after a login, start-up type "%s" opens its page', (type, calls) => {
  StartupRouting.redirect(type);
  expect(open.mock.calls).toEqual(calls);
});
