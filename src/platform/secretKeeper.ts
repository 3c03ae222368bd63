import type {SecretName, SecureStorage} from './secureStorage.types';
import type {Storage} from './storage.types';

/** The system's protected store. Reading asks for the finger; null when there is nothing or a new finger has voided it. */
interface ProtectedStore {
  read(name: SecretName): Promise<string | null>;
  write(name: SecretName, text: string): Promise<void>;
  remove(name: SecretName): Promise<void>;
}

/**
 * Keeps secrets in a protected store that can't be asked whether it holds something without showing a prompt. So the
 * plain storage keeps a mark beside each. The mark goes when the client is uninstalled; an iPhone's keychain stays, and
 * what it still holds then belongs to nobody.
 */
export function secretKeeper(store: ProtectedStore, marks: Storage) {
  const mark = (name: SecretName) => `protected.${name}`;
  const released = new Map<SecretName, string>();

  const read = async (name: SecretName) => {
    if (!(await secureStorage.hasItem(name))) return null;
    const text = await store.read(name);
    if (text === null) await secureStorage.removeItem(name);
    return text;
  };

  const secureStorage: SecureStorage = {
    hasItem: async name => {
      if (await marks.getItem(mark(name))) return true;
      await store.remove(name);
      return false;
    },
    getItem: async name => {
      const text = released.get(name);
      released.delete(name);
      return text ?? read(name);
    },
    setItem: async (name, text) => {
      // Overwriting would ask for the finger, and fail for good when the old secret is void.
      await secureStorage.removeItem(name);
      await store.write(name, text);
      await marks.setItem(mark(name), '1');
    },
    removeItem: async name => {
      released.delete(name);
      // Without its mark the secret is out of reach, also where the system fails to delete it.
      try {
        await marks.removeItem(mark(name));
      } finally {
        await store.remove(name);
      }
    },
  };

  /** Asks for the finger by reading the secret, and holds it for the next `getItem`. False when there is none. */
  const releaseSecret = async (name: SecretName) => {
    released.delete(name);
    const text = await read(name);
    if (text === null) return false;
    released.set(name, text);
    return true;
  };

  return {secureStorage, releaseSecret};
}
