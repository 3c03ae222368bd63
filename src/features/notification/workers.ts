import {select} from 'typed-redux-saga';
import type {notificationApi} from '@/api/services/notification';
import {NotificationActions, type NotificationMessage} from '@/state/noti';
import type {RootState} from '@/state/root';
import {mapTimezone} from '@/util/dates';
import {listed} from '@/util/objectUtils';
import {worker} from '@/workflow/worker';
import {groups, openTab} from './groups';

type Api = typeof notificationApi;
type Of<Creator extends keyof typeof NotificationActions> = ReturnType<(typeof NotificationActions)[Creator]>;
type MarkRead = ReturnType<(typeof groups)[number]['markRead']>;
type ClearUnread = ReturnType<(typeof groups)[number]['clearUnread']>;

const {notificationSuccess: success, notificationError: error} = NotificationActions;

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

/** Tells the server that a message has been read. */
export function* updateNotificationIsRead(api: Api, action: MarkRead) {
  yield* worker(action, {send: () => api.notificationupdateIsRead(action.notiid), success, error, quiet: true});
}

/** Marks all messages of the shown tab as read: of this one, also when the answer finds another. */
export function* updateAllNotificationIsRead(api: Api, action: Of<'notificationReadAllNoti'>) {
  const {tab_index} = yield* select(({noti}: RootState) => noti);
  yield* worker(action, {
    send: () => api.notificationupdateAllIsRead(tab_index),
    store: () => groups[tab_index]?.markAllRead() ?? [],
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
