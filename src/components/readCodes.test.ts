/*
 * Checks with made-up times that a pause of any length keeps a code that was just in sight, but
 * brings back none that was already lost.
 */
import {expect, test} from 'vitest';
import {readCodes} from './readCodes';

test('a code that was read stays known while the camera sees it, however long the camera is off', () => {
  const known = readCodes();
  expect(known.sees('A', 0)).toBe(false);
  known.add('A', 0);
  expect([1000, 2000].map(now => known.sees('A', now))).toEqual([true, true]);
  known.pause();
  known.resume(60_000);
  expect(known.sees('B', 60_500)).toBe(false);
  expect(known.sees('A', 61_000)).toBe(true);
  // Last seen at 61,000, so 2000 ms have passed, more than the 1500 allowed.
  expect(known.sees('A', 63_000)).toBe(false);
});

test('coming back makes a code no more known that was out of sight before', () => {
  const known = readCodes();
  known.add('A', 0);
  known.add('B', 5000);
  known.pause();
  // A camera may see before it says that it is ready.
  expect(known.sees('B', 9000)).toBe(true);
  known.resume(9000);
  // B was the newest at 5000, so the pause dropped A, which was 5000 ms older.
  expect(known.sees('A', 9000)).toBe(false);
});
