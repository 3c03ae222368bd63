/*
 * Runs the real root saga and reducer on a fresh store, with `fetch` replaced by a canned answer,
 * and watches how sessions end. `start` builds that client and `logIn` puts a user and keys into
 * it. Both hand back `request`, which dispatches an action and resolves with the outcome its
 * worker reports. The tests then compare outcome, store state and shown alerts. The `fetch` stub,
 * the fake alerts and the global store are shared, so clients run one after another.
 */
import {setFlagsFromString} from 'node:v8';
import {runInNewContext} from 'node:vm';
import {applyMiddleware, createStore} from 'redux';
import createSagaMiddleware from 'redux-saga';
import {afterEach, expect, test, vi} from 'vitest';
import {CryptoUtils} from '@/api/crypto';
import {watchers as loans} from '@/features/loan/watchers';
import {alertFake} from '@/platform/alert.fake';
import {AuthenActions} from '@/state/authen';
import {CryptoActions} from '@/state/crypto';
import {setStore} from '@/state/globalStore';
import {LoginActions} from '@/state/login';
import {ProgressActions} from '@/state/progress';
import {rootReducer} from '@/state/root';
import {RoutesActions} from '@/state/routes';
import {awaitOutcome, type Outcome} from '@/workflow/outcomes';
import {featureWatchers} from './featureWatchers';
import {rootSaga} from './rootSaga';

/**
 * One pair plays both sides: its private half is stored as the client's key and its public half as
 * the server's.
 */
const keys = CryptoUtils.createECDH();

/** The client as it starts, before a server that gives every request the same answer. */
const start = (answer: () => Response | Promise<Response>) => {
  vi.stubGlobal('fetch', async () => answer());
  alertFake.reset();
  const runner = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(runner));
  setStore(store);
  runner.run(rootSaga);
  store.dispatch(RoutesActions.routesFocus({}));
  // One request has its group in the address.
  const request = (type: string) =>
    new Promise<Outcome>(resolve => store.dispatch(awaitOutcome({type, groupName: 'MARKETING'}, resolve)));
  return {store, request};
};

/** The same with somebody logged in. */
const logIn = (answer: () => Response | Promise<Response>) => {
  const {store, request} = start(answer);
  store.dispatch(AuthenActions.authenActivate('0812345678'));
  store.dispatch(CryptoActions.CryptoStorePrivateMobile(CryptoUtils.getPrivateKey(keys)));
  store.dispatch(CryptoActions.CryptoStorePublicServer(CryptoUtils.getPublicKey(keys)));
  return {store, request};
};

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/**
 * Each call builds a new Response, because a body can be read only once. A refusal arrives with
 * HTTP 200 and its code in the body, a failure with the status alone.
 */
const refusal = (res_code: string) => () => Response.json({res_code, res_desc: 'M'});
const failure = (status: number) => () => new Response('', {status});

test('whatever the user has asked for, an answer that ends the session does so', async () => {
  vi.spyOn(CryptoUtils, 'encrypt_key').mockReturnValue('key');
  const answers = {
    '0301': refusal('0301'),
    '0223': refusal('0223'),
    '0240': refusal('0240'),
    'HTTP 400': failure(400),
    'HTTP 503': failure(503),
  };
  const disobeyed: string[] = [];
  // Each pair of request and answer gets its own client and is awaited before the next, so one
  // ended session cannot colour another's result.
  for (const [type] of featureWatchers) {
    for (const [name, answer] of Object.entries(answers)) {
      const {store, request} = logIn(answer);
      const {kind} = await request(type);
      const {authen, progress} = store.getState();
      // 0240 must have deactivated the user by the time the outcome arrives. The other four
      // answers only need to leave a logout pending.
      const hasEnded = name === '0240' ? !authen.isActivated : authen.logoutPending;
      // `start` empties the alerts, so a length of 1 means this request told the user exactly
      // once. Silence and a doubled alert both count as disobeying, as does a busy overlay left
      // standing.
      const isTold = kind === 'handled' && alertFake.shown.length === 1 && !progress.fetching;
      if (!hasEnded || !isTold) disobeyed.push(`${type} ${name}`);
    }
  }
  const known = [
    // These are asked before there is a session, and say themselves what the answer means.
    'DEVICE_CHECK_CHANGE_REQUEST 0240',
    'FORGOT_PIN_SET_PIN_REQUEST 0301',
    'FORGOT_PIN_SET_PIN_REQUEST 0223',
    'FORGOT_PIN_SET_PIN_REQUEST 0240',
    // Fetches what a form may need; whatever the user asks for next tells that the session is over.
    ...Object.keys(answers).map(name => `BILLPAYMENT_STORE_BILLER_ID_REQUEST ${name}`),
    // The bank's loan system fails on its own account.
    ...loans.flatMap(([type]) => [`${type} HTTP 400`, `${type} HTTP 503`]),
    // Whoever binds a card, or asks for cash-out or a partner's points, has every refusal told.
    ...[
      'CASHCARD_REQUEST',
      'REWARD_REDEEM_ROP_REQUEST',
      'WITHDRAW_REQUEST',
      'WITHDRAW_CONFIRM',
      'WITHDRAW_SUCCESS_REQUEST',
      'WITHDRAW_OTP_REQUEST',
    ].flatMap(type => ['0301', '0223', '0240'].map(code => `${type} ${code}`)),
  ];
  // The lists must match exactly, in sorted order. A new request that disobeys fails here, and so
  // does a listed exception that begins to obey: its entry must then be removed.
  expect(disobeyed.sort()).toEqual(known.sort());
});

type Send = (answer: Response) => void;

test.each([
  ['success', {res_code: '0000', balance: '5000.00'}],
  ['refusal', {res_code: '0301', res_desc: 'M'}],
])('a %s that the former user was to get does not reach the next one', async (_, reply) => {
  // A placeholder for the compiler: the promise below runs its executor at once, so `ask` is
  // already its `resolve` when `fetch` is first called.
  let ask = (_send: Send) => {};
  const asked = new Promise<Send>(resolve => {
    ask = resolve;
  });
  // `ask` serves as executor of the response promise. `asked` thereby resolves with the function
  // that delivers the answer, and the test decides when the reply lands.
  const {store, request} = logIn(() => new Promise(ask));
  const outcome = request('BALANCE_REQUEST');
  // Waits until the request has really reached `fetch`; otherwise the session would be cleared
  // before anything was under way.
  const send = await asked;
  store.dispatch(AuthenActions.authenClear());
  expect(store.getState().progress.fetching).toBe(false);
  store.dispatch(AuthenActions.authenActivate('0898765432'));
  // The next user has a request of their own running, so a late stop of the overlay by the old one
  // would show up in the state.
  store.dispatch(ProgressActions.progressStart('next'));
  const next = store.getState();
  send(Response.json(reply));
  expect(await outcome).toEqual({kind: 'replaced'});
  expect(store.getState()).toEqual(next);
  expect(alertFake.shown).toEqual([]);
});

test('no PIN stays in memory when its request has ended', async () => {
  // The flag affects only contexts created after it is set, which is why `gc` is fetched from a
  // new one.
  setFlagsFromString('--expose-gc');
  const collectGarbage = runInNewContext('gc');
  const {store} = await logIn(() => Response.json({res_code: '1042', res_desc: 'Wrong PIN'}));
  // `dispatch` returns the action itself. Only a weak reference is kept, so that the test does not
  // hold the PIN alive.
  const request = new WeakRef(store.dispatch(LoginActions.loginRequest('', '112233')));
  await new Promise<void>(resolve => {
    store.subscribe(() => store.getState().login.error_message && resolve());
  });
  // A full turn of the event loop lets the worker finish, and ends the job during which a WeakRef
  // keeps its target alive.
  await new Promise(resolve => setTimeout(resolve));
  collectGarbage();
  expect(request.deref()).toBeUndefined();
});

test('what is asked before the workers are there waits for them, and the latest request of a kind counts', async () => {
  const {request} = start(() => Response.json({res_code: '0000'}));
  // All three go out in one synchronous run. The second balance request replaces the first, while
  // the contact request between them is of another type and completes.
  const early = [request('BALANCE_REQUEST'), request('CONTACT_REQUEST'), request('BALANCE_REQUEST')];
  expect(await Promise.all(early)).toEqual([{kind: 'replaced'}, {kind: 'done'}, {kind: 'done'}]);
});
