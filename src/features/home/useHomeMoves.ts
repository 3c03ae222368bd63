/*
 * Gathers the actions of the home buttons, so that the agent's and the customer's screens can
 * share them. Most set up some state or ask the server and then open a scene; loans and scanning
 * are left to entry hooks of their own.
 */
import {useEffect, useRef} from 'react';
import {useDispatch, useStore} from 'react-redux';
import {once, router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {keyboard} from '@/platform/keyboard';
import {useLoanEntry} from '@/shared/entry/useLoanEntry';
import {useScanEntry} from '@/shared/entry/useScanEntry';
import {BillpaymentActions} from '@/state/billpayment';
import {FavoriteActions} from '@/state/favorite';
import {FundInActions} from '@/state/fundin';
import type {RootState} from '@/state/root';
import {useRequest} from '@/workflow/useRequest';

/** What the buttons of the home screen do. */
export const useHomeMoves = () => {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const billPayment = useRequest(BillpaymentActions.BillpaymentClearSuccess);
  const openLoan = useLoanEntry();
  const scan = useScanEntry();
  // A ref keeps the timer across renders without causing one; the cleanup below stops a scene from
  // opening after the home screen has gone.
  const topUpTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(topUpTimer.current), []);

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
    scan,
    // With the activation flag set, the channel list is asked for first and the scene opens as the
    // follow-up. Without it the scene opens after the animations, with no request.
    payBill: () => {
      const open = () => router.open(SceneKeys.billPayment.root, once);
      if (!store.getState().billpayment.activation_billpayment) {
        deferred.afterAnimations(open);
        return;
      }
      billPayment.ask(BillpaymentActions.billpaymentGetChannelListRequest(), open);
    },
    // Each press restarts the wait, so presses at 0 and 150 ms open the scene once, at 350 ms.
    topUp: () => {
      clearTimeout(topUpTimer.current);
      topUpTimer.current = setTimeout(() => router.open(SceneKeys.topup.topupwallet), 200);
    },
    borrow: () => openLoan('home'),
    openPoints: () => router.open(SceneKeys.point.webview, {action: 'redirect_uri=/?tab=2', ...once}),
  };
};
