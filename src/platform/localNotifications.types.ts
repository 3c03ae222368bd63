import type {PushData} from './push.types';

interface LocalNotification {
  title: string;
  body: string;
  /** A notification replaces the one with the same tag. */
  tag: string;
  /** Comes back when the user presses it. */
  data?: PushData;
  android: {channelId: string; color: string};
}

/** Notifications that the client shows by itself. */
export interface LocalNotifications {
  requestPermission(): Promise<void>;
  /** Android sorts notifications into channels, which the user can silence one by one. */
  createChannel(channel: {id: string; name: string}): Promise<void>;
  deleteChannel(id: string): Promise<void>;
  display(notification: LocalNotification): Promise<void>;
}
