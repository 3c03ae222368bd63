/*
 * Shows the biller menu and the waiting requests to pay as two tabs, and carries out what a
 * notification has left in the store. An effect looks up the stored action, puts the move off
 * until after animations and then clears the action. Both that move and the user's taps set the
 * same tab index.
 */
import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {BankGradient} from '@/components/BankGradient';
import {TabView} from '@/components/TabView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {RequestToPayListWait} from '@/shared/requests/RequestToPayList';
import {NOTI_ACTIONS, NotificationActions} from '@/state/noti';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {BillerMenu} from './BillerMenu';

const {menu_bill_payment, menu_wait} = LocaleKeys.containers.request_to_pay.main.label;

/** Bill payment: whose bills can be paid, and beside them the requests to pay that wait for the user. */
export function BillPayMain() {
  const dispatch = useDispatch();
  const menuAction = useSelector((state: RootState) => state.noti.actions);
  const [index, setIndex] = useState(0);

  // What a tapped notification asks for.
  useEffect(() => {
    const moves: Partial<Record<string, () => void>> = {
      [NOTI_ACTIONS.MENU_LIST_REQUEST_TO_PAY_WAIT]: () => setIndex(1),
      [NOTI_ACTIONS.MENU_BRAVIK_MAIN]: () => router.open(SceneKeys.billPayment.billPayBravikMain),
    };
    const move = moves[menuAction];
    // An action that the table doesn't know stays in the store untouched.
    if (!move) return;
    // What is returned here becomes the effect's cleanup, which React calls when the action
    // changes or the page goes.
    return deferred.afterAnimations(() => {
      move();
      // Cleared once the move is made. Left in the store, it would run again when the page is next
      // mounted, and the same action from a later notification would be no change and go
      // unnoticed.
      dispatch(NotificationActions.notificationClearActions());
    });
  }, [menuAction, dispatch]);

  return (
    <BankGradient level style={[s.flx_i, s.pt_navbar]}>
      <TabView
        titles={[menu_bill_payment, menu_wait].map(translate)}
        index={index}
        onIndexChange={setIndex}
        indicatorStyle={s.bg_white}
      >
        {index === 0 ? <BillerMenu /> : <RequestToPayListWait />}
      </TabView>
    </BankGradient>
  );
}
