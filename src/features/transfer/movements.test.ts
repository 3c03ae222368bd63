import {expect, test} from 'vitest';
import {showAmount} from '@/util/money';
import {workerBench} from '@/workflow/runWorker.fake';
import {movements} from './movements';

test.each([
  ['none', '', '1,244.50'],
  ['nothing', '0.00', '1,244.50'],
  ['less than the amount', '1,234', '1,244.50'],
  ['a sum of its own', '1,240', '1,240.00'],
])('sheet and receipt of a transfer to a bank have one total where the server tells %s', (_, told, shown) => {
  const state = workerBench().store.getState();
  const asked = {...state, transfer: {...state.transfer, amount: '1234.50', fee: '10', total: told}};
  const {sheet, slip} = movements.bank;
  expect([sheet(asked).total, slip.show(asked).slip.total].map(showAmount)).toEqual([shown, shown]);
});
