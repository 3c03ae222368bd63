import {askSimulatedSensor} from './fingerprintSensor.web';
import type {SecretName, SecureStorage} from './secureStorage.types';
import {settings} from './settings';

// A browser has no store that a finger guards, so nothing secret is kept there. The sandbox build plays one for the
// length of the browser tab.
const released = new Set<SecretName>();
const key = (name: SecretName) => `simulated.${name}`;

export const secureStorage: SecureStorage = {
  hasItem: async name => settings.simulatedFingerprint && sessionStorage.getItem(key(name)) !== null,
  getItem: async name => {
    if (!(await secureStorage.hasItem(name))) return null;
    if (!released.delete(name)) await askSimulatedSensor().accepted;
    return sessionStorage.getItem(key(name));
  },
  setItem: async (name, text) => {
    if (!settings.simulatedFingerprint) throw new Error('A browser has no protected storage');
    sessionStorage.setItem(key(name), text);
  },
  removeItem: async name => {
    released.delete(name);
    if (settings.simulatedFingerprint) sessionStorage.removeItem(key(name));
  },
};

/** Lets the next `getItem` pass without a prompt. */
export const releaseSecret = (name: SecretName) => released.add(name);
