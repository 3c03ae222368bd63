/*
 * Checks which numbers isAccepted takes for a kind: dashes don't count, and the two numbers of
 * kind 3 differ in their last digit alone.
 */
import {expect, test} from 'vitest';
import {isAccepted} from './numberFields';

test.each([
  [1, '999000000000017', true],
  [2, '089-111-2233', true],
  [2, '1101700203450', true],
  [2, '004999012345678', false],
  [3, '1234567890122', true],
  [3, '1234567890121', false],
  [5, '0891112233', true],
  [5, '66891112233', false],
  [6, '8800112233', true],
  [6, '0123', false],
])('a form takes favourites of kind %i with the number %s: %s', (kind, number, isTaken) => {
  expect(isAccepted(kind, number)).toBe(isTaken);
});
