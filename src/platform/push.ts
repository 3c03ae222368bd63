import * as Notifications from 'expo-notifications';
import type {Push} from './push.types';

export type {PushMessage} from './push.types';

const isPush = ({request}: Notifications.Notification) =>
  request.trigger !== null && 'type' in request.trigger && request.trigger.type === 'push';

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
      const {title, body} = notification.request.content;
      listener(title || body ? {notification: {title: title ?? '', body: body ?? ''}} : {});
    });
    return () => subscription.remove();
  },
};
