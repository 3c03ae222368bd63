import {fingerprint} from '@/platform/fingerprint';
import {system} from '@/platform/system';

async function unavailableBecause(): Promise<string | undefined> {
  const hasHardware = await fingerprint.hasHardware();
  const hasPermission = await fingerprint.hasPermission();
  const hasEnrolled = await fingerprint.hasEnrolled();
  if (!hasEnrolled) return 'No fingerprints registered.';
  if (!hasHardware) return "This device doesn't support fingerprint scanning.";
  return hasPermission ? undefined : 'App has no permission.';
}

export const Fingerprint = {
  isFingerprintAvailable(onAvailable: (available: true) => void, onUnavailable?: (reason: unknown) => void) {
    unavailableBecause().then(
      reason => (reason === undefined ? onAvailable(true) : onUnavailable?.(reason)),
      onUnavailable,
    );
  },
  /**
   * Waits for the owner's finger. On Android `onFailure` is called for each failed attempt too, while the scan goes on.
   * The function that it gives ends the waiting; no callback is called after that.
   */
  waitForTapFingerprint(onSuccess: () => void, onFailure: (error?: unknown) => void): () => void {
    let waiting = true;
    const whileWaiting =
      <Arguments extends unknown[]>(callback: (...values: Arguments) => void) =>
      (...values: Arguments) => {
        if (waiting) callback(...values);
      };
    const onFailedAttempt = system.os === 'ios' ? undefined : whileWaiting(() => onFailure());
    fingerprint.authenticate(onFailedAttempt).then(whileWaiting(onSuccess), whileWaiting(onFailure));
    return () => {
      waiting = false;
      fingerprint.cancel();
    };
  },
};
