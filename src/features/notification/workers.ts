import {call, put, select} from 'typed-redux-saga';
import type {notificationApi} from '@/api/services/notification';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {channelPage} from '@/shared/entry/channelPage';
import {NOTI_ACTIONS, NotificationScreenMapType} from '@/slips/transactionKinds';
import {BillpaymentActions} from '@/state/billpayment';
import {getGlobalStore} from '@/state/globalStore';
import {NotificationActions, type NotificationMessage} from '@/state/noti';
import type {RootState} from '@/state/root';
import {mapTimezone} from '@/util/dates';
import {AlertUtils} from '@/util/device/alertUtils';
import {listed} from '@/util/objectUtils';
import {awaitOutcome, type Outcome} from '@/workflow/outcomes';
import {worker} from '@/workflow/worker';
import {groups, openTab} from './groups';

type Api = typeof notificationApi;
type Of<Creator extends keyof typeof NotificationActions> = ReturnType<(typeof NotificationActions)[Creator]>;
type MarkRead = ReturnType<(typeof groups)[number]['markRead']>;
type ClearUnread = ReturnType<(typeof groups)[number]['clearUnread']>;

const {notificationSuccess: success, notificationError: error} = NotificationActions;
const {billPayment, bookkeeping, main, point} = SceneKeys;
const codes = NotificationScreenMapType;

/** Of two that came at the same time, the later one in the list. */
const newestOf = (messages: readonly NotificationMessage[]) => {
  let newest: {message?: NotificationMessage; time: number} = {time: Number.NEGATIVE_INFINITY};
  for (const message of messages) {
    const {time} = mapTimezone(message.timeStamp);
    if (time >= newest.time) newest = {message, time};
  }
  return newest.message;
};

/** Fetches the inbox, and shows the tab on which the newest message stands. */
export function* getListNotification(api: Api, action: Of<'notificationRequest'>) {
  yield* worker(action, {
    send: () => api.notification(),
    store: reply => {
      const messages = listed(reply.list_notification);
      const [transactions, promotions, alerts] = groups.map(({name}) =>
        messages.filter(({notificationGroup}) => notificationGroup === name),
      );
      const group = groups.find(({name}) => name === newestOf(messages)?.notificationGroup);
      return [
        NotificationActions.notificationTransectionStore(transactions),
        NotificationActions.notificationPromotionStore(promotions),
        NotificationActions.notificationAlertStore(alerts),
        NotificationActions.notificationGetBadge.from(reply),
        ...(group ? openTab(group) : []),
      ];
    },
    success,
    error,
  });
}

/** Fetches what a merchant is told of payments. */
export function* getListNotificationMerchantTransaction(api: Api, action: Of<'notificationMerchantRequest'>) {
  yield* worker(action, {
    send: () => api.notificationMerchant(),
    store: NotificationActions.notificationMerchantTransectionStore.from,
    success,
    error,
  });
}

/** The menu pages of the mobile operators. What they offer is told by the list of billers. */
const operators = [
  {redirectUri: codes.BILL_PAY_AIS, channel: 'AIS', scene: billPayment.ais.main},
  {redirectUri: codes.BILL_PAY_DTAC, channel: 'DTAC', scene: billPayment.dtac.main},
  {redirectUri: codes.BILL_PAY_TRUE, channel: 'TRUE', scene: billPayment.true.main},
] as const;

const askForChannels = () =>
  new Promise<Outcome>(resolve =>
    getGlobalStore().dispatch(awaitOutcome(BillpaymentActions.billpaymentGetChannelListRequest(), resolve)),
  );

/**
 * Marks a pressed message as read. Some messages lead on only after the server knows of it; the others are followed at
 * once, by `useRedirect`.
 */
export function* updateNotificationIsRead(api: Api, action: MarkRead) {
  const {notiid, redirectType, redirectUri} = action;
  const pressedOn = router.focused()?.key;
  const operator = operators.find(each => each.redirectUri === redirectUri);
  // Beside the read mark, not after it.
  const channels = operator || redirectUri === codes.BILL_PAY_BRAVIK ? askForChannels() : undefined;

  const {kind} = yield* worker(action, {
    send: () => api.notificationupdateIsRead(notiid),
    success,
    error,
    quiet: true,
  });
  const listing = channels && (yield* call(() => channels));
  // The user may have gone on to something else, even to a payment.
  if (kind !== 'done' || router.focused()?.key !== pressedOn || router.isHeld()) return;

  if (redirectUri === codes.REQUEST_TO_PAY_WAIT_LIST) {
    yield* put(BillpaymentActions.billpaymentGetChannelListRequest());
    yield* put(NotificationActions.notificationActions(NOTI_ACTIONS.MENU_LIST_REQUEST_TO_PAY_WAIT));
  }
  if (redirectUri === codes.BILL_PAY_BRAVIK)
    yield* put(NotificationActions.notificationActions(NOTI_ACTIONS.MENU_BRAVIK_MAIN));

  if (redirectType === 'ZENDRA_WEB_VIEW' && redirectUri) router.open(point.webview, {action: redirectUri});
  if (redirectType !== 'IN_APP') return;
  switch (redirectUri) {
    case codes.BOOKKEEPING:
      router.open(bookkeeping, {type: 'push-or-pop'});
      break;
    case codes.MERCHANT_MAIN:
      router.open(main, {type: 'push-or-pop'});
      yield* put(NotificationActions.notificationActions(NOTI_ACTIONS.MENU_LIST_HOME_MERCHANT));
      break;
    case codes.BILL_PAY:
    case codes.REQUEST_TO_PAY_WAIT_LIST:
    case codes.BILL_PAY_BRAVIK:
      router.open(billPayment.root);
      break;
    default: {
      if (listing?.kind === 'failed') AlertUtils.alertWithoutCancel(listing.message);
      if (!operator || listing?.kind !== 'done') return;
      const known = yield* select((state: RootState) => state.billpayment.list_channel_billpay);
      const channel = listed(known).find(({code}) => code === operator.channel);
      if (channel) router.open(operator.scene, channelPage(channel));
    }
  }
}

/** Marks all messages of the shown tab as read. */
export function* updateAllNotificationIsRead(api: Api, action: Of<'notificationReadAllNoti'>) {
  yield* worker(action, {
    send: ({noti}) => api.notificationupdateAllIsRead(noti.tab_index),
    store: (_, {noti}) => groups[noti.tab_index]?.markAllRead() ?? [],
    success,
    error,
  });
}

const clearOnServer: Partial<Record<string, (api: Api) => ReturnType<Api['clearbadgealert']>>> = {
  PROMOTION: api => api.clearbadgepromotion(),
  ALERT: api => api.clearbadgealert(),
};

/** Tells the server that the new messages of a group have been looked at. */
export function* updateBadge(api: Api, action: ClearUnread) {
  const clear = clearOnServer[action.badge_type] ?? (() => api.clearbadgetransaction());
  yield* worker(action, {send: () => clear(api), success, error, quiet: true});
}
