import type {LocalNotification, LocalNotifications} from './localNotifications.types';

export const localNotificationsFake = {
  displayed: [] as LocalNotification[],
  /** Names by identifier. */
  channels: new Map<string, string>(),
};

export const localNotifications: LocalNotifications = {
  requestPermission: async () => {},
  createChannel: async ({id, name}) => {
    localNotificationsFake.channels.set(id, name);
  },
  deleteChannel: async id => {
    localNotificationsFake.channels.delete(id);
  },
  display: async notification => {
    localNotificationsFake.displayed.push(notification);
  },
};
