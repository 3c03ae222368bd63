/*
 * Runs the transfer workers against a fake bench and looks at their outcome, the arguments sent
 * and the slice left behind. The tests follow the two steps of a payment: an inquiry must bring a
 * usable reference and still belong to the transfer on screen, and the PIN payment then relies on
 * what that inquiry stored.
 */
import {expect, test} from 'vitest';
import {TransferActions} from '@/state/transfer';
import {reply, sealed, unsealed, workerBench} from '@/workflow/runWorker.fake';
import {transferBulkPaymentInfo, transferInfoTest, transferInfoTestPin} from './workers';

const wallets = sealed({payer_wallet: '999000123456789', payee_wallet: '999000000000017'});
const inquiry = {res_code: '0000', ...wallets, reference: 'R1', payee_name: 'Somying'};
const ask = (payee = '0898765432') =>
  TransferActions.transferTestInfo('999000123456789', payee, '1', '', 'thb', '0205');

// 2 ** 60 lies above 2 ** 53 - 1, the largest integer up to which numbers are exact, so such a
// reference may no longer be the one the server meant.
test.each([
  ['the payee and the amount that was entered', {}, 'done'],
  ['no reference', {reference: ''}, 'failed'],
  // The last digits are lost on the way.
  ['a reference that is a long number', {reference: 2 ** 60}, 'failed'],
  ['no payee', {payee_wallet: null}, 'failed'],
])('an inquiry that tells %s', async (_, fields, kind) => {
  const {store, run} = workerBench();
  // The blank amount stands in every row, to show that the entered "1" survives it. `fields` comes
  // last and so overrides the good inquiry.
  const {outcome} = await run(transferInfoTest, ask(), {...inquiry, amount: ' ', ...fields});
  expect(outcome.kind).toBe(kind);
  const {reference, amount, payee_name, payee_wallet} = store.getState().transfer;
  // After a failure the slice still has the payee and amount that were asked for, but no reference
  // to pay with.
  expect([reference, amount, payee_name, payee_wallet]).toEqual(
    kind === 'done' ? ['R1', '1', 'Somying', '999000000000017'] : ['', '1', '', '0898765432'],
  );
});

test('an answer that comes when the user is at another transfer leaves that one as it is', async () => {
  const {store, run} = workerBench();
  // Changes the payee before the reply is returned, so `refuseLate` compares 0866666666 with the
  // payee that was asked about.
  const late = async () => {
    store.dispatch(TransferActions.transferScanSetData('0866666666', '5.00'));
    return reply({...inquiry, amount: '1'});
  };
  const account = TransferActions.transferBulkPaymentRequest('999000123456789', '104', '1234567890', 'Malee', '1', '');
  const ends = [await run(transferInfoTest, ask(), late)];
  // Empties the slice, so that the second run doesn't start with the payee that `late` put there.
  store.dispatch(TransferActions.transferClear());
  ends.push(await run(transferBulkPaymentInfo, account, late));
  expect(ends.map(({outcome}) => outcome.kind)).toEqual(['failed', 'failed']);
  expect(store.getState().transfer).toMatchObject({payee_wallet: '0866666666', reference: ''});
});

test('an inquiry that is answered after a later one fills no sheet', async () => {
  const earlier = workerBench();
  const later = workerBench();
  // A placeholder until the request is sent; then it becomes the `resolve` of the pending reply,
  // which holds the earlier inquiry open.
  let answer = (_: ReturnType<typeof reply>) => {};
  const overtaken = earlier.run(transferInfoTest, ask(), () => new Promise(resolve => (answer = resolve)));
  await later.run(transferInfoTest, ask('0866666666'), inquiry);
  answer(reply(inquiry));
  expect((await overtaken).outcome.kind).toBe('failed');
  expect(earlier.store.getState().transfer.reference).toBe('');
});

test('a payment sends its own PIN, and its receipt keeps what the reply does not tell', async () => {
  const {store, run} = workerBench();
  await run(transferInfoTest, ask(), inquiry);
  // None of these values may reach the receipt: the amount is no number, the name is null, the
  // date is an object and the wallet was never sealed.
  const paid = {res_code: '0000', amount: 'NaN', payee_name: null, transaction_datetime: {}, payee_wallet: 'nonsense'};
  // Not awaited yet, so that the error below arrives while the payment is under way.
  const payment = run(transferInfoTestPin, TransferActions.transferPin('112233', '1.00'), paid);
  // The end of another request empties the slice's PIN.
  store.dispatch(TransferActions.transferError('Refused'));
  const {outcome, sent} = await payment;
  // The order is that of the arguments of `api.transferPin`; the key sent along is what opens the
  // sealed PIN.
  const [pin, reference, key] = sent as string[];
  expect([outcome, reference, unsealed(pin, key)]).toEqual([{kind: 'done'}, 'R1', '112233']);
  expect(store.getState().transfer).toMatchObject({
    amount: '1.00',
    payee_name: 'Somying',
    payee_wallet: '999000000000017',
    reference: 'R1',
    pin_code: '',
    transaction_datetime: '',
  });
});
