/*
 * Shows a session's tabs and decides how each may be reached: by a press, by a tapped
 * notification, or after the merchant consents have been given. Visited bodies stay mounted and
 * only the selected one is shown. Presses go through press, while the two store-driven ways go
 * through show, which refuses tabs not on offer.
 */
import {useEffect, useEffectEvent, useReducer} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {usePressedPush} from '@/features/notification/usePressedPush';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {statusBar} from '@/platform/statusBar';
import {MerchantActions} from '@/state/merchant';
import {NOTI_ACTIONS, NotificationActions} from '@/state/noti';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';
import {TabBar} from './TabBar';
import {TabBody} from './TabBody';
import {type BodyId, type TabId, tabs} from './tabs';

interface Tabs {
  selected: BodyId;
  /** Their bodies stay as they were left. */
  visited: readonly BodyId[];
}

/**
 * Keeps the selected tab among the visited ones. From home, history gives ["home", "history"];
 * going back to home changes only selected and reuses the array.
 */
const visit = ({visited}: Tabs, tab: BodyId): Tabs => ({
  selected: tab,
  visited: visited.includes(tab) ? visited : [...visited, tab],
});

/** The home of a session: a bar of tabs, and what the selected one shows. */
export function Main() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const {isMerchant, isMerchantStatusMock} = useSelector((state: RootState) => state.profile);
  const consentsGiven = useSelector((state: RootState) => state.merchant.successDataconsent);
  const menuAction = useSelector((state: RootState) => state.noti.actions);
  const {ask} = useRequest();
  const [{selected, visited}, select] = useReducer(visit, {selected: 'home', visited: ['home']});
  // A merchant whose status is a mock gets no merchant tab, and show then turns it down as well.
  const sellsHere = isMerchant && !isMerchantStatusMock;
  const offered = sellsHere ? tabs : tabs.filter(({id}) => id !== 'MerchantMain');

  usePressedPush();

  /** The merchant page opens once all of its documents have been answered. */
  const openMerchant = () =>
    ask(MerchantActions.merchantRequestDataConsent(), () => {
      // Read from the store because this runs after the reply, when a value captured by the render
      // would be out of date. Taken before the clearing, it does not depend on what that resets.
      const listUrl = store.getState().merchant.data_consent;
      dispatch(MerchantActions.merchantClearSuccess());
      if (listUrl.length === 0) select('MerchantMain');
      else deferred.afterAnimations(() => router.open(SceneKeys.merchant.termAndCon, {listUrl}));
    });
  const press = (tab: TabId) => {
    // Bookkeeping is a scene of its own, so the selected tab stays as it was.
    if (tab === 'bookkeeping') router.open(SceneKeys.bookkeeping);
    else if (tab === 'MerchantMain') openMerchant();
    else select(tab);
  };

  /** A message may name a tab that this customer lacks; the shown one then stays. */
  const show = useEffectEvent((tab: BodyId) => offered.some(({id}) => id === tab) && select(tab));

  useEffect(() => statusBar.setStyle('light'), []);
  useEffect(() => {
    // The flag is cleared even if show refuses the tab, so that an old consent does not switch
    // tabs later.
    if (!consentsGiven) return;
    show('MerchantMain');
    dispatch(MerchantActions.merchantClearSuccess());
  }, [consentsGiven, dispatch]);
  useEffect(() => {
    const tab = tabOfAction(menuAction);
    // An action that names no tab stays in the store, uncleared, for the page it is meant for.
    if (!tab) return;
    // The returned value serves as the effect's cleanup. Clearing the action has to wait for this
    // callback: done earlier, it would change menuAction and run that cleanup before the tab was
    // shown.
    return deferred.afterAnimations(() => {
      show(tab);
      if (tab === 'MerchantMain') dispatch(MerchantActions.merchantClearSuccess());
      dispatch(NotificationActions.notificationClearActions());
    });
  }, [menuAction, dispatch]);

  return (
    <View style={[s.flx_i, s.bg_white]}>
      {visited.map(tab => (
        <TabBody key={tab} tab={tab} shown={tab === selected} />
      ))}
      <TabBar tabs={offered} selected={selected} onPress={press} />
    </View>
  );
}

/** The tab that a tapped notification asks for. Its other wishes are the bill-payment page's. */
const tabOfAction = (action: string): BodyId | undefined => {
  if (action === NOTI_ACTIONS.MENU_LIST_HOME_HISTORY_WAIT) return 'history';
  return action === NOTI_ACTIONS.MENU_LIST_HOME_MERCHANT ? 'MerchantMain' : undefined;
};
