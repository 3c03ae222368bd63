// What reaches this device from outside: its token for push messages, and the news. The inbox is the slice `noti`.

import {defineSlice, reset, store} from './defineSlice';
import type {RootState} from './root';

interface NotificationTokenState {
  /** Under which push messages reach this device. */
  notificationToken: string;
  urlNews: string;
}

export const {
  initial: INITIAL_STATE,
  types: NotificationTokenTypes,
  actions: NotificationTokenActions,
  reducer: NotificationTokenReducer,
} = defineSlice<NotificationTokenState>()({
  initial: {notificationToken: '', urlNews: ''},
  rows: {
    notificationTokenStore: [['notificationToken'], store],
    notificationTokenClear: [[], reset],
    newStore: [['urlNews'], store],
  },
});

export const getNotificationToken = (state: RootState) => state.notification.notificationToken;
