/*
 * Follows scanned codes from their text to the page that pays them. Each code is parsed, routed by
 * `routeOf`, and the resulting actions are run through the real root reducer, so the tests cover
 * what the slices hold when the page opens and not just which actions were chosen.
 */
import {expect, test} from 'vitest';
import type {Action} from '@/state/defineSlice';
import {rootReducer} from '@/state/root';
import {readPayment} from '@/util/qrPayment';
import {routeOf} from './scanRoutes';

const wallet = '00020101021229390016A000000677010111031599900000000001753037645406250.005802TH5909MALEE DEE6304DE04';
const bill =
  '00020101021230660016A00000067701011201150994000123456780211SHOP00000010308T00000015303764540575.005802TH5909TEST SHOP62120708T00000016304E566';
const biller = '00020101021129390016A000000677010111041512345678901234553037645802TH630489B9';

/** Where a code leads, and what the page there finds. */
const follow = (code: string, prefix: string, before?: ReturnType<typeof rootReducer>) => {
  // A code that can't be parsed throws here, so a mistake in a sample isn't taken for a wrong
  // route.
  const payment = readPayment(code);
  if (!payment) throw new Error(`${code} can't be read`);
  const {actions, scene} = routeOf(payment, prefix);
  // The actions are applied in their order. Without an earlier state, the reducer builds its
  // initial one from `undefined`.
  const state = actions.reduce(rootReducer, before ?? rootReducer(undefined, {type: ''} satisfies Action));
  return {scene, state};
};

// The same wallet, 999000000000017, is used three times: it starts with 999000 but not with 888,
// and an empty prefix matches no wallet.
test.each([
  ['a wallet of the service', wallet, '999000', 'TransferScanMain', {typeScan: 'WALLET', amount: '250.00'}],
  ['another wallet', wallet, '888', 'TransferScanPromptPayMain', {typeScan: 'PROMPTPAY', typePromptPay: 'EWALLETID'}],
  ['a wallet while no prefix is known', wallet, '', 'TransferScanPromptPayMain', {payee_wallet: '999000000000017'}],
  ['a biller', biller, '999000', 'TransferScanPromptPayMain', {typePromptPay: 'BILLERID', amount: ''}],
  ['a bill', bill, '999000', 'billPaymentyMain', {payee_wallet: ''}],
])('the code of %s leads to its page', (_, code, prefix, scene, transfer) => {
  const {scene: opened, state} = follow(code, prefix);
  expect([opened, state.transfer]).toMatchObject([scene, {sender_type: 'S', ...transfer}]);
});

test('a bill brings its references, and a biller without any does not get those of the last bill', () => {
  const {state} = follow(bill, '');
  expect(state.billpayment).toMatchObject({
    biller_name: 'TEST SHOP',
    biller_ac: '099400012345678',
    ref_no1: 'SHOP0000001',
    ref_no2: 'T0000001',
    input_amount: '75.00',
    terminal_id: 'T0000001',
  });
  // Starts from the state that the bill left, since a fresh one would have empty references
  // anyway.
  expect(follow(biller, '', state).state.billpayment).toMatchObject({ref_no1: '', ref_no2: '', terminal_id: ''});
});
