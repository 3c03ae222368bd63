/*
 * Checks and requests permissions through Expo's modules, with one pair of functions for each
 * permission that the client knows how to ask for. The table of askers is built once on loading,
 * by platform and version, and permissionStatus brings the differing answers to one set of words.
 * A permission without an asker is unavailable, and no system call is made for it.
 */
import {Camera} from 'expo-camera';
import * as Location from 'expo-location';
import * as MediaLibrary from 'expo-media-library';
import * as Notifications from 'expo-notifications';
import {Linking, Platform} from 'react-native';
import {alert} from './alert';
import {permissionStatus} from './permissionStatus';
import type {Permission, Permissions} from './permissions.types';

export type {Permission} from './permissions.types';

interface Asker {
  get: () => Promise<{status: string; canAskAgain: boolean}>;
  request: () => Promise<{status: string; canAskAgain: boolean}>;
}

const camera: Asker = {get: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync};
const storage: Asker = {
  // True asks for leave to write alone, not to read the user's pictures; both calls must pass the
  // same, or they would speak of different permissions.
  get: () => MediaLibrary.getPermissionsAsync(true),
  request: () => MediaLibrary.requestPermissionsAsync(true),
};

// What is missing here is never declared to the system, which would refuse it without asking.
const askers: Partial<Record<Permission, Asker>> = {
  'android.permission.CAMERA': camera,
  'ios.permission.CAMERA': camera,
  'android.permission.ACCESS_FINE_LOCATION': {
    get: Location.getForegroundPermissionsAsync,
    request: Location.requestForegroundPermissionsAsync,
  },
  // From Android 13 on, pictures are saved without any permission, and this one is gone.
  ...(Platform.OS === 'android' && Platform.Version < 33 && {'android.permission.WRITE_EXTERNAL_STORAGE': storage}),
  notification: {get: Notifications.getPermissionsAsync, request: Notifications.requestPermissionsAsync},
};

export const permissions: Permissions = {
  check: async permission => {
    const asker = askers[permission];
    return asker ? permissionStatus(await asker.get()) : 'unavailable';
  },
  request: async (permission, reason) => {
    const asker = askers[permission];
    if (!asker) return 'unavailable';
    // The reason is shown for "denied" alone: before the first question the status is
    // "unavailable", and after "blocked" the system would not ask again.
    if (reason && permissionStatus(await asker.get()) === 'denied') {
      // Holds the system's question back until OK is pressed, so that the two don't cover each
      // other.
      await new Promise<void>(resolve =>
        alert.show(reason.title, reason.message, [{text: 'OK', onPress: () => resolve()}]),
      );
    }
    return permissionStatus(await asker.request());
  },
  hasSettings: true,
  openSettings: () => Linking.openSettings(),
};
