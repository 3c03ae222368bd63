/*
 * Shows the document at term_url_consent and, once the user has agreed, sends the acceptance for
 * the account in the loan state. The worker verifyTermAndCondition carries the request and stores
 * the details of the password, and the page for entering it opens. A refusal is told by an alert
 * instead.
 */
import {useSelector} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {DocumentPage} from '@/shared/document/DocumentPage';
import {LoanActions} from '@/state/loan';
import type {RootState} from '@/state/root';
import {useRequest} from '@/workflow/useRequest';
import {tellRefusal, toLoanMain} from './refusals';

const {label, button} = LocaleKeys.containers.loan.loan_data_consent;

/**
 * Fits every code, so the OK leads to the home of the loans, except for the codes of closed, which
 * tellRefusal tries first and which lead to the main page.
 */
const tell = tellRefusal({codes: () => true, leave: toLoanMain});

/** The consent to binding the chosen account. Once it is given, the bank sends a one-time password. */
export function LoanTermAndCondition() {
  const {account_no, account_ref, ...loan} = useSelector((state: RootState) => state.loan);
  const {ask} = useRequest(LoanActions.loanClearSuccess, {stay: true});
  const accept = () =>
    ask(
      LoanActions.requestVerifyTermAndCondition(
        account_no,
        account_ref,
        loan.term_group_name_consent,
        loan.term_version_consent,
        true,
      ),
      () => router.open(SceneKeys.loan.loan_verify_otp_binding),
      tell,
    );
  return (
    <DocumentPage
      title={translate(label.title)}
      path={loan.term_url_consent}
      agreement={[translate(label.condition_confirm)]}
      disabledUntilAgreed
      refuse={{text: translate(button.cancel), onPress: router.back, leaves: true}}
      accept={{text: translate(button.confirm), onPress: accept}}
    />
  );
}
