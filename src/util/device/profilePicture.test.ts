/*
 * Checks that pictures are kept per wallet and that the default picture steps in wherever none can
 * be read.
 */
import {beforeEach, expect, test} from 'vitest';
import {storageFake} from '@/platform/storage.fake';
import {DefaultProfileImage} from './defaultProfileImage';
import {profile} from './profilePicture';

beforeEach(() => storageFake.reset());

test('each wallet has its own picture, read back at once', async () => {
  // Not awaited on purpose: an async function runs up to its first await at once, so the write has
  // been handed to the storage before the read begins.
  void profile._setImageProfile('1', 'data:image/png;base64,AAAA');
  expect(await profile._getImageProfile('1')).toBe('data:image/png;base64,AAAA');
  expect(await profile._getImageProfile('2')).toBe(DefaultProfileImage);
});

test('an empty picture, an unknown wallet and a storage that fails give the default picture', async () => {
  await profile._setImageProfile('1', 'data:image/png;base64,AAAA');
  await profile._setImageProfile('1', '');
  expect(await profile._getImageProfile('1')).toBe(DefaultProfileImage);
  await profile._setImageProfile('', 'data:image/png;base64,AAAA');
  // The one item is wallet 1's empty text. The call with an empty wallet id wrote nothing.
  expect(storageFake.items.size).toBe(1);
  storageFake.failsToRead = true;
  storageFake.failsToWrite = true;
  await profile._setImageProfile('1', 'data:image/png;base64,AAAA');
  expect(await profile._getImageProfile('1')).toBe(DefaultProfileImage);
});
