/*
 * Keeps one table of the three message groups, so that pages and workers can treat them alike
 * without branching on the name. The position in the table is the tab index: `openTab` stores it,
 * and the worker that marks all as read looks the group up by it. The worker that fetches the
 * inbox also unpacks its three lists in this order, so a reordering must be made there as well.
 */
import {LocaleKeys} from '@/i18n/localeKeys';
import {NotificationActions} from '@/state/noti';
import {ProfileActions} from '@/state/profile';

const {transaction_list, promotion_list, alert_list} = LocaleKeys.containers.home.wallet.notification.menu;

/** What messages are about: each group has its tab in the inbox, in this order. */
export const groups = [
  {
    name: 'TRANSACTION',
    title: transaction_list,
    list: 'list_transection',
    unread: 'badge_count_transaction',
    markRead: NotificationActions.notificationSetTransactionIsRead,
    markAllRead: NotificationActions.notificationReadAllTransactionNotiSuccess,
    clearUnread: NotificationActions.notificationClearBadgeTransaction,
    clearHomeBadge: () => ProfileActions.profileUpdateBadge(0),
  },
  {
    name: 'PROMOTION',
    title: promotion_list,
    list: 'list_promotion_notification',
    unread: 'badge_count_promotion',
    markRead: NotificationActions.notificationSetPromotionIsRead,
    markAllRead: NotificationActions.notificationReadAllPromotionNotiSuccess,
    clearUnread: NotificationActions.notificationClearBadgePromotion,
    clearHomeBadge: () => ProfileActions.profileUpdateBadgePromotion(0),
  },
  {
    name: 'ALERT',
    title: alert_list,
    list: 'list_alert_notification',
    unread: 'badge_count_alert',
    markRead: NotificationActions.notificationSetAlertIsRead,
    markAllRead: NotificationActions.notificationReadAllAlertNotiSuccess,
    clearUnread: NotificationActions.notificationClearBadgeAlert,
    clearHomeBadge: () => ProfileActions.profileUpdateBadgeAlert(0),
  },
] as const;

/**
 * Has to be an element of `groups` itself: `openTab` searches by identity, and a copy with equal
 * fields would give the tab index -1.
 */
type Group = (typeof groups)[number];

/** Shows the tab of a group, whose messages then count as looked at. */
export const openTab = (group: Group) => [
  group.clearUnread(group.name),
  group.clearHomeBadge(),
  NotificationActions.notificationSetTabIndex(groups.indexOf(group)),
];
