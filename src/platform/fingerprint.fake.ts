/*
 * Plays a scanner whose answers are set from outside through `fingerprintFake`. `authenticate`
 * leaves a scan there and stays pending until that scan is accepted or ended, which `cancel` does
 * too.
 */
import type {Fingerprint} from './fingerprint.types';

interface Scan {
  accept: () => void;
  refuseOnce: () => void;
  end: (reason: string) => void;
}

export const fingerprintFake = {
  /** Undefined makes the query fail. */
  hasHardware: true as boolean | undefined,
  hasPermission: true,
  hasEnrolled: true,
  /** The scan that waits for a finger. */
  scan: undefined as Scan | undefined,
};

export const fingerprint: Fingerprint = {
  hasHardware: async () => {
    if (fingerprintFake.hasHardware === undefined) throw new Error('The scanner does not answer');
    return fingerprintFake.hasHardware;
  },
  hasPermission: async () => fingerprintFake.hasPermission,
  hasEnrolled: async () => fingerprintFake.hasEnrolled,
  authenticate: onFailedAttempt =>
    new Promise((accept, reject) => {
      fingerprintFake.scan = {
        accept,
        // Only tells of the failed attempt: the promise stays pending, so the same scan can still
        // be accepted or ended.
        refuseOnce: () => onFailedAttempt?.(),
        end: reason => reject(new Error(reason)),
      };
    }),
  cancel: () => fingerprintFake.scan?.end('user_cancel'),
};
