/*
 * Runs the fingerprint check and the scan against a fake sensor. Each test starts from a device
 * that is ready to scan and then spoils one thing or drives the scan by hand.
 */
import {beforeEach, expect, test} from 'vitest';
import {fingerprintFake} from '@/platform/fingerprint.fake';
import {Fingerprint} from './fingerprint';

beforeEach(() => {
  Object.assign(fingerprintFake, {hasHardware: true, hasPermission: true, hasEnrolled: true, scan: undefined});
});

/**
 * Both callbacks resolve the same promise, so `true`, a reason and an error can be compared in one
 * table.
 */
const availability = () =>
  new Promise(resolve => Fingerprint.isFingerprintAvailable(resolve, reason => resolve(reason)));

// With neither a finger nor a sensor the missing finger is named, because enrolment is checked
// first.
test.each([
  [{}, true],
  [{hasEnrolled: false}, 'No fingerprints registered.'],
  [{hasEnrolled: false, hasHardware: false}, 'No fingerprints registered.'],
  [{hasHardware: false}, "This device doesn't support fingerprint scanning."],
  [{hasPermission: false}, 'App has no permission.'],
  [{hasHardware: undefined}, expect.any(Error)],
])('a device with %j answers %j', async (device, answer) => {
  Object.assign(fingerprintFake, device);
  expect(await availability()).toEqual(answer);
});

const wait = () => {
  const calls: string[] = [];
  const stop = Fingerprint.waitForTapFingerprint(
    () => calls.push('success'),
    error => calls.push(`failure ${error ?? ''}`.trim()),
  );
  return {calls, stop};
};

test('each failed attempt is told while the scan goes on', async () => {
  const {calls} = wait();
  fingerprintFake.scan?.refuseOnce();
  fingerprintFake.scan?.accept();
  await Promise.resolve();
  expect(calls).toEqual(['failure', 'success']);
});

// The scan has already succeeded when `stop` runs, but its callback still waits in the microtask
// queue. The timer lets that queue empty, so the empty list shows that the callback was held back.
test('a finger that comes after the screen has gone changes nothing', async () => {
  const {calls, stop} = wait();
  fingerprintFake.scan?.accept();
  stop();
  await new Promise(resolve => setTimeout(resolve));
  expect(calls).toEqual([]);
});
