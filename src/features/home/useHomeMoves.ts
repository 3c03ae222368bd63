import {useEffect, useRef} from 'react';
import {useDispatch, useStore} from 'react-redux';
import {isExpiredToken, isNotActivity, isNotRegisterLoan} from '@/api/responseCodes';
import {withCamera} from '@/navigation/cameraAccess';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {keyboard} from '@/platform/keyboard';
import {system} from '@/platform/system';
import {BillpaymentActions} from '@/state/billpayment';
import {FavoriteActions} from '@/state/favorite';
import {FundInActions} from '@/state/fundin';
import {LoanActions} from '@/state/loan';
import {ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {AlertUtils} from '@/util/device/alertUtils';
import type {Outcome} from '@/workflow/outcomes';
import {useRequest} from '@/workflow/useRequest';

/** A tap too many opens no second one. */
const once = {type: 'push-or-pop'} as const;

/** What the buttons of the home screen do. */
export const useHomeMoves = () => {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const billPayment = useRequest(BillpaymentActions.BillpaymentClearSuccess);
  const loan = useRequest(LoanActions.loanClearSuccess);
  const prefixes = useRequest(ProfileActions.profileClearRequest);
  const topUpTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(topUpTimer.current), []);

  const openLoan = (result: Outcome) => {
    if (result.kind !== 'done' && result.kind !== 'failed') return;
    const code = result.kind === 'failed' ? result.code : undefined;
    // The page for this answer shows the server's message, which it finds where the request left it.
    if (!isNotActivity(code)) dispatch(LoanActions.loanClearSuccess());
    deferred.afterAnimations(() => {
      if (result.kind === 'done') router.open(SceneKeys.loan.root);
      else if (isNotActivity(code)) router.open(SceneKeys.loan.loanCloseActivity);
      else if (isNotRegisterLoan(code)) router.open(SceneKeys.loan.notregister);
      else AlertUtils.alertWithoutCancel(result.message);
    });
  };

  return {
    requestMoney: () => {
      dispatch(FundInActions.fundInSetStatic(true));
      dispatch(FundInActions.fundInSetAmounts('0'));
      router.open(SceneKeys.fundIn.root, once);
    },
    transfer: () => {
      router.open(SceneKeys.transfer.transferinfos, once);
      keyboard.dismiss();
      dispatch(FavoriteActions.favoriteClearNumber());
    },
    scan: () =>
      withCamera(
        () => {
          prefixes.send(TransferActions.transferRequestGetPrefixes());
          deferred.afterAnimations(() => {
            // An ended session leads to the login.
            if (!isExpiredToken(store.getState().profile.error_code))
              router.open(SceneKeys.transfer.transferScan, once);
          });
        },
        status => status === system.select({android: 'limited', ios: 'blocked'}),
      ),
    payBill: () => {
      const open = () => router.open(SceneKeys.billPayment.root, once);
      if (!store.getState().billpayment.activation_billpayment) {
        deferred.afterAnimations(open);
        return;
      }
      billPayment.ask(BillpaymentActions.billpaymentGetChannelListRequest(), open);
    },
    topUp: () => {
      clearTimeout(topUpTimer.current);
      topUpTimer.current = setTimeout(() => router.open(SceneKeys.topup.topupwallet), 200);
    },
    borrow: () => {
      dispatch(LoanActions.loanSetSceneOtp(false));
      loan.send(LoanActions.requestLoanAccount(), openLoan);
    },
    openPoints: () => router.open(SceneKeys.point.webview, {action: 'redirect_uri=/?tab=2', ...once}),
  };
};
