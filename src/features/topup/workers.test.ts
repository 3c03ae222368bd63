/*
 * Runs top-up and withdrawal workers on a bench with prepared server replies, then checks what was
 * sent, what the store holds and how the run ended. The first three tests make one run each. The
 * withdrawal test makes three on the same store, where each builds on what the one before has
 * left.
 */
import {expect, test} from 'vitest';
import {alertFake} from '@/platform/alert.fake';
import {TopupActions} from '@/state/topup';
import {WithdrawActions} from '@/state/withdraw';
import {unsealed, workerBench} from '@/workflow/runWorker.fake';
import {withdrawConfirm, withdrawSuccessRequest, withdtawResendOTP} from './withdrawWorkers';
import {topup, topupRequest, topupVerify} from './workers';

test('a top-up sends the PIN encrypted, and its receipt keeps the amount that was entered', async () => {
  const {store, run} = workerBench();
  const request = TopupActions.topupVerifyRequest('123456', '1500.5');
  const {outcome, sent} = await run(topupVerify, request, {res_code: '0000', reference: 'R1', balance: '6500.50'});
  // The order is PIN, amount, key. The PIN has to be opened with the key before it can be compared
  // with the digits entered.
  const [pin, amount, key] = sent as string[];
  expect([outcome.kind, unsealed(pin, key), amount]).toEqual(['done', '123456', '1500.5']);
  const state = store.getState();
  // The reply names no amount, so the 1500.5 in the slice must come from the request. The
  // reference and the balance come from the reply, and the balance belongs to the profile slice.
  expect([state.topup.amount, state.topup.reference, state.profile.balance]).toEqual(['1500.5', 'R1', '6500.50']);
});

test("a refused top-up without a PIN keeps the bank's own words", async () => {
  const {store, run} = workerBench();
  // Two pairs of code and text, 9100 with Refused and 51 with Insufficient funds, which must reach
  // the slice as separate fields.
  const refusal = {res_code: '9100', res_desc: 'Refused', response_code: '51', response_msg: 'Insufficient funds'};
  await run(topup, TopupActions.topupRequest(), refusal);
  expect(store.getState().topup).toMatchObject({
    error_message: 'Refused',
    error_code: '9100',
    response_code: '51',
    response_msg: 'Insufficient funds',
  });
});

test('what a terminal has to put right is left to it', async () => {
  const {run} = workerBench();
  // Empties the fake's list, so that an alert from an earlier run can't spoil the check at the
  // end.
  alertFake.reset();
  const request = TopupActions.topupRequested('T1', '999000123456789', '100', 'X1', '20260101120000', '764', 'M1');
  const {outcome} = await run(topupRequest, request, {res_code: '0219', res_desc: 'Too much for this wallet'});
  // The server's text and code come back in the outcome, and no alert is shown on the way.
  expect(outcome).toEqual({kind: 'failed', message: 'Too much for this wallet', code: '0219'});
  expect(alertFake.shown).toEqual([]);
});

test('cash is paid out by the latest code, for the order that it was first sent for', async () => {
  const {store, run} = workerBench();
  const form = {amount: '500', note: 'Rent', phone_no: '0812345678'};
  // The form must be in the slice first: the payout sends amount, note and phone number, yet its
  // own action carries only the code.
  store.dispatch(WithdrawActions.withdrawStoreInfo.from(form));
  const first = {user_id: 'U1', verify_token: 'V1', reference: 'R1', historyid: 'H1', referenceNo: 'N1'};
  await run(withdrawConfirm, WithdrawActions.withdrawConfirm.from(form), {res_code: '0000', ...first});
  // This reply has no historyid or referenceNo, so H1 and N1 must survive from the first one and
  // go out together with the newer V2 and R2.
  const second = {user_id: 'U1', verify_token: 'V2', reference: 'R2'};
  await run(withdtawResendOTP, WithdrawActions.withdrawOtpRequest(), {res_code: '0000', ...second});
  // R3 is stored only after the request has gone out, so the call still carries R2 while the slice
  // ends with R3.
  const paid = {res_code: '0000', reference: 'R3', fee: '10.00', balance: '4490.00'};
  const {sent} = await run(withdrawSuccessRequest, WithdrawActions.withdrawSuccessRequest('123456'), paid);
  expect(sent).toEqual([{otp: '123456', verify_token: 'V2', reference: 'R2', id: 'H1', reference_no: 'N1', ...form}]);
  expect(store.getState().withdraw).toMatchObject({reference: 'R3', fee: '10.00', success: true});
});
