import {applyMiddleware, createStore} from 'redux';
import createSagaMiddleware from 'redux-saga';
import {takeLatest} from 'redux-saga/effects';
import {beforeEach, expect, test} from 'vitest';
import type {ApiResponse} from '@/api/client';
import {CryptoUtils} from '@/api/crypto';
import {isAnotherDevice} from '@/api/responseCodes';
import {setLocale} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {alertFake} from '@/platform/alert.fake';
import {AuthenActions} from '@/state/authen';
import {CryptoActions} from '@/state/crypto';
import type {Action} from '@/state/defineSlice';
import {setStore} from '@/state/globalStore';
import {LoginActions} from '@/state/login';
import {rootReducer} from '@/state/root';
import {awaitOutcome, type Outcome} from './outcomes';
import {type Operation, worker} from './worker';

type Fields = {wallet_id: string; name: string};

const SERVER_ERROR = 'System is not ready for this service. Please try again';

/** Dispatches a request whose worker runs `operation`, and gives its outcome and what it left in the store. */
const start = (operation: Partial<Operation<Fields>> & Pick<Operation<Fields>, 'send'>) => {
  const runner = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(runner));
  setStore(store);
  runner.run(function* () {
    yield takeLatest('LOGIN_REQUEST', function* (action: Action) {
      yield* worker<Fields>(action, {
        success: LoginActions.loginSuccess,
        error: LoginActions.loginError,
        ...operation,
      } as Operation<Fields>);
    });
  });
  const request = () =>
    new Promise<Outcome>(resolve => store.dispatch(awaitOutcome(LoginActions.loginRequest('', ''), resolve)));
  return {store, request};
};

const reply = (data: object): Promise<ApiResponse<Fields>> => Promise.resolve({ok: true, status: 200, data});
const problem = (code: string): Promise<ApiResponse<Fields>> => Promise.resolve({ok: false, problem: code, data: {}});

beforeEach(() => {
  setLocale('EN');
  alertFake.reset();
});

test('a success is stored before its outcome is told', async () => {
  const {store, request} = start({
    send: () => reply({res_code: '000', name: 'Somchai'}),
    store: ({name}) => [AuthenActions.authenStoreUserId(name)],
  });
  expect(await request()).toEqual({kind: 'done'});
  const {authen, login, progress} = store.getState();
  expect([authen.user_id, login.success, progress.fetching]).toEqual(['Somchai', true, false]);
});

test.each([
  ['a refusal', () => reply({res_code: '1042', res_desc: 'Wrong PIN'}), 'Wrong PIN', '1042'],
  ['a refusal without a word', () => reply({res_code: '1042', res_desc: ''}), SERVER_ERROR, '1042'],
  ['a reply without a code', () => reply({}), SERVER_ERROR, undefined],
  ['a time-out', () => problem('TIMEOUT_ERROR'), 'Session time out. Please try again', 'TIMEOUT_ERROR'],
  ['a problem without a text', () => problem('ADDRESS_ERROR'), 'ADDRESS_ERROR', 'ADDRESS_ERROR'],
  ['a fault', () => Promise.reject(new Error('bug')), SERVER_ERROR, undefined],
])('%s fails with a message and lifts the busy overlay', async (_, send, message, code) => {
  const {store, request} = start({send});
  expect(await request()).toEqual({kind: 'failed', message, code});
  const {login, progress} = store.getState();
  expect([login.success, login.error_message, login.error_code, progress.fetching]).toEqual([
    false,
    message,
    code,
    false,
  ]);
});

test('an ended session is the policy’s: it tells the user and leads to the PIN login', async () => {
  for (const answer of [reply({res_code: '0301', res_desc: 'Expired'}), problem('SERVER_ERROR')]) {
    const {store, request} = start({send: () => answer});
    expect((await request()).kind).toBe('handled');
    expect(store.getState().authen.logoutPending).toBe(true);
    expect(store.getState().login.error_message).toBeUndefined();
  }
  expect(alertFake.shown.map(({message}) => message)).toEqual(['Expired', SERVER_ERROR]);
});

test('an operation with a text of its own for a problem leaves the session alone', async () => {
  const problems = {SERVER_ERROR: LocaleKeys.error.api.timeout};
  const own = start({send: () => problem('SERVER_ERROR'), problems});
  expect(await own.request()).toEqual({kind: 'failed', message: 'Please try again', code: undefined});
  expect([own.store.getState().authen.logoutPending, alertFake.shown]).toEqual([false, []]);
  const other = start({send: () => problem('CLIENT_ERROR'), problems});
  expect(await other.request()).toEqual({kind: 'handled', code: 'CLIENT_ERROR'});
});

test('a device that is no longer bound is forgotten at once', async () => {
  const {store, request} = start({send: () => reply({res_code: '0240', res_desc: 'Not active'})});
  store.dispatch(AuthenActions.authenActivate('0812345678'));
  expect(await request()).toEqual({kind: 'handled', code: '0240'});
  expect(store.getState().authen.mobileNo).toBe('');
});

test('an answer with a meaning of its own passes by the policy', async () => {
  const {store, request} = start({
    send: () => reply({res_code: '0406', res_desc: 'Other device', name: 'A'}),
    answers: [{codes: isAnotherDevice, store: ({name}) => [AuthenActions.authenStoreUserId(name)]}],
  });
  expect(await request()).toEqual({kind: 'failed', message: 'Other device', code: '0406'});
  expect(store.getState().authen.user_id).toBe('A');
});

test('a newer request takes the place of the one before', async () => {
  let answer = (_: ApiResponse<Fields>) => {};
  const {request} = start({
    send: () =>
      new Promise<ApiResponse<Fields>>(resolve => {
        answer = resolve;
      }),
  });
  const first = request();
  const second = request();
  answer({ok: true, status: 200, data: {res_code: '0000'}});
  expect([await first, await second]).toEqual([{kind: 'replaced'}, {kind: 'done'}]);
});

test('encrypted reply fields are opened, and one that cannot be opened is never stored', async () => {
  const server = CryptoUtils.createECDH();
  const own = CryptoUtils.createECDH();
  const replyKey = 'a'.repeat(64);
  const key = CryptoUtils.encrypt_key(replyKey, CryptoUtils.getPublicKey(own), CryptoUtils.getPrivateKey(server));
  const sealed = CryptoUtils.encrypt_res('999000123456789', replyKey);

  const ask = async (data: object, unopened?: 'omit') => {
    const {store, request} = start({
      send: () => reply({res_code: '0000', ...data}),
      open: ['wallet_id'],
      unopened,
      store: ({wallet_id}) => [AuthenActions.authenStoreWalletId(wallet_id)],
    });
    store.dispatch(CryptoActions.CryptoStorePrivateMobile(CryptoUtils.getPrivateKey(own)));
    store.dispatch(CryptoActions.CryptoStorePublicServer(CryptoUtils.getPublicKey(server)));
    const {kind} = await request();
    return [kind, store.getState().authen.wallet_id];
  };

  expect(await ask({key, wallet_id: sealed})).toEqual(['done', '999000123456789']);
  expect(await ask({key, wallet_id: 'nonsense'})).toEqual(['failed', '']);
  expect(await ask({wallet_id: sealed})).toEqual(['failed', '']);
  expect(await ask({wallet_id: sealed}, 'omit')).toEqual(['done', undefined]);
});
