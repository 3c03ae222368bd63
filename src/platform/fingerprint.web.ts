/*
 * Lets a simulated sensor answer while the settings ask for one; otherwise there is no hardware,
 * and `authenticate` rejects.
 */
import type {Fingerprint} from './fingerprint.types';
import {askSimulatedSensor} from './fingerprintSensor.web';
import {releaseSecret} from './secureStorage.web';
import {settings} from './settings';

const simulated = async () => settings.simulatedFingerprint;

/**
 * Belongs to the latest scan, and does nothing before the first.
 */
let cancel = () => {};

export const fingerprint: Fingerprint = {
  hasHardware: simulated,
  hasPermission: async () => true,
  hasEnrolled: simulated,
  authenticate: async onFailedAttempt => {
    if (!settings.simulatedFingerprint) throw new Error('A browser has no fingerprint sensor');
    const sensor = askSimulatedSensor(onFailedAttempt);
    cancel = sensor.cancel;
    // A cancelled scan throws here, so the secret is released only after the right finger.
    await sensor.accepted;
    releaseSecret('fingerprintToken');
  },
  cancel: () => cancel(),
};
