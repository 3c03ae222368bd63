import {beforeEach, expect, test} from 'vitest';
import {secretKeeper} from './secretKeeper';
import {storage} from './storage';
import {storageFake} from './storage.fake';

let prompts = 0;
let failsToRemove = false;
const keychain = new Map<string, string | null>();

const keeper = () =>
  secretKeeper(
    {
      read: async name => {
        prompts += 1;
        return keychain.get(name) ?? null;
      },
      write: async (name, text) => {
        keychain.set(name, text);
      },
      remove: async name => {
        if (failsToRemove) throw new Error('The keychain does not answer');
        keychain.delete(name);
      },
    },
    storage,
  );

beforeEach(() => {
  storageFake.reset();
  keychain.clear();
  prompts = 0;
  failsToRemove = false;
});

test('a kept secret is known without a prompt, and never touches the plain storage', async () => {
  await keeper().secureStorage.setItem('fingerprintToken', 'secret');
  expect(await keeper().secureStorage.hasItem('fingerprintToken')).toBe(true);
  expect(prompts).toBe(0);
  expect(storageFake.written.join()).not.toContain('secret');
});

test('an accepted finger releases the secret for one read', async () => {
  const {secureStorage, releaseSecret} = keeper();
  await secureStorage.setItem('fingerprintToken', 'secret');
  expect(await releaseSecret('fingerprintToken')).toBe(true);
  expect(await secureStorage.getItem('fingerprintToken')).toBe('secret');
  expect(prompts).toBe(1);
  await secureStorage.getItem('fingerprintToken');
  expect(prompts).toBe(2);
});

test('what a former installation left in the keychain is deleted, not used', async () => {
  keychain.set('fingerprintToken', 'of the former owner');
  expect(await keeper().secureStorage.getItem('fingerprintToken')).toBeNull();
  expect(keychain.size).toBe(0);
});

test('a secret that could not be deleted is not there for the next user', async () => {
  await keeper().secureStorage.setItem('fingerprintToken', 'of the former user');
  failsToRemove = true;
  await expect(keeper().secureStorage.removeItem('fingerprintToken')).rejects.toThrow();
  failsToRemove = false;
  expect(await keeper().secureStorage.getItem('fingerprintToken')).toBeNull();
  expect(keychain.size).toBe(0);
});

test('a secret that a new finger has voided is gone', async () => {
  const {secureStorage, releaseSecret} = keeper();
  await secureStorage.setItem('fingerprintToken', 'secret');
  keychain.set('fingerprintToken', null);
  expect(await releaseSecret('fingerprintToken')).toBe(false);
  expect(await secureStorage.hasItem('fingerprintToken')).toBe(false);
});
