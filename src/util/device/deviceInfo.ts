/*
 * Passes on what the platform knows about the phone and the app, the unique ID as a promise. The
 * two positioning calls report through a pair of callbacks instead, one for the result and one for
 * the failure.
 */
import {application} from '@/platform/application';
import {device} from '@/platform/device';
import {geolocation, type Position} from '@/platform/geolocation';

export const DeviceInfo = {
  getUniqueID: (): Promise<string> =>
    device.uniqueId().catch(() => {
      // The platform's own error is dropped here, so callers see this one message whatever the
      // cause was.
      throw new Error('Failed to get UniqueID');
    }),
  getModel: () => device.model(),
  getOSVersion: () => `${device.systemName()} ${device.systemVersion()}`,
  getVersion: () => application.version,
  getBuildNumber: () => application.buildNumber,
  /** No SIM data is read; the server expects the word. */
  getSimInfo: () => 'undefined',
  /** Offers to switch the device's positioning on, and tells whether it is on now. */
  openLocation(onResult: (enabled: boolean) => void, onError: (error: unknown) => void) {
    const question = {
      title: 'Use Location ?',
      message: 'This app wants to change your device settings:\n\nUse GPS, Wi-Fi, and cell network for location',
      yes: 'YES',
      no: 'NO',
    };
    // An outcome other than 'enabled' counts as off. As the second argument of `then`, `onError`
    // hears of a failed question but not of an error thrown inside `onResult`.
    geolocation.openSwitch(question).then(outcome => onResult(outcome === 'enabled'), onError);
  },
  getLocation(onPosition: (position: Position) => void, onError: (error: unknown) => void) {
    // A maximumAge of 0 asks for a fresh position, not a cached one.
    geolocation
      .getCurrentPosition({enableHighAccuracy: false, timeout: 10_000, maximumAge: 0})
      .then(onPosition, onError);
  },
};
