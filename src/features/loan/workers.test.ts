/*
 * Runs loan workers on a bench with a store and a made-up reply, and then looks at the state or at
 * what was sent. Two rules are held: how the lists of accounts change on a binding, and which
 * account a repayment is sent for.
 */
import {expect, test} from 'vitest';
import {LoanActions} from '@/state/loan';
import {sealed, unsealed, workerBench} from '@/workflow/runWorker.fake';
import {requestBindingLoan, requestEbill, requestInquiry, requestRepaymentConfirm} from './workers';

const account = (number: string) => ({accountNo: `12000${number}`, accountRef: number, status: ''});

/** A user with accounts of these references, bound and not. */
const start = (bound: string[], others: string[]) => {
  const bench = workerBench();
  bench.store.dispatch(LoanActions.loanAccountStore(bound.map(account), others.map(account)));
  return bench;
};

// Account 2 is bound while 1 is bound already. Without lists in the reply the worker moves 2
// itself, giving 1 and 2 against 3. With lists the reply replaces both, and its empty list counts
// as an answer, so 3 is gone.
test.each([
  ['tells nothing', {}, ['1', '2'], ['3']],
  ['tells all accounts', {list_loan_account_approved: [account('2')], list_loan_account_new: []}, ['2'], []],
])('a bound account stands among the others when the bank %s', async (_, lists, bound, others) => {
  const {store, run} = start(['1'], ['2', '3']);
  await run(requestBindingLoan, LoanActions.requestBindingLoan('P', '123456', '120002', '2'), {
    res_code: '0000',
    ...lists,
  });
  const {loan} = store.getState();
  const references = [loan.list_loan_account_approved, loan.list_loan_account_new].map(list =>
    list.map(({accountRef}) => accountRef),
  );
  expect(references).toEqual([bound, others]);
});

test('a repayment goes to the account whose bill was asked for, whatever was looked at since', async () => {
  const {store, run} = start(['1', '2'], []);
  await run(requestEbill, LoanActions.loanRequestRepaymentEbill('1'), {res_code: '0000', weekly_amount: '500.00'});
  // Looking at account 2 must not change the account of the repayment. Its number comes as
  // '12-0002' but is stored as '120002', taken from the list of bound accounts.
  await run(requestInquiry, LoanActions.requestInquiryAccount('2'), {
    res_code: '0000',
    account_no: '12-0002',
    credit_usage: '0.00',
  });
  expect(store.getState().loan.account_loan_data).toEqual([{account_no: '120002', credit_usage: '0.00'}]);
  store.dispatch(LoanActions.loanStoreReferenceTransaction('R1'));
  const {sent} = await run(requestRepaymentConfirm, LoanActions.loanRequestRepaymentConfirm('112233'), {
    res_code: '0000',
    ...sealed({payee_wallet: '120001'}),
    balance: '4500.00',
  });
  // The PIN is sent sealed; unsealed opens it with the key sent beside it.
  const [reference, pin, account_ref, key] = sent as string[];
  expect([reference, unsealed(pin, key), account_ref]).toEqual(['R1', '112233', '1']);
  const {loan, profile} = store.getState();
  expect([loan.payee_wallet, profile.balance]).toEqual(['120001', '4500.00']);
});
