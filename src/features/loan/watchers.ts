/*
 * Pairs the loan request types with the workers that carry them out and with LoanApi. The workers
 * import only the type of the API and get the object as their first parameter, so this list is
 * where the real one enters.
 */
import {LoanApi} from '@/api/services/loan';
import {LoanTypes} from '@/state/loan';
import {type Watcher, watch} from '@/workflow/watch';
import {
  getLoanAccountList,
  loanRequestOTP,
  loanVerifyOTP,
  requestBindingLoan,
  requestEbill,
  requestInquiry,
  requestRepaymentConfirm,
  requestRepaymentTransaction,
  requestResentOtp,
  requestTopupConfirm,
  requestTopupInfo,
  verifyConsent,
  verifyTermAndCondition,
} from './workers';

/**
 * The pairs are made by hand and the names do not always agree: REQUEST_LOAN_ACCOUNT goes to
 * getLoanAccountList and REQUEST_INQUIRY_ACCOUNT to requestInquiry. A new worker needs an entry of
 * its own.
 */
export const watchers: readonly Watcher[] = [
  watch(LoanTypes.REQUEST_LOAN_ACCOUNT, getLoanAccountList, LoanApi),
  watch(LoanTypes.REQUEST_VERIFY_CONSENT, verifyConsent, LoanApi),
  watch(LoanTypes.REQUEST_VERIFY_TERM_AND_CONDITION, verifyTermAndCondition, LoanApi),
  watch(LoanTypes.REQUEST_RESENT_OTP, requestResentOtp, LoanApi),
  watch(LoanTypes.REQUEST_BINDING_LOAN, requestBindingLoan, LoanApi),
  watch(LoanTypes.REQUEST_INQUIRY_ACCOUNT, requestInquiry, LoanApi),
  watch(LoanTypes.REQUEST_TOPUP_INFO, requestTopupInfo, LoanApi),
  watch(LoanTypes.REQUEST_TOPUP_CONFIRM, requestTopupConfirm, LoanApi),
  watch(LoanTypes.LOAN_REQUEST_OTP, loanRequestOTP, LoanApi),
  watch(LoanTypes.LOAN_REQUEST_VERIFY_OTP, loanVerifyOTP, LoanApi),
  watch(LoanTypes.LOAN_REQUEST_REPAYMENT_EBILL, requestEbill, LoanApi),
  watch(LoanTypes.LOAN_REQUEST_REPAYMENT_TRANSACTION, requestRepaymentTransaction, LoanApi),
  watch(LoanTypes.LOAN_REQUEST_REPAYMENT_CONFIRM, requestRepaymentConfirm, LoanApi),
];
