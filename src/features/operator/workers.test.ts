/*
 * Checks where the total of a priced purchase comes from, by running one inquiry worker against a
 * prepared reply.
 */
import {expect, test} from 'vitest';
import {BillpaymentActions} from '@/state/billpayment';
import {sealed, workerBench} from '@/workflow/runWorker.fake';
import {billpaymentInquiryTopupAis} from './workers';

/**
 * It has no total, so the first case needs the sum: 100 + 10.5 = 110.5.
 */
const inquiry = {
  res_code: '0000',
  reference: 'R1',
  amount: '100',
  fee: '10.5',
  // The operators need no wallet.
  ...sealed({payer_wallet: '1', customer_id: '3'}),
};

test.each([
  ['is the sum of amount and fee where the server leaves it out', {}, '110.5'],
  ['is the one that the server tells', {total: '111'}, '111'],
])('the total %s', async (_, told, total) => {
  const {store, run} = workerBench();
  const ask = BillpaymentActions.billpaymentAisTopupInquiryRequest('0812345678', '100');
  await run(billpaymentInquiryTopupAis, ask, {...inquiry, ...told});
  expect(Number(store.getState().billpayment.total)).toBe(Number(total));
});
