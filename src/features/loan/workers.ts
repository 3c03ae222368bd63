import {PROBLEM} from '@/api/responseCodes';
import type {LoanApi} from '@/api/services/loan';
import {LocaleKeys} from '@/i18n/localeKeys';
import {LoanActions} from '@/state/loan';
import {TermandconditionActions} from '@/state/termandcondition';
import {worker} from '@/workflow/worker';

type Api = typeof LoanApi;

const {timeout, client_error, server_error} = LocaleKeys.error.api;

/** Behind these requests stands the bank's loan system: when that fails, the user's session is as good as before. */
const problems = {[PROBLEM.timeout]: timeout, [PROBLEM.client]: client_error, [PROBLEM.server]: server_error};

/** Asks for the user's credit lines, those to be bound included, and for what has to be accepted first. */
export function* getLoanAccountList(api: Api, action: ReturnType<typeof LoanActions.requestLoanAccount>) {
  yield* worker(action, {
    send: () => api.getloanList(),
    store: ({
      force_term_cons_loan,
      list_loan_account_approved,
      list_loan_account_new,
      term_loan_consent,
      term_loan,
    }) => [
      TermandconditionActions.termAndConLoanStore(force_term_cons_loan ?? []),
      LoanActions.loanAccountStore(list_loan_account_approved ?? [], list_loan_account_new ?? []),
      LoanActions.loanTermAndConditionStore(
        term_loan_consent?.term_url,
        term_loan_consent?.term_version,
        term_loan_consent?.term_group_name,
        term_loan_consent?.term_type,
        term_loan?.term_url,
        term_loan?.term_version,
        term_loan?.term_group_name,
        term_loan?.term_type,
      ),
    ],
    problems,
    success: LoanActions.loanSuccess,
    error: LoanActions.loanError,
  });
}
