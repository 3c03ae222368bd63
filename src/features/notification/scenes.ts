/*
 * Loads each page of the inbox by dynamic import, when its function is called.
 */
import type {Screens} from '@/navigation/sceneTable';

export const screens = {
  notificationMain: async () => (await import('./NotificationMain')).NotificationMain,
  merchantNotification: async () => (await import('./MerchantNotification')).MerchantNotification,
} satisfies Screens;
