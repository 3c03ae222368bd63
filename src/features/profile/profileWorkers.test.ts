import {applyMiddleware, createStore} from 'redux';
import createSagaMiddleware from 'redux-saga';
import {beforeEach, expect, test} from 'vitest';
import {CryptoUtils} from '@/api/crypto';
import type {profileApi} from '@/api/services/profile';
import {setLocale} from '@/i18n/locale';
import {AuthenActions} from '@/state/authen';
import {CryptoActions} from '@/state/crypto';
import type {Action} from '@/state/defineSlice';
import {setStore} from '@/state/globalStore';
import {ProfileActions} from '@/state/profile';
import {rootReducer} from '@/state/root';
import {awaitOutcome, type Outcome} from '@/workflow/outcomes';
import {profile, profileEditAddress} from './profileWorkers';

const server = CryptoUtils.createECDH();
const device = CryptoUtils.createECDH();
const replyKey = 'a'.repeat(64);

const documents = {
  term_app: {title: 'App', label: 'The application', urlTermApp: '/app', versionTermApp: '2', forceTermApp: true},
  term_user: {title: 'User', versionTermProfileUser: '1'},
  term_promptpay: {title: 'PromptPay'},
  term_cashcard: {title: 'Card'},
};
const account = {
  res_code: '0000',
  key: CryptoUtils.encrypt_key(replyKey, CryptoUtils.getPublicKey(device), CryptoUtils.getPrivateKey(server)),
  citizen_id: CryptoUtils.encrypt_res('1101700203450', replyKey),
  first_name: 'สมชาย',
  last_name: 'ใจดี',
  balance: '750.25',
  point: '',
  account: [{id: 1}],
  banner: [null, {bannerId: '1'}],
  isAgent: true,
  province: 'กรุงเทพมหานคร',
  term_con: documents,
};

const start = () => {
  const runner = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(runner));
  setStore(store);
  store.dispatch(CryptoActions.CryptoStorePrivateMobile(CryptoUtils.getPrivateKey(device)));
  store.dispatch(CryptoActions.CryptoStorePublicServer(CryptoUtils.getPublicKey(server)));
  store.dispatch(AuthenActions.authenStoreWalletId('999000123456789'));
  store.dispatch(ProfileActions.profileSetBalance('500.00'));

  /** Runs a worker against a server that always gives this reply, and tells how it ended and what was sent. */
  const run = async <A extends Action>(
    worker: (api: typeof profileApi, action: A) => Generator,
    action: A,
    data: object,
  ) => {
    const sent: unknown[] = [];
    const answer = (...fields: unknown[]) => {
      sent.push(...fields);
      return Promise.resolve({ok: true, status: 200, data});
    };
    const api = new Proxy({} as typeof profileApi, {get: () => answer});
    const outcome = await new Promise<Outcome>(resolve => {
      runner.run(worker, api, awaitOutcome(action, resolve));
    });
    return {kind: outcome.kind, sent};
  };
  return {store, run};
};

beforeEach(() => setLocale('EN'));

test('a refreshed profile brings the account, the address, the terms and whose device it is up to date', async () => {
  const {store, run} = start();
  expect(await run(profile, ProfileActions.profileRequest(), account)).toEqual({
    kind: 'done',
    sent: ['999000123456789'],
  });
  const state = store.getState();
  expect(state.profile).toMatchObject({
    citizen_id: '1101700203450',
    balance: '750.25',
    point: '0',
    accounts: [{id: 1}],
    banner: [{bannerId: '1'}],
    isAgent: true,
    isMerchant: false,
    address: {province: 'กรุงเทพมหานคร'},
    success: true,
  });
  expect(state.termandcondition).toMatchObject({
    titleTermApp: 'App',
    labelTermApp: 'The application',
    versionTermApp: '2',
    versionTermProfileUser: '1',
    forceTermApp: true,
    titleTermCashCard: 'Card',
  });
  expect(state.authen.fullName).toBe('สมชาย ใจดี');
});

test.each([
  ['an identity number that cannot be opened', {citizen_id: 'nonsense'}],
  ['a document missing', {term_con: {...documents, term_promptpay: undefined}}],
])('a profile with %s changes nothing', async (_, fault) => {
  const {store, run} = start();
  const before = store.getState();
  expect((await run(profile, ProfileActions.profileRequest(), {...account, ...fault})).kind).toBe('failed');
  const {profile: after, termandcondition, progress} = store.getState();
  const error_message = 'System is not ready for this service. Please try again';
  expect(after).toEqual({...before.profile, error_message, error_code: undefined});
  expect(termandcondition).toEqual(before.termandcondition);
  expect(progress.fetching).toBe(false);
});

test('the postal code travels under another name than it is held', async () => {
  const {store, run} = start();
  const address = {addressDetail: '1', street: 'S', subdistrict: 'T', district: 'D', alley: 'A', province: 'P'};
  const action = ProfileActions.profileEditAddressRequest({...address, postal_code: '10110'});
  const {sent} = await run(profileEditAddress, action, {res_code: '0000', ...address, postalCode: '10120'});
  expect(sent).toEqual(['1', 'S', 'T', 'D', 'A', 'P', '10110']);
  expect(store.getState().profile.address).toEqual({...address, postal_code: '10120'});
});
