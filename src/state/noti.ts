// The inbox: the messages that the server keeps for the user. The push messages' token has a slice of its own.

import {defineSlice, noResult, type Result, reset, store} from './defineSlice';
import {pick} from './pick';
import type {RootState} from './root';

export interface NotificationMessage {
  id: string | number;
  title: string;
  message: string;
  notificationType: string;
  /** "TRANSACTION", "PROMOTION" or "ALERT". */
  notificationGroup: string;
  timeStamp: string;
  notificationIcon: string;
  /** Says what `redirectUri` is: "IN_APP" a code of a scene, "URL" a link. */
  redirectType: string;
  redirectUri: string;
  imageBanner: string;
  isRead: boolean;
}

export type MerchantNotificationEntry = Pick<NotificationMessage, 'timeStamp' | 'message'>;

/** What a pressed message asks of a page that is not open yet: of the main screen, or of the bill payments. */
export const NOTI_ACTIONS = {
  MENU_LIST_REQUEST_TO_PAY_WAIT: 'MENU_LIST_REQUEST_TO_PAY_WAIT',
  MENU_LIST_HOME_HISTORY_WAIT: 'MENU_LIST_HOME_HISTORY_WAIT',
  MENU_LIST_HOME_MERCHANT: 'MENU_LIST_HOME_MERCHANT',
  MENU_BRAVIK_MAIN: 'MENU_BRAVIK_MAIN',
} as const;

export type PendingAction = keyof typeof NOTI_ACTIONS;

interface NotificationState extends Result {
  list_notification: NotificationMessage[];
  list_merchant_notification: MerchantNotificationEntry[];
  list_transection: NotificationMessage[];
  list_promotion_notification: NotificationMessage[];
  list_alert_notification: NotificationMessage[];
  actions: PendingAction | '';
  notiid: string | number;
  redirectType: string;
  redirectUri: string;
  /** Numbers of unread messages. */
  badge_count_alert: string | number;
  badge_count_promotion: string | number;
  badge_count_transaction: string | number;
  user_id: string;
  badge_type: string;
  /** 0 transactions, 1 promotions, 2 alerts. */
  tab_index: number;
}

const markRead = (list: NotificationMessage[], id: string | number) =>
  list.map(message => (message.id === id ? {...message, isRead: true} : message));

const markAllRead = (list: NotificationMessage[]) => list.map(message => ({...message, isRead: true}));

export const {
  initial: INITIAL_STATE,
  types: NotificationTypes,
  actions: NotificationActions,
  reducer: NotificationReducer,
} = defineSlice<NotificationState>()({
  initial: {
    ...noResult,
    list_notification: [],
    list_merchant_notification: [],
    list_transection: [],
    list_promotion_notification: [],
    list_alert_notification: [],
    actions: '',
    notiid: '',
    redirectType: '',
    redirectUri: '',
    badge_count_alert: 0,
    badge_count_promotion: 0,
    badge_count_transaction: 0,
    user_id: '',
    badge_type: '',
    tab_index: 0,
  },
  rows: {
    notificationRequest: [[], noResult],
    notificationStore: [['list_notification'], store],
    notificationTransectionStore: [['list_transection'], store],
    notificationPromotionStore: [['list_promotion_notification'], store],
    notificationAlertStore: [['list_alert_notification'], store],
    notificationMerchantRequest: [[], noResult],
    notificationMerchantTransectionStore: [['list_merchant_notification'], store],
    notificationActions: [['actions'], store],
    notificationSetAlertIsRead: [
      ['notiid', 'redirectType', 'redirectUri'],
      (state, {notiid}) => ({
        ...state,
        list_alert_notification: markRead(state.list_alert_notification, notiid),
      }),
    ],
    notificationSetPromotionIsRead: [
      ['notiid', 'redirectType', 'redirectUri'],
      (state, {notiid}) => ({
        ...state,
        list_promotion_notification: markRead(state.list_promotion_notification, notiid),
      }),
    ],
    notificationSetTransactionIsRead: [
      ['notiid', 'redirectType', 'redirectUri'],
      (state, {notiid}) => ({...state, list_transection: markRead(state.list_transection, notiid)}),
    ],
    notificationSuccess: [[], noResult, {success: true}],
    notificationError: [['error_message', 'error_code'], store],
    notificationClearActions: [[], {actions: ''}],
    notificationClearSuccess: [[], noResult, {actions: ''}],
    notificationClear: [[], reset],
    notificationReadAllNoti: [[]],
    notificationReadAllTransactionNotiSuccess: [
      [],
      state => ({...state, list_transection: markAllRead(state.list_transection)}),
    ],
    notificationReadAllPromotionNotiSuccess: [
      [],
      state => ({...state, list_promotion_notification: markAllRead(state.list_promotion_notification)}),
    ],
    notificationReadAllAlertNotiSuccess: [
      [],
      state => ({...state, list_alert_notification: markAllRead(state.list_alert_notification)}),
    ],
    // The argument tells the worker which badge to clear on the server.
    notificationClearBadgeTransaction: [['badge_type'], {badge_count_transaction: 0, badge_type: 'TRANSACTION'}],
    notificationClearBadgePromotion: [['badge_type'], {badge_count_promotion: 0, badge_type: 'PROMOTION'}],
    notificationClearBadgeAlert: [['badge_type'], {badge_count_alert: 0, badge_type: 'ALERT'}],
    notificationGetBadge: [['badge_count_transaction', 'badge_count_promotion', 'badge_count_alert'], store],
    notificationSetTabIndex: [['tab_index'], store],
  },
});

export const gettabIndexforRedux = ({noti}: RootState) => pick(noti, 'tab_index');
