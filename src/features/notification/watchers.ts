/*
 * Pairs each notification action with the worker that answers it, and hands that worker the
 * notification service. The three read marks share one worker, which needs only the message id.
 * The three badge clearings share another, which picks the server call by the `badge_type` of the
 * action.
 */
import {notificationApi as api} from '@/api/services/notification';
import {NotificationTypes as types} from '@/state/noti';
import {type Watcher, watch} from '@/workflow/watch';
import {
  getListNotification,
  getListNotificationMerchantTransaction,
  updateAllNotificationIsRead,
  updateBadge,
  updateNotificationIsRead,
} from './workers';

export const watchers: readonly Watcher[] = [
  watch(types.NOTIFICATION_REQUEST, getListNotification, api),
  watch(types.NOTIFICATION_MERCHANT_REQUEST, getListNotificationMerchantTransaction, api),
  watch(types.NOTIFICATION_SET_TRANSACTION_IS_READ, updateNotificationIsRead, api),
  watch(types.NOTIFICATION_SET_PROMOTION_IS_READ, updateNotificationIsRead, api),
  watch(types.NOTIFICATION_SET_ALERT_IS_READ, updateNotificationIsRead, api),
  watch(types.NOTIFICATION_READ_ALL_NOTI, updateAllNotificationIsRead, api),
  watch(types.NOTIFICATION_CLEAR_BADGE_TRANSACTION, updateBadge, api),
  watch(types.NOTIFICATION_CLEAR_BADGE_PROMOTION, updateBadge, api),
  watch(types.NOTIFICATION_CLEAR_BADGE_ALERT, updateBadge, api),
];
