/*
 * Runs the workers against prepared replies and checks what they send, how they end and what they
 * leave in the store. The runs on one bench share its store, so their order within a test matters.
 */
import {expect, test} from 'vitest';
import {RequestToPayActions} from '@/state/requestToPay';
import {unsealed, workerBench} from '@/workflow/runWorker.fake';
import {getPayerRequestToPay, requestToPayConfirm, requestToPayCreate} from './workers';

const PHONE = '0898765432';
const WALLET = '999000000000017';
const find = RequestToPayActions.requestToPayGetPayer(PHONE);

test('a request goes to whoever was found, and its receipt keeps what the reply does not tell', async () => {
  const {store, run} = workerBench();
  await run(getPayerRequestToPay, find, {res_code: '0000', payer_name: 'Malee', payer_wallet: WALLET});
  const request = RequestToPayActions.requestToPayCreate(PHONE, '1250', '2027-01-31', 'Lunch', true, '112233');
  // The wallet in this reply is no sealed value. The store must keep the one from the lookup.
  const {outcome, sent} = await run(requestToPayCreate, request, {res_code: '0000', payer_wallet: 'nonsense'});
  const [{payer_wallet, pin_code, key, ...clear}] = sent as [Record<string, string>];
  // Wallet and PIN travel sealed, so they are opened with the key sent beside them. What is sent
  // is the number from the action, not the wallet found.
  expect([unsealed(payer_wallet, key), unsealed(pin_code, key)]).toEqual([PHONE, '112233']);
  expect(clear).toMatchObject({amount: '1250', due_date: '2027-01-31', note: 'Lunch', editable: true});
  expect([outcome.kind, store.getState().requestToPay]).toMatchObject([
    'done',
    {payer_name: 'Malee', payer_wallet: WALLET, amount: '1250', due_date: '2027-01-31', note: 'Lunch', editable: true},
  ]);
});

test('the receipt of a paid request carries its own time or none', async () => {
  const {store, run} = workerBench();
  const create = RequestToPayActions.requestToPayCreate(PHONE, '1250', '2027-01-31', '', true, '112233');
  // Leaves a time in the store that the payment after it must not take for its own.
  await run(requestToPayCreate, create, {res_code: '0000', transaction_datetime: '2020-01-02T03:04:05Z'});
  await run(requestToPayConfirm, RequestToPayActions.requestToPayTransactionConfirm('112233', 'R1'), {
    res_code: '0000',
  });
  // The reply names no reference, so 'R1' can only come from the action.
  expect(store.getState().requestToPay).toMatchObject({reference_no: 'R1', transaction_datetime: ''});
});

test('nobody can be asked whom the server does not name', async () => {
  const {run} = workerBench();
  // The reply counts as a success and has a wallet, but lacks the `payer_name` that the worker
  // needs.
  const {outcome} = await run(getPayerRequestToPay, find, {res_code: '0000', payer_wallet: WALLET});
  expect(outcome.kind).toBe('failed');
});
