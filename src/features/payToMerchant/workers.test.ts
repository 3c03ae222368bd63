/*
 * Runs the paying worker twice on one store and compares what the second receipt keeps.
 */
import {expect, test} from 'vitest';
import {PayToMerchantActions} from '@/state/payToMerchant';
import {workerBench} from '@/workflow/runWorker.fake';
import {payToMerchantVerify} from './workers';

test("a merchant's receipt keeps what the reply does not tell, but not the time of an earlier payment", async () => {
  const {store, run} = workerBench();
  const request = PayToMerchantActions.payToMerchantVerifyRequest();
  const first = {res_code: '0000', payee_name: 'Malee', transaction_datetime: '2020-01-02T03:04:05Z'};
  await run(payToMerchantVerify, request, first);
  // This reply names neither payee nor time: Malee stays from the first run, while the time of
  // 2020 is emptied.
  await run(payToMerchantVerify, request, {res_code: '0000'});
  expect(store.getState().payToMerchant).toMatchObject({payee_name: 'Malee', transaction_datetime: ''});
});
