import type {LoanAccountEntry, LoanAccountSummary} from '@/state/loan';
import {pick} from '@/state/pick';
import type {ConsentPage} from '@/state/records';
import {post} from '../client';
import {Paths} from '../paths';
import type {Fields, Flag, Parties, Text, Value} from './fields';

type LoanAccounts = {list_loan_account_approved: LoanAccountEntry[]; list_loan_account_new: LoanAccountEntry[]};

type LoanDocument = {term_url?: string; term_version?: string; term_group_name?: string; term_type?: string};

type LoanOtp = {
  pac_code: string;
  phone_no: string;
  /** How long the OTP holds, such as "0:05:00". */
  expired_date_time: string;
};

type Ebill = {
  minimum_amount: string;
  maximum_amount: string;
  weekly_amount: string;
  weekly_payment_due_date: string;
  fee_amount: string;
};

type Inquiry = Parties & {fee: string; amount: string; reference: string};

type Slip = Inquiry & {
  total: string;
  balance: string | number;
  transaction_datetime: string;
  note: string;
  approval_code: string;
};

type BillReferences = {ref_no1: string; ref_no2: string};

const drawing = ['pac_code', 'otp', 'amount', 'currency_code', 'account_no', 'account_ref', 'otp_token'] as const;

export const LoanApi = {
  getloanList: () =>
    post<
      LoanAccounts & {term_loan: LoanDocument; term_loan_consent: LoanDocument; force_term_cons_loan: ConsentPage[]}
    >(Paths.loan.get_loan_account, {}),

  verifyConsent: (term_type: Text, term_version: Value, term_accept: Flag) =>
    post(Paths.loan.verify_consent, {term_type, term_version, term_accept}),

  verifyTermAndCondition: (
    account_no: Text,
    account_ref: Text,
    term_type: Text,
    term_version: Value,
    term_accept: Flag,
  ) => post<LoanOtp>(Paths.loan.verify_termcon, {account_no, account_ref, term_type, term_version, term_accept}),

  resentOTP: (account_no: Text, account_ref: Text) => post<LoanOtp>(Paths.loan.resentOTP, {account_no, account_ref}),

  requestBindingLoan: (pac_code: Text, otp: Text, account_no: Text, account_ref: Text) =>
    post<LoanAccounts>(Paths.loan.bindingLoan, {pac_code, otp, account_no, account_ref}),

  requestInquiryAccount: (account_ref: Text) => post<LoanAccountSummary>(Paths.loan.inquiry, {account_ref}),

  requestOTP: (account_ref: Text, amount: Value) => post<LoanOtp>(Paths.loan.requestOTP, {account_ref, amount}),

  requestVerifyOTP: (account_ref: Text, pac_code: Text, otp: Text) =>
    post<{otp_token: string}>(Paths.loan.verifyOTP, {account_ref, pac_code, otp}),

  requestTopupInfo: (order: Fields<typeof drawing>) => post<Inquiry>(Paths.loan.topupInfo, pick(order, ...drawing)),

  requestTopupConfirm: (reference: Text, account_ref: Text) =>
    post<Slip>(Paths.loan.topupConfirm, {reference, account_ref}),

  requestRepaymentEbill: (account_ref: Text) => post<Ebill>(Paths.loan.repaymentEbill, {account_ref}),

  requestRepaymentTransaction: (amount: Value, currency_code: Text, account_ref: Text) =>
    post<Inquiry & BillReferences>(Paths.loan.repaymentTransaction, {amount, currency_code, account_ref}),

  requestRepaymentConfirm: (reference: Text, pin_code: Text, account_ref: Text, key: Text) =>
    post<Slip & BillReferences>(Paths.loan.repaymentConfirm, {reference, pin_code, account_ref, key}),
};
