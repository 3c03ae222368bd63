import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';
import {pick} from './pick';
import type {RootState} from './root';

export interface LoanAccountEntry {
  accountNo: string;
  accountRef: string;
  status: string;
}

/** The figures of one account. */
export interface LoanAccountSummary {
  account_no: string;
  credit_limit: string;
  available_limit: string;
  credit_usage: string;
  payment_due_date: string;
  binding_status: string;
  enquiry_status: string;
  transfer_or_withdraw_status: string;
  release_status: string;
  payment_status: string;
  last_loan_payment_amount: string;
  last_loan_payment_date: string;
  min_payment: string;
}

const slip = emptyTexts(
  'amount',
  'total',
  'payer_name',
  'payer_wallet',
  'payee_name',
  'payee_wallet',
  'transaction_datetime',
  'fee',
  'note',
  'reference',
  'approval_code',
);

interface LoanSlip extends Record<keyof typeof slip, string> {
  balance: string | number;
  key?: string;
}

const texts = emptyTexts(
  'term_type',
  'account_no',
  'account_ref',
  'term_loan_consent',
  'term_loan',
  'term_url_consent',
  'term_version_consent',
  'term_group_name_consent',
  'term_type_consent',
  'term_url',
  'term_version',
  'term_group_name',
  'term_type_permission',
  'reference',
  'verify_token',
  'pac_code',
  'phone_no',
  'expired_date_time',
  'minimum_amount',
  'maximum_amount',
  'weekly_amount',
  'weekly_payment_due_date',
  'fee_amount',
  'payer_wallet',
  'payer_name',
  'payee_wallet',
  'payee_name',
  'ref_no1',
  'ref_no2',
  'fee',
  'amount',
  'total',
  'transaction_datetime',
  'approval_code',
  'note',
  'otp_token',
);

interface LoanState extends Result, Record<keyof typeof texts, string> {
  term_accept: boolean | '';
  list_loan_account_approved: LoanAccountEntry[];
  /** Accounts that can still be bound to the wallet. */
  list_loan_account_new: LoanAccountEntry[];
  /** The account that is shown, alone on its list. */
  account_loan_data: Partial<LoanAccountSummary>[];
  /** Of the last draw-down. */
  slip_data: Partial<LoanSlip>;
  /** The main page opens behind the bound accounts. */
  isSet: boolean;
  /** A new one-time password is on its way. */
  successResent: boolean;
  binding_success: boolean;
  /** Asks the draw-down page to open its confirmation panel. */
  show_modal_topup: boolean;
}

export const {
  initial: INITIAL_STATE,
  types: LoanTypes,
  actions: LoanActions,
  reducer: LoanReducer,
} = defineSlice<LoanState, {otp: string; currency_code: string; pin_code: string}>()({
  initial: {
    ...noResult,
    ...texts,
    term_accept: '',
    list_loan_account_approved: [],
    list_loan_account_new: [],
    account_loan_data: [],
    slip_data: {...slip, balance: ''},
    isSet: false,
    successResent: false,
    binding_success: false,
    show_modal_topup: false,
  },
  rows: {
    loanAccountStore: [['list_loan_account_approved', 'list_loan_account_new'], store],
    loanSelectAccountStore: [['account_no', 'account_ref'], store],
    loanTopupInfoStore: [['pac_code', 'phone_no', 'expired_date_time', 'reference'], store],
    loanTermAndConditionStore: [
      [
        'term_url_consent',
        'term_version_consent',
        'term_group_name_consent',
        'term_type_consent',
        'term_url',
        'term_version',
        'term_group_name',
        'term_type_permission',
      ],
      store,
    ],
    loanOtpStore: [['pac_code', 'phone_no', 'expired_date_time'], store],
    loanStoreReferenceTransaction: [['reference'], store],
    loanTopupTransactionStore: [['payer_wallet', 'payer_name', 'payee_wallet', 'payee_name', 'fee', 'amount'], store],
    loanTopupStoreSlipData: [['slip_data'], store],
    loanSetSceneOtp: [['isSet'], store],
    requestLoanAccount: [[], reset],
    requestVerifyConsent: [['term_type', 'term_version', 'term_accept'], noResult, {successResent: false}],
    requestVerifyTermAndCondition: [
      ['account_no', 'account_ref', 'term_type', 'term_version', 'term_accept'],
      noResult,
    ],
    requestResentOtp: [['account_no', 'account_ref'], noResult, {successResent: false}],
    loanRequestOtp: [['account_ref', 'amount']],
    loanRequestVerifyOtp: [['account_ref', 'pac_code', 'otp']],
    loanStoreOtpToken: [['otp_token'], store],
    requestBindingLoan: [
      ['pac_code', 'otp', 'account_no', 'account_ref'],
      {binding_success: false, error_message: '', error_code: ''},
    ],
    requestInquiryAccount: [['account_no'], noResult],
    requestTopupInfo: [['pac_code', 'otp', 'amount', 'currency_code', 'account_no', 'account_ref'], noResult],
    requestTopupConfirm: [['reference', 'account_ref'], store, noResult],
    loanStoreInquiryAccount: [['account_loan_data'], store],
    loanRequestRepaymentEbill: [['account_ref'], store],
    loanRepaymentEbillStore: [
      ['minimum_amount', 'maximum_amount', 'weekly_amount', 'weekly_payment_due_date', 'fee_amount'],
      store,
    ],
    loanRequestRepaymentTransaction: [['amount', 'currency_code', 'account_ref']],
    loanRepaymentTransactionStore: [
      ['payer_wallet', 'payer_name', 'payee_wallet', 'payee_name', 'ref_no1', 'ref_no2', 'fee', 'amount', 'reference'],
      store,
    ],
    loanRequestRepaymentConfirm: [['pin_code']],
    loanRepaymentConfirmStore: [['total', 'transaction_datetime', 'approval_code', 'note'], store],
    loanSuccess: [[], {success: true}],
    loanSuccessResent: [[], {successResent: true}],
    loanSuccessBinding: [[], {binding_success: true}],
    loanError: [['error_message', 'error_code'], store, {success: false}],
    loanClear: [[], reset],
    loanClearSuccess: [[], noResult, {successResent: false}],
    loanShowModalTopup: [['show_modal_topup'], store],
  },
});

export const getRepaymentConfirm = ({loan}: RootState) => pick(loan, 'reference', 'account_ref');
export const getOTPToken = ({loan}: RootState) => loan.otp_token;
