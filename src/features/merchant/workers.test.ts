/*
 * Runs merchantGetHistory on a test bench with prepared replies and then looks at the store, so
 * worker and reducers are checked together.
 */
import {expect, test} from 'vitest';
import {MerchantActions} from '@/state/merchant';
import {sealed, workerBench} from '@/workflow/runWorker.fake';
import {merchantCode} from './merchantCode';
import {merchantGetHistory} from './workers';

const shop = {merchant_id: 'M1', terminal_id: 'T1', biller_id: 'B1'};
/**
 * The two balances differ on purpose: balance belongs in the profile and balance_merchant in the
 * merchant slice, and equal values would hide a mix-up.
 */
const payments = {
  res_code: '0000',
  cash_in_detail: [{referenceNo: 'R1'}],
  balance: '750.25',
  balance_merchant: '100.00',
};
const ask = MerchantActions.merchantRequestHistory('2024-03-01');

test("the payments of a day bring the shop's numbers and both balances, also when it has no name", async () => {
  const {store, run} = workerBench();
  // The reply carries neither shop name, though the worker lists both among the fields to open;
  // the outcome must be 'done' all the same.
  expect((await run(merchantGetHistory, ask, {...payments, ...sealed(shop)})).outcome.kind).toBe('done');
  const {merchant, profile} = store.getState();
  expect(merchant).toMatchObject({...shop, balance_merchant: '100.00', history: [{referenceNo: 'R1'}]});
  expect(profile.balance).toBe('750.25');
  // This reply has no list of payments. The row R1 from the first run must go, leaving an empty
  // list rather than the old one.
  await run(merchantGetHistory, ask, {res_code: '0000', ...sealed(shop)});
  expect(store.getState().merchant.history).toEqual([]);
});

test('a number that cannot be read never gets into the code that customers pay by', async () => {
  const {store, run} = workerBench();
  // The unreadable number stands after the spread so that it replaces the sealed one; placed
  // before it, the sealed number would win. Without a biller, merchantCode then returns undefined.
  const reply = {...payments, ...sealed(shop), biller_id: 'nonsense'};
  expect((await run(merchantGetHistory, ask, reply)).outcome.kind).toBe('done');
  const {merchant} = store.getState();
  // The shop sees its payments all the same.
  expect([merchant.history, merchantCode(merchant)]).toEqual([payments.cash_in_detail, undefined]);
});
