import {geolocation} from '@/platform/geolocation';
import {type Permission, permissions} from '@/platform/permissions';
import {system} from '@/platform/system';

/** Called without an argument when the user refuses, with the failure when the question could not be asked. */
type OnDenied = (error?: unknown) => void;

/** Undefined when the system's version can't be read. */
const apiLevel = () => {
  const [digits] = /^\d+/.exec(String(system.version)) ?? [];
  return digits === undefined ? undefined : Number(digits);
};

/** Android's questions for a permission, each with the reason that is shown along. */
export const PermissionsAndroid = {
  request(permission: Permission, title: string, message: string, onGranted: () => void, onDenied: OnDenied) {
    permissions
      .request(permission, {title, message})
      .then(status => (status === 'granted' ? onGranted() : onDenied()), onDenied);
  },
  requestCamera(message = 'take photo', onGranted: () => void, onDenied: OnDenied) {
    if (!PermissionsAndroid.isRequirePermission()) return onGranted();
    PermissionsAndroid.request('android.permission.CAMERA', 'Request Camera', message, onGranted, onDenied);
  },
  requestLocation(message = 'access location', onGranted: () => void, onDenied: OnDenied) {
    const title = 'Request Location';
    if (PermissionsAndroid.isRequirePermission()) {
      PermissionsAndroid.request('android.permission.ACCESS_FINE_LOCATION', title, message, onGranted, onDenied);
      return;
    }
    geolocation
      .openSwitch({title, message, yes: 'Yes', no: 'No'})
      .then(outcome => (outcome === 'enabled' ? onGranted() : onDenied()), onDenied);
  },
  requestStorage(message = 'access storge ', onGranted: () => void, onDenied: OnDenied) {
    if (!PermissionsAndroid.isRequirePermission()) return onGranted();
    const permission = 'android.permission.WRITE_EXTERNAL_STORAGE';
    PermissionsAndroid.request(permission, 'Request Storage', message, onGranted, onDenied);
  },
  requestAccessGallery(message = 'access gellery ', onGranted: () => void, onDenied: OnDenied) {
    if (!PermissionsAndroid.isAndroidGreaterOrEqual33()) return onGranted();
    const permission = 'android.permission.READ_MEDIA_IMAGES';
    PermissionsAndroid.request(permission, 'Request Gellery', message, onGranted, onDenied);
  },
  /** Before Android 6 (level 23) an app had its permissions from the day it was installed. */
  isRequirePermission: () => (apiLevel() ?? 23) >= 23,
  /** From Android 13 (level 33) on, pictures are saved and picked without a permission. */
  isAndroidGreaterOrEqual33: () => (apiLevel() ?? 0) >= 33,
};
