/*
 * Fills in a notification, puts it first in the user's list and counts it in the badge of its
 * group.
 */
import {serverTime} from './clock';
import type {Notification, User} from './records';

/** Puts a notification on top of a user's inbox. */
export const notify = (
  user: User,
  notification: Pick<Notification, 'title' | 'message' | 'thai'> & Partial<Notification>,
) => {
  // The defaults come before the spread, so a caller can replace each of them, the time and the
  // group included.
  const full: Notification = {
    id: String(user.notifications.length + 1),
    notificationType: '',
    notificationGroup: 'TRANSACTION',
    timeStamp: serverTime(),
    notificationIcon: '-',
    redirectType: '',
    redirectUri: '',
    isRead: false,
    ...notification,
  };
  user.notifications.unshift(full);
  user.badges[full.notificationGroup] += 1;
};
