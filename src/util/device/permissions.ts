/*
 * Gives the app's names for permissions and for the answers to them, beside the platform's own
 * permission object.
 */
import {permissions} from '@/platform/permissions';
import {system} from '@/platform/system';

export const Permissions = permissions;

/**
 * `camera` picks its string by platform once, when the module loads. `photo` and `storage` are the
 * same string, so the value alone can't tell them apart.
 */
export const PermissionTypes = {
  location: 'android.permission.ACCESS_FINE_LOCATION',
  camera: system.select({android: 'android.permission.CAMERA', ios: 'ios.permission.CAMERA'} as const),
  microphone: 'android.permission.RECORD_AUDIO',
  photo: 'android.permission.WRITE_EXTERNAL_STORAGE',
  event: 'android.permission.READ_CALENDAR',
  bluetooth: 'android.permission.BLUETOOTH_CONNECT',
  readimage: 'android.permission.READ_MEDIA_IMAGES',
  notification: 'notification',
  storage: 'android.permission.WRITE_EXTERNAL_STORAGE',
} as const;

export const PermissionResponses = {
  authorized: 'granted',
  denied: 'denied',
  restricted: 'limited',
  undetermined: 'unavailable',
  blocked: 'blocked',
} as const;
