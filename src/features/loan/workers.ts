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
    problems,
    success: LoanActions.loanSuccess,
    error: LoanActions.loanError,
  });
}
