import {expect, it} from 'vitest';
import {addDigit, addPoint, dropLast, isPositive} from './amountEntry';

const press = (keys: string) =>
  [...keys].reduce((amount, key) => {
    if (key === '.') return addPoint(amount);
    return key === '<' ? dropLast(amount) : addDigit(amount, Number(key));
  }, '');

it.each([
  ['.', '0', false],
  ['..', '0.', false],
  ['1.234', '1.23', true],
  ['1.5.', '1.5', true],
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
