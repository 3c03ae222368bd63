/*
 * Runs the real root reducer and restore over fakes of the two storages. Each call of startClient
 * makes a new store over the same fakes, so a second call stands for a restart, or for another tab
 * if the first store is still used. Saving goes on behind a dispatch, so a test waits for settled
 * before it starts the next client or looks at what is stored. The failure flags of the storage
 * fake can be turned on and off between these steps.
 */
import {createStore} from 'redux';
import {beforeEach, expect, test} from 'vitest';
import {secureStorageFake} from '@/platform/secureStorage.fake';
import {storageFake} from '@/platform/storage.fake';
import {AuthenActions} from '@/state/authen';
import {BannerActions} from '@/state/banner';
import {type RootState, rootReducer} from '@/state/root';
import {SettingsActions} from '@/state/settings';
import {restorable, restore} from './persistence';

// The fakes belong to their modules and outlive a test: without this, the user that one test
// stores would be there when the next one starts.
beforeEach(() => {
  storageFake.reset();
  secureStorageFake.reset();
});

/** Starts the client as after a fresh load, and tells how often it was told to start. */
const startClient = async () => {
  // Counts inside the wrapped reducer, where STARTUP arrives but RESTORE does not, since
  // restorable answers that one itself.
  let starts = 0;
  const store = createStore(
    restorable((state: RootState | undefined, action) => {
      if (action.type === 'STARTUP') starts += 1;
      return rootReducer(state, action);
    }),
  );
  // Ends after the start has been dispatched, so the count is final here. Saving is subscribed by
  // then too, so each later dispatch is seen by it.
  await restore(store);
  expect(starts).toBe(1);
  return store;
};

/**
 * A timer fires after the promise jobs that are waiting and those that they add, so the chain of
 * saves can run to its end first.
 */
const settled = () => new Promise(resolve => setTimeout(resolve));

test('a remembered user is back after a restart, and a void session is not', async () => {
  const first = await startClient();
  first.dispatch(AuthenActions.authenActivate('0812345678'));
  first.dispatch(SettingsActions.settingsSetLocale('EN'));
  first.dispatch(BannerActions.setBannerId(5));
  first.dispatch(BannerActions.addHideBannerList(5));
  await settled();
  // Taken before the logout is pending, and still what the second start must give: readSaved sets
  // logoutPending to false whatever was saved.
  const remembered = first.getState().authen;
  first.dispatch(AuthenActions.authenPendingLogout());
  await settled();
  const second = await startClient();
  expect(second.getState().authen).toEqual(remembered);
  expect(second.getState().banner).toEqual(first.getState().banner);
  expect(second.getState().settings.locale).toBe('EN');

  // The emptied number counts as a change of user, so this save writes authen although the stored
  // number is another one.
  second.dispatch(AuthenActions.authenClear());
  await settled();
  expect((await startClient()).getState().authen.mobileNo).toBe('');
});

test('a change of user in one tab is not undone by another', async () => {
  const first = await startClient();
  first.dispatch(AuthenActions.authenActivate('0812345678'));
  await settled();
  // The first store stays in use, so from here two clients share one storage, as two tabs do.
  const second = await startClient();
  second.dispatch(AuthenActions.authenClear());
  await settled();
  // The first client still has 0812345678 while the stored number is now empty, and it has not
  // changed the user since its last save. So its authen is held back, and the locale from the same
  // run is written all the same.
  first.dispatch(AuthenActions.authenStorePrefixes('999'));
  first.dispatch(SettingsActions.settingsSetLocale('EN'));
  await settled();
  const third = await startClient();
  expect([third.getState().authen.mobileNo, third.getState().settings.locale]).toEqual(['', 'EN']);

  // All three are dispatched before the first save reads the store. That save finds the new number
  // and the user id together, and writes them over the empty stored number because this client
  // made the change of user.
  third.dispatch(AuthenActions.authenStoreWalletId('W2'));
  third.dispatch(AuthenActions.authenActivate('0898765432'));
  third.dispatch(AuthenActions.authenStoreUserId('U2'));
  await settled();
  expect((await startClient()).getState().authen).toMatchObject({mobileNo: '0898765432', user_id: 'U2'});
});

// Each row gives the stored version, the stored text and the number expected after the start. The
// first is thrown away for its version, the second fails to parse, the third is no record and
// counts as empty, and in the fourth a list stands where the slice begins with a text, so the
// field is dropped.
test.each([
  ['another form', '0.9', '{"authen":{"mobileNo":"0812345678"}}', ''],
  ['cut text', '1.0', '{"authen":{"mobileNo":"08123', ''],
  ['a list in place of a record', '1.0', '[1, 2]', ''],
  ['a field of another type', '1.0', '{"authen":{"mobileNo":["7"]},"settings":null}', ''],
  ['the current form', '1.0', '{"authen":{"mobileNo":"0812345678"}}', '0812345678'],
])('saved state in %s starts the client', async (_, version, saved, mobileNo) => {
  // Put there before the start, so that the start has a token to keep or to forget.
  secureStorageFake.items.set('fingerprintToken', 'SECRET');
  storageFake.items.set('reducerVersion', version);
  storageFake.items.set('primary', saved);
  const {authen, settings} = (await startClient()).getState();
  expect(authen.mobileNo).toBe(mobileNo);
  // A finger logs in whoever is remembered, and nobody else.
  expect(secureStorageFake.items.size).toBe(mobileNo ? 1 : 0);
  // Holds for "settings": null as well: what is no record is read as an empty one, and the slice
  // keeps the values it begins with.
  expect(settings.currency).toBe('thb');
  // In the first row the version was 0.9. It is replaced once the old state is gone, so that the
  // next start doesn't throw away what this run saves.
  expect(storageFake.items.get('reducerVersion')).toBe('1.0');
});

test('the client runs where nothing can be read or written', async () => {
  // Reading fails for the version and for the state, which leaves nothing to restore, and the
  // failed write of the version is caught. The start must still come to its end.
  storageFake.failsToRead = true;
  storageFake.failsToWrite = true;
  const store = await startClient();
  // The store changes at once. The save behind it fails and is caught at the end of its chain, so
  // no rejection reaches the test.
  store.dispatch(AuthenActions.authenActivate('0812345678'));
  expect(store.getState().authen.mobileNo).toBe('0812345678');
});

test('a read that fails while something is saved costs nothing that was there, nor what is new', async () => {
  const first = await startClient();
  first.dispatch(AuthenActions.authenActivate('0812345678'));
  await settled();
  // A save reads before it writes. When the read fails it stops there, so the stored user is not
  // replaced, and the locale still counts as unsaved.
  storageFake.failsToRead = true;
  first.dispatch(SettingsActions.settingsSetLocale('EN'));
  await settled();
  storageFake.failsToRead = false;
  // Changes the banner alone, yet this save carries the locale too, since it compares with the
  // last state that was really written.
  first.dispatch(BannerActions.addHideBannerList(5));
  await settled();
  const {authen, banner, settings} = (await startClient()).getState();
  expect([authen.mobileNo, settings.locale]).toEqual(['0812345678', 'EN']);
  expect(banner).toEqual(first.getState().banner);
});

test('a start that can read nothing forgets neither user nor finger, and lends the finger to nobody else', async () => {
  const first = await startClient();
  first.dispatch(AuthenActions.authenActivate('0812345678'));
  await settled();
  // Placed beside the store, which doesn't know of it: this client's own state still has an empty
  // token.
  secureStorageFake.items.set('fingerprintToken', 'SECRET');
  const startBlind = async () => {
    // An unreadable version is not taken for an old one, so nothing is removed, and readSaved
    // returns before it comes to the token.
    storageFake.failsToRead = true;
    const store = await startClient();
    // Turned off again before the store is handed out, so that later saves can read what they must
    // keep.
    storageFake.failsToRead = false;
    expect(store.getState().authen).toMatchObject({mobileNo: '', fingerprintToken: ''});
    return store;
  };

  await startBlind();
  // The number and the token were both left in place. The state shows the mark 'kept' and not the
  // token itself.
  expect((await startClient()).getState().authen).toMatchObject({mobileNo: '0812345678', fingerprintToken: 'kept'});

  // The blind start shows neither number nor token, so the change from '' to 0898765432 is what
  // has the stored token forgotten. Were it judged by the token in the state alone, the new user
  // would get the former one's.
  (await startBlind()).dispatch(AuthenActions.authenActivate('0898765432'));
  await settled();
  expect((await startClient()).getState().authen).toMatchObject({mobileNo: '0898765432', fingerprintToken: ''});
});

test('the fingerprint token never stands beside the rest', async () => {
  storageFake.items.set('reducerVersion', '1.0');
  // The token stands within the state here, as earlier clients left it, and the secure storage is
  // still empty.
  storageFake.items.set('primary', '{"authen":{"mobileNo":"0812345678","fingerprintToken":"SECRET"}}');
  const store = await startClient();
  expect(store.getState().authen.fingerprintToken).toBe('kept');
  // Moved during the start, before anything was dispatched by the test. The list has one value, so
  // the mark has not been stored as a token.
  expect([...secureStorageFake.items.values()]).toEqual(['SECRET']);

  // The number stays the same here: going from the mark to an empty token is enough to have the
  // stored one forgotten.
  store.dispatch(AuthenActions.authenStoreFingerprintToken(''));
  await settled();
  expect(secureStorageFake.items.size).toBe(0);
  // The start leaves the old text as it is. It is the save after this dispatch that writes authen
  // anew, without the token field.
  expect(storageFake.items.get('primary')).not.toContain('SECRET');
});
