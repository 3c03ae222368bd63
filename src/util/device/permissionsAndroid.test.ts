/*
 * Checks which Android versions lead to a permission question and which callback follows the
 * answer. The fakes are reset before each test, but `system.version` is not, so each test sets its
 * own.
 */
import {beforeEach, expect, test} from 'vitest';
import {geolocationFake} from '@/platform/geolocation.fake';
import {permissionsFake} from '@/platform/permissions.fake';
import {system} from '@/platform/system';
import {PermissionsAndroid} from './permissionsAndroid';

beforeEach(() => {
  permissionsFake.reset();
  geolocationFake.switchOutcome = 'enabled';
});

// Only the leading digits count: '33.1' is level 33. 'REL' has none, so it is treated as 23 for
// asking and as 0 for the limit of 33.
test.each([
  [22, false, false],
  [23, true, false],
  [32, true, false],
  [33, true, true],
  ['34', true, true],
  ['33.1', true, true],
  ['REL', true, false],
])('on version %j permissions are asked for: %s, and pictures need none: %s', (version, asks, free) => {
  system.version = version;
  expect(PermissionsAndroid.isRequirePermission()).toBe(asks);
  expect(PermissionsAndroid.isAndroidGreaterOrEqual33()).toBe(free);
});

/**
 * Collects the arguments of `onDenied` in an array, so a refusal gives [] and a failure gives
 * [error]. Resolving with the bare argument would blur a call without one and a call with
 * undefined.
 */
const outcome = (ask: (onGranted: () => void, onDenied: (error?: unknown) => void) => void) =>
  new Promise(resolve =>
    ask(
      () => resolve('granted'),
      (...values) => resolve(values),
    ),
  );
const requestStorage = () =>
  outcome((onGranted, onDenied) => PermissionsAndroid.requestStorage('Aceess to Storage', onGranted, onDenied));

test('the answer decides which action follows; a refusal has no reason, a failure has one', async () => {
  system.version = 30;
  expect(await requestStorage()).toBe('granted');
  expect(permissionsFake.requested).toEqual([
    {
      permission: 'android.permission.WRITE_EXTERNAL_STORAGE',
      reason: {title: 'Request Storage', message: 'Aceess to Storage'},
    },
  ]);
  permissionsFake.answer = 'blocked';
  expect(await requestStorage()).toEqual([]);
  // Without an answer the fake's request fails, which takes the rejection path.
  permissionsFake.answer = undefined;
  expect(await requestStorage()).toEqual([expect.any(Error)]);
});

test('before Android 6 nothing is asked but to switch the positioning on', async () => {
  system.version = 22;
  const requestLocation = () =>
    outcome((onGranted, onDenied) => PermissionsAndroid.requestLocation(undefined, onGranted, onDenied));
  expect(await requestStorage()).toBe('granted');
  expect(await requestLocation()).toBe('granted');
  // Below level 23 the location request goes to the positioning switch, so 'disabled' counts as a
  // refusal.
  geolocationFake.switchOutcome = 'disabled';
  expect(await requestLocation()).toEqual([]);
  expect(permissionsFake.requested).toEqual([]);
});
