/*
 * Shows the consent document described by the loan state and sends the user's answer, whichever it
 * is, with the document's group and version. The page moves on only after the request has
 * succeeded.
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

const {btn_cancel, btn_confirm} = LocaleKeys.containers.home.wallet.transfer.modal;

/** The first document on the way to a bound account. The server is told a refusal, too. */
export function LoanPermision() {
  const {term_url, term_version, term_group_name} = useSelector(({loan}: RootState) => loan);
  const {ask} = useRequest(LoanActions.loanClearSuccess, {stay: true});
  // The callback keeps the answer it was sent with: accepting opens the choice of account,
  // refusing goes back. No failure handler is passed, so a failed request takes neither way from
  // here.
  const answer = (isAccepted: boolean) =>
    ask(LoanActions.requestVerifyConsent(term_group_name, term_version, isAccepted), () =>
      isAccepted ? router.open(SceneKeys.loan.selectBank) : router.back(),
    );
  return (
    <DocumentPage
      title={translate(LocaleKeys.containers.loan.loan_permission.label.title)}
      path={term_url}
      refuse={{text: translate(btn_cancel), onPress: () => answer(false)}}
      accept={{text: translate(btn_confirm), onPress: () => answer(true)}}
    />
  );
}
