/*
 * Connects the client to push messages through Expo's notifications. Arriving pushes are kept from
 * the system's display and handed to subscribers, while notifications of other origin are shown by
 * the system and not handed on. A pressed notification is fetched with takePressed, or heard of
 * through onPress.
 */
import * as Notifications from 'expo-notifications';
import type {Push, PushData} from './push.types';

export type {PushMessage} from './push.types';

/**
 * A notification shown at once by the client has no trigger, and a scheduled one has a trigger of
 * another type.
 */
const isPush = ({request}: Notifications.Notification) =>
  request.trigger !== null && 'type' in request.trigger && request.trigger.type === 'push';

/** The systems keep the data in places of their own. */
const dataOf = ({request: {content, trigger}}: Notifications.Notification): PushData => {
  const {payload, remoteMessage} = (trigger ?? {}) as Partial<Notifications.PushNotificationTrigger>;
  // Later places win: a key in both payload and content.data takes its value from content.data.
  // Absent places add nothing.
  return {...payload, ...remoteMessage?.data, ...content.data};
};

// The client shows arriving messages itself, as notifications of its own: those alone are left to the system.
Notifications.setNotificationHandler({
  handleNotification: async notification => {
    const shown = !isPush(notification);
    return {shouldShowBanner: shown, shouldShowList: shown, shouldPlaySound: shown, shouldSetBadge: false};
  },
});

export const push: Push = {
  hasPermission: async () => (await Notifications.getPermissionsAsync()).granted,
  requestPermission: async () => {
    await Notifications.requestPermissionsAsync();
  },
  getToken: async () => String((await Notifications.getDevicePushTokenAsync()).data),
  subscribe: listener => {
    const subscription = Notifications.addNotificationReceivedListener(notification => {
      if (!isPush(notification)) return;
      // A title or a body is enough, and the missing one becomes empty. With neither, the listener
      // still hears of the message, but gets an empty record without the data.
      const {title, body} = notification.request.content;
      listener(title || body ? {notification: {title: title ?? '', body: body ?? ''}, data: dataOf(notification)} : {});
    });
    return () => subscription.remove();
  },
  takePressed: () => {
    const response = Notifications.getLastNotificationResponse();
    // Clearing makes a press count once: a second call gives undefined until another notification
    // is pressed.
    Notifications.clearLastNotificationResponse();
    return response ? dataOf(response.notification) : undefined;
  },
  onPress: listener => {
    const subscription = Notifications.addNotificationResponseReceivedListener(listener);
    return () => subscription.remove();
  },
};
