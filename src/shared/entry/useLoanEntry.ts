import {useDispatch} from 'react-redux';
import {isNotActivity, isNotRegisterLoan} from '@/api/responseCodes';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {LoanActions} from '@/state/loan';
import {AlertUtils} from '@/util/device/alertUtils';
import type {Outcome} from '@/workflow/outcomes';
import {useRequest} from '@/workflow/useRequest';

/** The way to the credit line: the server's answer decides which of its pages opens. */
export const useLoanEntry = () => {
  const dispatch = useDispatch();
  const {send} = useRequest(LoanActions.loanClearSuccess);

  const open = (result: Outcome) => {
    if (result.kind !== 'done' && result.kind !== 'failed') return;
    const code = result.kind === 'failed' ? result.code : undefined;
    // The page for this answer shows the server's message, which it finds where the request left it.
    if (!isNotActivity(code)) dispatch(LoanActions.loanClearSuccess());
    deferred.afterAnimations(() => {
      if (result.kind === 'done') router.open(SceneKeys.loan.root, {});
      else if (isNotActivity(code)) router.open(SceneKeys.loan.loanCloseActivity);
      else if (isNotRegisterLoan(code)) router.open(SceneKeys.loan.notregister);
      else AlertUtils.alertWithoutCancel(result.message);
    });
  };

  return (from: 'home' | 'notification') => {
    dispatch(LoanActions.loanSetSceneOtp(from === 'notification'));
    send(LoanActions.requestLoanAccount(), open);
  };
};
