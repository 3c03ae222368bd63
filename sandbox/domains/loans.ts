/*
 * Runs the users' credit lines: binding an account, showing its state, drawing money and paying it
 * back. Nearly every step finds its loan through `loanOf`. `sendCode` leaves a `pac_code` on the
 * loan and `checkCode` uses it up, so each binding or draw needs a code of its own. Draws and
 * repayments take two steps, `inquire` with the prepared movement and then `confirm`, and the debt
 * in `used` moves only in their `onPaid`.
 */
import {randomInt} from 'node:crypto';
import {serverTime, thaiDay} from '../clock';
import {baht, satang} from '../money';
import {confirm, inquire} from '../payments';
import {party} from '../people';
import type {Loan, Party, User} from '../records';
import {Refusal} from '../reply';
import {type MemberCall, member, type Operations, ok} from '../service';
import {checkPin, ONE_TIME_CODE} from '../world';

/** The kind of movement that pays a credit line back. */
const REPAYMENT = '0207';
const WEEK = 7 * 24 * 3600000;
/**
 * The weekly payment is 500.00 baht or the whole debt if that is less: a debt of 1200.00 asks for
 * 500.00, one of 300.00 for 300.00.
 */
const weekly = (loan: Loan) => Math.min(loan.used, 50000);
const nextWeek = () => new Date(Date.now() + WEEK);

/**
 * Each loan is in exactly one of the two lists; binding moves it from new to approved.
 */
const accounts = ({loans}: User) => {
  const listed = (bound: boolean) =>
    loans
      .filter(loan => loan.bound === bound)
      .map(({accountNo, accountRef}) => ({accountNo, accountRef, status: 'ACTIVE'}));
  return {list_loan_account_approved: listed(true), list_loan_account_new: listed(false)};
};

const document = (group: string, type: string) => ({
  term_url: `/mobile/terms/${group.toLowerCase()}`,
  term_version: '1.0',
  term_group_name: group,
  term_type: type,
});

/**
 * Searches the caller's own loans only, so the reference of another user's loan is refused like an
 * unknown one.
 */
const loanOf = ({user, text}: MemberCall) => {
  const loan = user.loans.find(({accountRef}) => accountRef === text('account_ref'));
  if (!loan) throw new Refusal('9003', 'This account cannot be used', 'บัญชีนี้ใช้งานไม่ได้');
  return loan;
};

const sendCode = (call: MemberCall) => {
  const loan = loanOf(call);
  // The upper bound is exclusive, so the code runs from 1000 to 9999 and always has four digits.
  // It replaces an earlier one, which stops working.
  loan.pac_code = String(randomInt(1000, 10000));
  return ok({pac_code: loan.pac_code, phone_no: call.user.phone, expired_date_time: '0:05:00'});
};

const checkCode = ({text}: MemberCall, loan: Loan) => {
  // Both must fit: the one-time code is the same for everybody, the `pac_code` ties it to this
  // loan and the latest sending. A wrong try throws before the code is cleared, so it can be
  // repeated.
  if (text('otp') !== ONE_TIME_CODE || text('pac_code') !== loan.pac_code) {
    throw new Refusal('0208', 'The OTP is incorrect', 'รหัส OTP ไม่ถูกต้อง');
  }
  // Spent: the same pair is refused the next time.
  loan.pac_code = undefined;
};

const lastPayment = ({world}: MemberCall, {accountNo}: Loan) => {
  // Searched from the end for the latest repayment. It is recognised by the wallet that
  // `creditLine` gives the payee, so the two must agree on `accountNo`. Without one, the amount is
  // zero and the date empty.
  const paid = world.movements.findLast(({subType, payee}) => subType === REPAYMENT && payee.wallet === accountNo);
  return {last_loan_payment_amount: baht(paid?.amount ?? 0), last_loan_payment_date: paid ? serverTime(paid.at) : ''};
};

/**
 * Names no user, so the history counts a draw only as money in and a repayment only as money out.
 */
const creditLine = (loan: Loan): Party => ({name: 'Bravik Bank', wallet: loan.accountNo});

export const loans: Operations = {
  'POST /api/v1/wallet/loan/validate/account': member(({user}) => {
    if (user.loans.length === 0)
      throw new Refusal('1100', 'You have no credit line at Bravik Bank', 'คุณไม่มีวงเงินสินเชื่อกับธนาคาร Bravik');
    return ok({
      ...accounts(user),
      term_loan: document('LOANPERMISSION', 'PERMISSION'),
      term_loan_consent: document('LOANCONSENT', 'DATA_CONSENT'),
      force_term_cons_loan: [],
    });
  }),
  'POST /api/v1/wallet/loan/verify/consent': member(() => ok()),
  'POST /api/v1/wallet/loan/verify/termcon': member(sendCode),
  'POST /api/v1/wallet/loan/resend/otp': member(sendCode),
  'POST /api/v1/wallet/loan/request/otp': member(sendCode),
  'POST /api/v1/wallet/loan/verify/otp': member(call => {
    checkCode(call, loanOf(call));
    return ok({otp_token: call.text('pac_code')});
  }),
  'POST /api/v1/wallet/loan/binding/account': member(call => {
    const loan = loanOf(call);
    checkCode(call, loan);
    loan.bound = true;
    return ok(accounts(call.user));
  }),
  'POST /api/v1/wallet/loan/inquiry/account': member(call => {
    const loan = loanOf(call);
    return ok({
      account_no: loan.accountNo,
      credit_limit: baht(loan.limit),
      available_limit: baht(loan.limit - loan.used),
      credit_usage: baht(loan.used),
      payment_due_date: serverTime(nextWeek()),
      release_status: loan.used < loan.limit ? '1' : '0',
      payment_status: loan.used > 0 ? '1' : '0',
      ...lastPayment(call, loan),
      min_payment: baht(weekly(loan)),
      binding_status: '1',
      enquiry_status: '1',
      transfer_or_withdraw_status: '1',
    });
  }),

  'POST /api/v1/wallet/loan/topup/transaction': member(call => {
    const loan = loanOf(call);
    checkCode(call, loan);
    const amount = satang(call.text('amount'));
    // Drawing the rest exactly is allowed: with a limit of 10000.00 and 4000.00 used, 6000.00
    // passes and 6000.01 does not. The code is already spent at this point, so another try needs a
    // new one.
    if (amount > loan.limit - loan.used)
      throw new Refusal('9006', 'The amount is above your available limit', 'จำนวนเงินเกินวงเงินที่ใช้ได้');
    return inquire(call, 'loan draw', {
      payer: creditLine(loan),
      payee: party(call.user, call.language),
      amount,
      fee: 0,
      note: '',
      subType: '',
      payeeSubType: '0307',
      // The inquiry alone leaves the debt as it was. `amount` is the one checked above, not read
      // again from a later request.
      onPaid: () => {
        loan.used += amount;
      },
    });
  }),
  'POST /api/v1/wallet/loan/topup/confirm': member(call => confirm(call, 'loan draw')),

  'POST /api/v1/wallet/loan/repayment/ebill': member(call => {
    const loan = loanOf(call);
    // The minimum equals the weekly amount, the maximum is the whole debt. The due date is turned
    // round for the client: 2024-01-05 becomes 05/01/2024.
    return ok({
      minimum_amount: baht(weekly(loan)),
      maximum_amount: baht(loan.used),
      weekly_amount: baht(weekly(loan)),
      weekly_payment_due_date: thaiDay(nextWeek()).split('-').reverse().join('/'),
      fee_amount: '0.00',
    });
  }),
  'POST /api/v1/wallet/loan/repayment/transaction': member(call => {
    const loan = loanOf(call);
    const amount = satang(call.text('amount'));
    // Paying back the whole debt is allowed, more is not.
    if (amount > loan.used) throw new Refusal('9006', 'The amount is above your debt', 'จำนวนเงินเกินยอดหนี้ของคุณ');
    const references = {ref_no1: loan.accountNo, ref_no2: '00'};
    return inquire(call, 'loan repayment', {
      payer: party(call.user, call.language),
      payee: creditLine(loan),
      amount,
      fee: 0,
      note: '',
      subType: REPAYMENT,
      payeeSubType: '',
      ...references,
      fields: references,
      onPaid: () => {
        loan.used -= amount;
      },
    });
  }),
  'POST /api/v1/wallet/loan/repayment/confirm': member(
    call => {
      // A repayment asks for the PIN here, before anything is confirmed; a draw has had its code
      // checked at the inquiry instead.
      checkPin(call.user, call.text('pin_code'));
      return confirm(call, 'loan repayment');
    },
    ['pin_code'],
  ),
};
