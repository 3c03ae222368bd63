/*
 * Shows notifications through Expo. On Android `display` names a channel, which `createChannel`
 * must have set up before.
 */
import * as Notifications from 'expo-notifications';
import {Platform} from 'react-native';
import type {LocalNotifications} from './localNotifications.types';

export const localNotifications: LocalNotifications = {
  requestPermission: async () => {
    // The user's answer is dropped, so a refusal resolves too.
    await Notifications.requestPermissionsAsync();
  },
  createChannel: async ({id, name}) => {
    await Notifications.setNotificationChannelAsync(id, {name, importance: Notifications.AndroidImportance.HIGH});
  },
  deleteChannel: id => Notifications.deleteNotificationChannelAsync(id),
  display: async ({title, body, tag, data, android}) => {
    // Neither form of the trigger holds a time, so the notification appears at once; on Android it
    // also carries the channel.
    await Notifications.scheduleNotificationAsync({
      identifier: tag,
      content: {
        title,
        body,
        data,
        color: android.color,
        autoDismiss: true,
        priority: Notifications.AndroidNotificationPriority.HIGH,
      },
      trigger: Platform.OS === 'android' ? {channelId: android.channelId} : null,
    });
  },
};
