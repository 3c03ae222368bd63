import {applicationName} from 'expo-application';
import * as SecureStore from 'expo-secure-store';
import type {SecretName, SecureStorage} from './secureStorage.types';
import {storage} from './storage';

const options: SecureStore.SecureStoreOptions = {
  requireAuthentication: true,
  authenticationPrompt: applicationName ?? 'Velune',
  keychainAccessible: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
};

// The protected store can't be asked whether it holds something without showing a prompt, so the plain storage keeps a
// mark. The mark goes when the client is uninstalled; an iPhone's keychain stays, and what it still holds is not ours.
const mark = (name: SecretName) => `protected.${name}`;

const released = new Map<SecretName, string>();

export const secureStorage: SecureStorage = {
  hasItem: async name => {
    if (await storage.getItem(mark(name))) return true;
    await SecureStore.deleteItemAsync(name, options);
    return false;
  },
  getItem: async name => {
    const text = released.get(name);
    if (text === undefined) return readSecret(name);
    released.delete(name);
    return text;
  },
  setItem: async (name, text) => {
    // Overwriting would ask for the finger, and fail for good when the old secret is void.
    await secureStorage.removeItem(name);
    await SecureStore.setItemAsync(name, text, options);
    await storage.setItem(mark(name), '1');
  },
  removeItem: async name => {
    released.delete(name);
    await SecureStore.deleteItemAsync(name, options);
    await storage.removeItem(mark(name));
  },
};

async function readSecret(name: SecretName) {
  if (!(await secureStorage.hasItem(name))) return null;
  const text = await SecureStore.getItemAsync(name, options);
  if (text === null) await secureStorage.removeItem(name);
  return text;
}

/** Asks for the finger by reading the secret, and holds it for the next `getItem`. False when there is none. */
export async function releaseSecret(name: SecretName): Promise<boolean> {
  released.delete(name);
  const text = await readSecret(name);
  if (text === null) return false;
  released.set(name, text);
  return true;
}
