import {useDispatch, useStore} from 'react-redux';
import {once, router, unlessGoneOn} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {links} from '@/platform/links';
import {channelPage} from '@/shared/entry/channelPage';
import {useLoanEntry} from '@/shared/entry/useLoanEntry';
import {useMerchantEntry} from '@/shared/entry/useMerchantEntry';
import {useScanEntry} from '@/shared/entry/useScanEntry';
import {BillpaymentActions} from '@/state/billpayment';
import {NOTI_ACTIONS, NotificationActions, type NotificationMessage, type PendingAction} from '@/state/noti';
import type {RootState} from '@/state/root';
import {listed} from '@/util/objectUtils';
import {awaitOutcome} from '@/workflow/outcomes';
import {useRequest} from '@/workflow/useRequest';
import {groups} from './groups';
import {NotificationScreenMapType as codes, NotificationScreenMaster} from './places';

const {billPayment, bookkeeping, history, main, point} = SceneKeys;

/** What a message says about where it leads. */
export type Pressed = Pick<
  NotificationMessage,
  'id' | 'notificationType' | 'notificationGroup' | 'redirectType' | 'redirectUri'
>;

interface Place {
  open: () => void;
  /** Opened only once the server knows that the message has been read. */
  waits?: boolean;
}

/**
 * Takes the user to what a pressed message is about, and marks it as read. Only the places named here are opened:
 * whatever else a message names leads nowhere.
 */
export const useRedirect = () => {
  const dispatch = useDispatch();
  const {getState} = useStore<RootState>();
  const openLoan = useLoanEntry();
  const scan = useScanEntry();
  const registerMerchant = useMerchantEntry();
  const {ask} = useRequest();

  /** `then` is what the page of the bills is to do next. */
  const bills = (then?: PendingAction): Place => ({
    waits: true,
    open: () => {
      // The message may be about a biller that has changed since: where none is known, the page asks for them.
      dispatch(
        then
          ? NotificationActions.notificationActions(then)
          : BillpaymentActions.billpaymentGetChannelListStore([], ''),
      );
      router.open(billPayment.root);
    },
  });
  /** What a mobile operator offers is told by the list of billers. */
  const operator = (
    name: string,
    scene: 'BillPaymentAisMain' | 'BillPaymentDtacMain' | 'BillPayTrueMoveHMain',
  ): Place => ({
    waits: true,
    open: () => {
      const open = unlessGoneOn(() => {
        const channel = listed(getState().billpayment.list_channel_billpay).find(({code}) => code === name);
        if (channel) router.open(scene, channelPage(channel));
      });
      ask(BillpaymentActions.billpaymentGetChannelListRequest(), open);
    },
  });
  const mainTab = (tab: PendingAction) => {
    dispatch(NotificationActions.notificationActions(tab));
    router.open(main, once);
  };

  const loan: Place = {open: () => openLoan('notification')};
  const requests = bills(NOTI_ACTIONS.MENU_LIST_REQUEST_TO_PAY_WAIT);
  const places = new Map<string, Place>([
    ...Object.entries(NotificationScreenMaster).map(
      ([code, scene]) => [code, {open: () => router.open(scene, once)}] as const,
    ),
    [codes.TRANSFER_SCAN, {open: () => void scan()}],
    [codes.BILL_PAY, bills()],
    [codes.REQUEST_TO_PAY_WAIT_LIST, requests],
    [codes.BILL_PAY_BRAVIK, bills(NOTI_ACTIONS.MENU_BRAVIK_MAIN)],
    [codes.BILL_PAY_AIS, operator('AIS', billPayment.ais.main)],
    [codes.BILL_PAY_DTAC, operator('DTAC', billPayment.dtac.main)],
    [codes.BILL_PAY_TRUE, operator('TRUE', billPayment.true.main)],
    [codes.LOAN, loan],
    [
      codes.HISTORY,
      {
        open: () => {
          mainTab(NOTI_ACTIONS.MENU_LIST_HOME_HISTORY_WAIT);
          router.open(history.root, once);
        },
      },
    ],
    [codes.BOOKKEEPING, {waits: true, open: () => router.open(bookkeeping, once)}],
    [codes.MERCHANT_MAIN, {waits: true, open: () => mainTab(NOTI_ACTIONS.MENU_LIST_HOME_MERCHANT)}],
    [codes.MERCHANT_REGISTER, {open: registerMerchant}],
  ]);

  const placeOf = ({notificationType, notificationGroup, redirectType, redirectUri}: Pressed): Place | undefined => {
    if (redirectType === 'URL') return {open: () => void links.open(redirectUri)};
    if (notificationType === 'BINDING_LOAN') return undefined;
    if (redirectType === 'ZENDRA_WEB_VIEW' && redirectUri)
      return {waits: true, open: () => router.open(point.webview, {action: redirectUri})};
    if (redirectType !== 'IN_APP') return undefined;
    const asksForMoney = notificationGroup === 'TRANSACTION' && notificationType === 'REQUEST_TO_PAY';
    return asksForMoney ? requests : places.get(redirectUri);
  };

  return (message: Pressed) => {
    const {id, notificationType, notificationGroup, redirectType, redirectUri} = message;
    // Beside the loan's page such a message may name a link, but no other place.
    if (notificationType === 'BINDING_LOAN') deferred.afterAnimations(loan.open);
    const group = groups.find(({name}) => name === notificationGroup);
    if (!group) return;

    const place = placeOf(message);
    const openLate = unlessGoneOn(() => place?.waits && place.open());
    // Not by `useRequest`: a message that is pressed before the answer to the last one is read as well.
    const markRead = group.markRead(id, redirectType, redirectUri);
    dispatch(awaitOutcome(markRead, ({kind}) => kind === 'done' && openLate()));
    if (place && !place.waits) deferred.afterAnimations(place.open);
  };
};
