/*
 * Takes every request and shows nothing; each call resolves without an effect.
 */
import type {LocalNotifications} from './localNotifications.types';

export const localNotifications: LocalNotifications = {
  requestPermission: async () => {},
  createChannel: async () => {},
  deleteChannel: async () => {},
  display: async () => {},
};
