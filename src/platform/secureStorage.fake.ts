import type {SecureStorage} from './secureStorage.types';

export const secureStorageFake = {
  items: new Map<string, string>(),
  /** The finger that is asked for when a secret is read or written. */
  finger: 'accepted' as 'accepted' | 'refused',
  reset() {
    secureStorageFake.items.clear();
    secureStorageFake.finger = 'accepted';
  },
};

const askForFinger = () => {
  if (secureStorageFake.finger === 'refused') throw new Error('The finger was refused');
};

export const secureStorage: SecureStorage = {
  hasItem: async key => secureStorageFake.items.has(key),
  getItem: async key => {
    if (!secureStorageFake.items.has(key)) return null;
    askForFinger();
    return secureStorageFake.items.get(key) ?? null;
  },
  setItem: async (key, text) => {
    askForFinger();
    secureStorageFake.items.set(key, text);
  },
  removeItem: async key => {
    secureStorageFake.items.delete(key);
  },
};
