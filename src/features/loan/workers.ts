import {PROBLEM} from '@/api/responseCodes';
import type {LoanApi} from '@/api/services/loan';
import {LocaleKeys} from '@/i18n/localeKeys';
import {getRepaymentConfirm, type LoanAccountEntry, LoanActions} from '@/state/loan';
import {pick} from '@/state/pick';
import type {RootState} from '@/state/root';
import {TermandconditionActions} from '@/state/termandcondition';
import {inquiry, parties, payment} from '@/workflow/payment';
import {worker} from '@/workflow/worker';

type Api = typeof LoanApi;
type Of<Creator extends keyof typeof LoanActions> = ReturnType<(typeof LoanActions)[Creator]>;

const {timeout, client_error, server_error} = LocaleKeys.error.api;

/** Behind these requests stands the bank's loan system: when that fails, the user's session is as good as before. */
const problems = {[PROBLEM.timeout]: timeout, [PROBLEM.client]: client_error, [PROBLEM.server]: server_error};

const result = {problems, success: LoanActions.loanSuccess, error: LoanActions.loanError};
const wallets = ['payer_wallet', 'payee_wallet'] as const;

/** What the sheet has shown. */
const checked = ({loan}: RootState) =>
  pick(loan, ...wallets, 'payer_name', 'payee_name', 'fee', 'amount', 'reference', 'ref_no1', 'ref_no2');

/** Asks for the user's credit lines, those to be bound included, and for what has to be accepted first. */
export function* getLoanAccountList(api: Api, action: Of<'requestLoanAccount'>) {
  yield* worker(action, {
    send: () => api.getloanList(),
    store: reply => [
      TermandconditionActions.termAndConLoanStore.from(reply),
      LoanActions.loanAccountStore.from(reply),
      LoanActions.loanTermAndConditionStore.from({
        ...reply.term_loan,
        term_type_permission: reply.term_loan?.term_type,
        term_url_consent: reply.term_loan_consent?.term_url,
        term_version_consent: reply.term_loan_consent?.term_version,
        term_group_name_consent: reply.term_loan_consent?.term_group_name,
        term_type_consent: reply.term_loan_consent?.term_type,
      }),
    ],
    ...result,
  });
}

/** Records the answer to the document that has to be accepted before an account can be bound. */
export function* verifyConsent(api: Api, action: Of<'requestVerifyConsent'>) {
  yield* worker(action, {
    send: () => api.verifyConsent(action.term_type, action.term_version, action.term_accept || false),
    ...result,
  });
}

/** Records the consent to binding one account, and has a one-time password sent for it. */
export function* verifyTermAndCondition(api: Api, action: Of<'requestVerifyTermAndCondition'>) {
  const {account_no, account_ref, term_type, term_version, term_accept} = action;
  yield* worker(action, {
    send: () => api.verifyTermAndCondition(account_no, account_ref, term_type, term_version, term_accept || false),
    store: LoanActions.loanOtpStore.from,
    ...result,
  });
}

/** Has another one-time password sent, for binding an account or for drawing on it. */
export function* requestResentOtp(api: Api, action: Of<'requestResentOtp'>) {
  yield* worker(action, {
    send: () => api.resentOTP(action.account_no, action.account_ref),
    store: LoanActions.loanOtpStore.from,
    ...result,
    success: LoanActions.loanSuccessResent,
  });
}

/** Binds an account to the wallet. */
export function* requestBindingLoan(api: Api, action: Of<'requestBindingLoan'>) {
  yield* worker(action, {
    send: () => api.requestBindingLoan(action.pac_code, action.otp, action.account_no, action.account_ref),
    store: ({list_loan_account_approved: approved, list_loan_account_new: others}, {loan}) => {
      const isBound = ({accountRef}: LoanAccountEntry) => accountRef === action.account_ref;
      const known = loan.list_loan_account_new;
      return LoanActions.loanAccountStore(
        approved ?? [...loan.list_loan_account_approved, ...known.filter(isBound)],
        others ?? known.filter(account => !isBound(account)),
      );
    },
    ...result,
    success: LoanActions.loanSuccessBinding,
  });
}

/** Asks for the figures of an account. The action calls `account_no` what is the account's reference. */
export function* requestInquiry(api: Api, action: Of<'requestInquiryAccount'>) {
  yield* worker(action, {
    send: () => api.requestInquiryAccount(action.account_no),
    store: ({res_code, res_desc, token, key, ...figures}, {loan}) => {
      const asked = loan.list_loan_account_approved.find(({accountRef}) => accountRef === action.account_no);
      // Its page finds the figures by the number, which the bank may write otherwise here.
      const account_no = asked?.accountNo ?? figures.account_no;
      return LoanActions.loanStoreInquiryAccount([{...figures, account_no}]);
    },
    ...result,
  });
}

/** Has a one-time password sent for drawing an amount. */
export function* loanRequestOTP(api: Api, action: Of<'loanRequestOtp'>) {
  yield* worker(action, {
    send: () => api.requestOTP(action.account_ref, action.amount),
    store: LoanActions.loanOtpStore.from,
    ...result,
  });
}

/** Checks a one-time password by itself. No page asks for that. */
export function* loanVerifyOTP(api: Api, action: Of<'loanRequestVerifyOtp'>) {
  yield* worker(action, {
    send: () => api.requestVerifyOTP(action.account_ref, action.pac_code, action.otp),
    store: LoanActions.loanStoreOtpToken.from,
    ...result,
  });
}

/** Prepares what is drawn on the credit line, against the one-time password. */
export function* requestTopupInfo(api: Api, action: Of<'requestTopupInfo'>) {
  yield* inquiry(action, {
    send: ({loan}) => api.requestTopupInfo({...action, otp_token: loan.otp_token}),
    open: wallets,
    store: reply => [
      LoanActions.loanTopupTransactionStore.from(reply),
      LoanActions.loanStoreReferenceTransaction.from(reply),
    ],
    ...result,
  });
}

/** Moves the drawn money into the wallet. */
export function* requestTopupConfirm(api: Api, action: Of<'requestTopupConfirm'>) {
  yield* payment(action, {
    known: checked,
    send: () => api.requestTopupConfirm(action.reference, action.account_ref),
    open: wallets,
    store: ({res_code, res_desc, token, key, ...slip}) => LoanActions.loanTopupStoreSlipData(slip),
    ...result,
  });
}

/** Asks what is due on an account. */
export function* requestEbill(api: Api, action: Of<'loanRequestRepaymentEbill'>) {
  yield* worker(action, {
    send: () => api.requestRepaymentEbill(action.account_ref),
    store: LoanActions.loanRepaymentEbillStore.from,
    ...result,
  });
}

/** Prepares a repayment. */
export function* requestRepaymentTransaction(api: Api, action: Of<'loanRequestRepaymentTransaction'>) {
  yield* inquiry(action, {
    send: () => api.requestRepaymentTransaction(action.amount, action.currency_code, action.account_ref),
    ...parties,
    store: LoanActions.loanRepaymentTransactionStore.from,
    ...result,
  });
}

/** Moves the money that pays the loan back. */
export function* requestRepaymentConfirm(api: Api, action: Of<'loanRequestRepaymentConfirm'>) {
  yield* payment(action, {
    sealed: true,
    known: checked,
    send: (state, {seal, key}) => {
      const {reference, account_ref} = getRepaymentConfirm(state);
      return api.requestRepaymentConfirm(reference, seal(action.pin_code), account_ref, key);
    },
    open: wallets,
    store: reply => [
      LoanActions.loanRepaymentTransactionStore.from(reply),
      LoanActions.loanRepaymentConfirmStore.from(reply),
    ],
    ...result,
  });
}
