/*
 * Checks that the sheet shown before a bank transfer and the receipt after it arrive at the same
 * total, whatever total or fee the server reports.
 */
import {expect, test} from 'vitest';
import {showAmount} from '@/util/money';
import {workerBench} from '@/workflow/runWorker.fake';
import {movements} from './movements';

// A total below 1,234.50 is replaced by amount plus fee, 1,234.50 + 10 = 1,244.50; one that equals
// or exceeds the amount is kept, as 1,240 is.
test.each([
  ['none', {}, '1,244.50'],
  ['nothing', {total: '0.00'}, '1,244.50'],
  ['less than the amount', {total: '1,234'}, '1,244.50'],
  ['the amount alone', {total: '1,234.5'}, '1,234.50'],
  ['a sum of its own', {total: '1,240'}, '1,240.00'],
  ['no fee either', {fee: ''}, '1,234.50'],
  ['a fee that is not rounded', {fee: '10.700000000000001'}, '1,245.20'],
])('sheet and receipt of a transfer to a bank have one total where the server tells %s', (_, told, shown) => {
  const state = workerBench().store.getState();
  const asked = {...state, transfer: {...state.transfer, amount: '1234.50', fee: '10', total: '', ...told}};
  const {sheet, slip} = movements.bank;
  expect([sheet(asked).total, slip.show(asked).slip.total].map(showAmount)).toEqual([shown, shown]);
});
