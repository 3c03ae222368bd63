import type {MerchantNotificationEntry, NotificationMessage} from '@/state/noti';
import {post} from '../client';
import {Paths} from '../paths';
import type {Value} from './fields';

type Inbox = {
  list_notification: NotificationMessage[];
  badge_count_transaction: string | number;
  badge_count_promotion: string | number;
  badge_count_alert: string | number;
};

export const notificationApi = {
  notification: () => post<Inbox>(Paths.notification.list),

  notificationMerchant: () =>
    post<{list_merchant_notification: MerchantNotificationEntry[]}>(Paths.notification.transactionMerchant),

  notificationupdateIsRead: (notiid: Value) => post(Paths.notification.updateNotificationIsRead, {notiid}),

  notificationupdateAllIsRead: (tab_index: Value) => post(Paths.notification.updateNotificationAllIsRead, {tab_index}),

  clearbadgetransaction: () => post(Paths.notification.clearbadgetransaction),

  clearbadgepromotion: () => post(Paths.notification.clearbadgepromotion),

  clearbadgealert: () => post(Paths.notification.clearbadgealert),
};
