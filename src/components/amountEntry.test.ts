/*
 * Feeds key sequences one key at a time into the entry functions, starting from an empty entry,
 * then checks the final amount and whether it can be confirmed.
 */
import {expect, it} from 'vitest';
import {addDigit, addPoint, amountOf, dropLast, isPositive} from './amountEntry';

const press = (keys: string) =>
  amountOf(
    [...keys].reduce((entry, key) => {
      if (key === '.') return addPoint(entry);
      if (key === ',') return addPoint(entry, key);
      return key === '<' ? dropLast(entry) : addDigit(entry, Number(key));
    }, ''),
  );

// In "1,250.5" the third digit behind the comma turns "1,250" into "1250", which leaves room for
// the point.
it.each([
  ['.', '0', false],
  ['..', '0.', false],
  ['1.234', '1.23', true],
  ['1.5.', '1.5', true],
  ['12,50', '12.50', true],
  ['1,250.5', '1250.5', true],
  ['1,250,000', '1250000', true],
  ['0,505', '0.50', true],
  ['999999999', '99999999', true],
  ['1000000001', '100000000', true],
  ['005', '005', true],
  ['0..00', '0.00', false],
  ['1<<', '', false],
  ['99999999.99', '99999999.99', true],
])('the keys %s give %j', (keys, amount, canConfirm) => {
  expect(press(keys)).toBe(amount);
  expect(isPositive(amount)).toBe(canConfirm);
});
