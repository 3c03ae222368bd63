/*
 * Checks that amounts are cleaned, added, compared and shown without losing a satang. Fixed rows
 * cover the edge cases, and fast-check tries random sums.
 */
import fc from 'fast-check';
import {expect, it} from 'vitest';
import {addAmounts, cleanAmount, compareAmounts, showAmount} from './money';

// Commas and a trailing point are removed, but '1.000' keeps its zeros. A third decimal that isn't
// zero is refused, not rounded.
it.each([
  ['1,234.50', '1234.50'],
  ['1000.', '1000'],
  [0.5, '0.5'],
  ['1.000', '1.000'],
  ['1.005', undefined],
  ['', undefined],
  [undefined, undefined],
  ['NaN', undefined],
  ['1e3', undefined],
  ['๑๐๐', undefined],
  ['１００', undefined],
])('sends the amount %j as %j', (value, sent) => {
  expect(cleanAmount(value)).toBe(sent);
});

it('adds and compares in whole satang', () => {
  expect(addAmounts('0.10', '0.20')).toBe('0.30');
  expect(addAmounts('99999999999999.99', '0.01')).toBe('100000000000000.00');
  // -5 satang must keep its minus sign although the whole part is 0.
  expect(addAmounts('1', '-1.05')).toBe('-0.05');
  expect(addAmounts('1', 'failed')).toBeUndefined();
  expect(compareAmounts('1,000', '999.99')).toBe(1);
  // As floating-point numbers these two would be equal, since neighbouring values at this size lie
  // about 0.016 apart.
  expect(compareAmounts('99999999999999.98', '99999999999999.99')).toBe(-1);
  expect(compareAmounts('5.', 5)).toBe(0);
  expect(compareAmounts('5', '')).toBeUndefined();
});

it.each([
  [10.700000000000001, '10.70'],
  ['-10.699999999999999', '-10.70'],
  ['-0.004', '0.00'],
  [1.125, '1.13'],
  [5.6e-17, '0.00'],
])('takes %j, which the service has not rounded, as %s', (reckoned, amount) => {
  expect(addAmounts(reckoned)).toBe(amount);
  expect(compareAmounts(reckoned, amount)).toBe(0);
});

it('counts a sum as it shows it', () => {
  fc.assert(
    fc.property(fc.double({min: -1e9, max: 1e9, noNaN: true}), sum => compareAmounts(sum, showAmount(sum)) === 0),
  );
});

it('gives the sum that the satang give', () => {
  const satang = fc.integer({min: -1e9, max: 1e9});
  // Dividing whole satang by 100 errs by far less than half a satang here, so toFixed restores the
  // exact amount.
  const amount = (value: number) => (value / 100).toFixed(2);
  fc.assert(fc.property(satang, satang, (a, b) => addAmounts(amount(a), amount(b)) === amount(a + b)));
});

// An absent amount shows as '0.00', but a blank or unreadable one as ''.
it('shows what the server writes, never "NaN"', () => {
  expect(['1,234.5', 1234.5, '12.', undefined, 'failed', '1e3', ' '].map(showAmount)).toEqual([
    '1,234.50',
    '1,234.50',
    '12.00',
    '0.00',
    '',
    '',
    '',
  ]);
});
