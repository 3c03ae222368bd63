import type {LocalNotifications} from './localNotifications.types';

// They repeat push messages, which never reach a page.
export const localNotifications: LocalNotifications = {
  requestPermission: async () => {},
  createChannel: async () => {},
  deleteChannel: async () => {},
  display: async () => {},
};
