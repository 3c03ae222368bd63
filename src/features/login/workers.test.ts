/*
 * Runs the login workers against a bench with a store and prepared replies, then checks what was
 * sent, how the run ended and what the state holds. The bench is made anew in each test, while the
 * fake secure storage is shared and has to be reset in between. Together the tests follow a
 * session from PIN or finger, through a refusal for another device, to the keeping and loss of the
 * fingerprint token.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {post} from '@/api/client';
import {secureStorageFake} from '@/platform/secureStorage.fake';
import {AuthenActions} from '@/state/authen';
import {LoginActions} from '@/state/login';
import {sealed, workerBench} from '@/workflow/runWorker.fake';
import {fingerprintAuthen, fingerprintLogin, login, loginResendOTP} from './workers';

/**
 * `sealed` also supplies the `key` that belongs to the two fields, so a test that builds its own
 * reply must take `wallet_id` and `key` together.
 */
const session = {
  res_code: '0000',
  user_id: 'U1',
  ...sealed({wallet_id: '999000123456789', citizen_id: '1101700203450'}),
};

// One test sets `finger` to refused and later keeps a token; without the reset, both could reach
// the tests after it.
beforeEach(() => secureStorageFake.reset());

// The empty number in the request makes `login` fall back to the one in the state, which is why
// `sent[0]` is 0812345678.
test('a remembered number logs in, also when the reply brings no more than it must', async () => {
  const {store, run} = workerBench();
  store.dispatch(AuthenActions.authenActivate('0812345678'));
  const {outcome, sent} = await run(login, LoginActions.loginRequest('', '112233'), session);
  expect(outcome.kind).toBe('done');
  expect(sent[0]).toBe('0812345678');
  expect(store.getState()).toMatchObject({
    authen: {mobileNo: '0812345678', isActivated: true, user_id: 'U1', wallet_id: '999000123456789'},
    profile: {citizen_id: '1101700203450', point: '0', isMerchant: false},
    banner: {bannerId: '', bannerList: []},
  });
  // The PIN goes into the request through `seal` only, so no part of the state may contain it.
  expect(JSON.stringify(store.getState())).not.toContain('112233');
});

// The '-' is not a sealed value, yet the login must still end as done. The reply has no `phone_no`
// either, so the number from the state is stored again.
test('a finger logs in whoever has no identity number, and the remembered number stays', async () => {
  const {store, run} = workerBench();
  store.dispatch(AuthenActions.authenActivate('0812345678'));
  const {wallet_id, key} = session;
  const reply = {res_code: '0000', wallet_id, key, citizen_id: '-'};
  expect((await run(fingerprintLogin, LoginActions.loginFingerprintLoginRequest(), reply)).outcome.kind).toBe('done');
  expect(store.getState().authen).toMatchObject({mobileNo: '0812345678', wallet_id: '999000123456789'});
});

// `fetch` is replaced only after the login, so the recorded call is the one to /next. The header
// must be present but empty: `get` would give null if it were absent.
test('after a login by finger the token alone speaks for the session', async () => {
  const {run} = workerBench();
  await run(fingerprintLogin, LoginActions.loginFingerprintLoginRequest(), session);
  const fetch = vi.fn(async (_: string, _request: RequestInit) => new Response('{}'));
  vi.stubGlobal('fetch', fetch);
  await post('/next');
  vi.unstubAllGlobals();
  expect(new Headers(fetch.mock.lastCall?.[1].headers).get('authorization')).toBe('');
});

test('an account on another device leaves no session, only what its verification needs', async () => {
  const {store, run} = workerBench();
  const {authen} = store.getState();
  const refusal = {res_code: '0406', res_desc: 'Other device', user_id: 'U1', verify_token: 'V1', reference: 'R1'};
  const {outcome} = await run(login, LoginActions.loginRequest('0812345678', '112233'), refusal);
  expect(outcome).toEqual({kind: 'failed', message: 'Other device', code: '0406'});
  expect(store.getState().authen).toEqual(authen);

  // 'U1' is the `user_id` of the refusal: storeDeviceToken stored it as `phone_no`, which the
  // resend sends first.
  const {sent} = await run(loginResendOTP, LoginActions.loginOtpRequest(), {res_code: '0000', reference: 'R2'});
  expect(sent).toEqual(['U1', 'V1', 'R1']);
  expect(store.getState().device.reference).toBe('R2');
});

test('fingerprint login is on only once the device keeps its token', async () => {
  const {store, run} = workerBench();
  const reply = {res_code: '0000', token_fingerprint: 'SECRET'};
  secureStorageFake.finger = 'refused';
  const refused = await run(fingerprintAuthen, LoginActions.loginFingerprintAuthenRequest(), reply);
  expect([refused.outcome.kind, store.getState().authen.fingerprintToken]).toEqual(['failed', '']);

  // Now the state holds only the marker 'kept'. The real token, 'SECRET', comes from the device
  // storage when the next login sends it.
  secureStorageFake.finger = 'accepted';
  await run(fingerprintAuthen, LoginActions.loginFingerprintAuthenRequest(), reply);
  expect(store.getState().authen.fingerprintToken).toBe('kept');
  const {sent} = await run(fingerprintLogin, LoginActions.loginFingerprintLoginRequest(), session);
  expect(sent).toEqual(['SECRET']);
});

// The marker is put into the state alone, without a token in the storage. In fingerprintLogin it
// is releasedToken that clears it, once the storage says that no token exists.
test('a token that the device has given up ends fingerprint login', async () => {
  const {store, run} = workerBench();
  store.dispatch(AuthenActions.authenStoreFingerprintToken('kept'));
  await run(fingerprintLogin, LoginActions.loginFingerprintLoginRequest(), {res_code: '0302', res_desc: 'Expired'});
  expect(store.getState().authen.fingerprintToken).toBe('');
});
