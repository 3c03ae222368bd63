import type {Storage} from './storage.types';

export const storageFake = {
  items: new Map<string, string>(),
  /** Every text that was ever written, also when it was replaced since. */
  written: [] as string[],
  failsToRead: false,
  failsToWrite: false,
  reset() {
    storageFake.items.clear();
    storageFake.written = [];
    storageFake.failsToRead = false;
    storageFake.failsToWrite = false;
  },
};

const writable = () => {
  if (storageFake.failsToWrite) throw new Error('The storage is full');
};

export const storage: Storage = {
  getItem: async key => {
    if (storageFake.failsToRead) throw new Error('The storage cannot be read');
    return storageFake.items.get(key) ?? null;
  },
  setItem: async (key, text) => {
    writable();
    storageFake.items.set(key, text);
    storageFake.written.push(text);
  },
  removeItem: async key => {
    writable();
    storageFake.items.delete(key);
  },
};
