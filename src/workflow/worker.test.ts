/*
 * Runs the request worker against a fake server and pins the outcome it reports, what it leaves in
 * the store and what the user is told. `start` builds a fresh store and wraps the worker in a
 * small saga with the login actions. Its `request` resolves with the outcome, after which the
 * tests read the slices. Language, access token and shown alerts live outside that store, so they
 * are set back before each test.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {type ApiResponse, setAccessTokenHeader} from '@/api/client';
import {CryptoUtils} from '@/api/crypto';
import {isAnotherDevice} from '@/api/responseCodes';
import {setLocale} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {alertFake} from '@/platform/alert.fake';
import {AuthenActions} from '@/state/authen';
import type {Action} from '@/state/defineSlice';
import {LoginActions} from '@/state/login';
import {ProgressActions} from '@/state/progress';
import {leave} from './outcomes';
import {reply, sealed, workerBench} from './runWorker.fake';
import {type Operation, worker} from './worker';

type Fields = {wallet_id: string; name: string};
type Api = {ask: () => Promise<ApiResponse<Fields>>};

/**
 * The English text expected where the server gives no words: an empty `res_desc`, a reply without
 * a code, a thrown fault, and the problem of the same name.
 */
const SERVER_ERROR = 'System is not ready for this service. Please try again';

/** Gives the function that makes a request of this kind, and the store that it is made from. */
const start = (operation: Partial<Operation<Fields>> = {}) => {
  const {store, run} = workerBench();
  let asked: Action | undefined;
  // Does nothing until the worker has started. `asked` has to be the action caught inside the
  // saga, since only that copy carries the request number by which `leave` finds its request.
  const leavePage = () => asked && store.dispatch(leave(asked));
  const request = async (answer: Parameters<typeof run>[2]) => {
    const {outcome} = await run(
      function* (api: Api, action: Action) {
        asked = action;
        const {loginSuccess: success, loginError: error} = LoginActions;
        // The test's own operation is spread last, so it can replace any default, `send` included.
        yield* worker<Fields>(action, {send: () => api.ask(), success, error, ...operation} as Operation<Fields>);
      },
      LoginActions.loginRequest('', ''),
      answer,
    );
    return outcome;
  };
  return {store, request, leavePage};
};

/**
 * Has to be a function: the bench calls a function for the whole answer, but wraps a plain object
 * as a reply with `ok: true`.
 */
const problem = (code: string) => async () => ({ok: false, problem: code, data: {}}) as const;

beforeEach(() => {
  setLocale('EN');
  // One test ends with a token set; left there, it would put the later tests in a session.
  setAccessTokenHeader('');
  alertFake.reset();
});

test('a success is stored before its outcome is told', async () => {
  const {store, request} = start({store: ({name}) => AuthenActions.authenStoreUserId(name)});
  expect(await request({res_code: '000', name: 'Somchai'})).toEqual({kind: 'done'});
  const {authen, login, progress} = store.getState();
  expect([authen.user_id, login.success, progress.fetching]).toEqual(['Somchai', true, false]);
});

// The expected code is the server's for a refusal, the problem's name where no reply came, and
// undefined where there is neither.
test.each([
  ['a refusal', {res_code: '1042', res_desc: 'Wrong PIN'}, 'Wrong PIN', '1042'],
  ['a refusal without a word', {res_code: '1042', res_desc: ''}, SERVER_ERROR, '1042'],
  ['a reply without a code', {}, SERVER_ERROR, undefined],
  ['a time-out', problem('TIMEOUT_ERROR'), 'Session time out. Please try again', 'TIMEOUT_ERROR'],
  ['a problem without a text', problem('ADDRESS_ERROR'), 'ADDRESS_ERROR', 'ADDRESS_ERROR'],
  ['a fault', () => Promise.reject(new Error('bug')), SERVER_ERROR, undefined],
])('%s fails with a message and lifts the busy overlay', async (_, answer, message, code) => {
  const {store, request} = start();
  expect(await request(answer)).toEqual({kind: 'failed', message, code});
  const {login, progress} = store.getState();
  expect([login.success, login.error_message, login.error_code, progress.fetching]).toEqual([
    false,
    message,
    code,
    false,
  ]);
});

// An empty `name` counts as lacking, although the code says success.
test('a success that lacks what it must tell has failed', async () => {
  const {request} = start({needs: ['name']});
  expect([await request({res_code: '0000', name: ''}), await request({res_code: '0000', name: 'A'})]).toMatchObject([
    {kind: 'failed', message: SERVER_ERROR},
    {kind: 'done'},
  ]);
});

test('in development alone the console says why a request has failed, without what its fields hold', async () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const failures = async () => {
    await start().request(() => Promise.reject(new Error('bug')));
    await start().request({name: 'Somchai'});
    await start({needs: ['wallet_id']}).request({res_code: '0000', name: 'Somchai'});
    // The name arrives as plain text and without a key, so it cannot be opened; the console may
    // name the field but not show its value.
    await start({open: ['name']}).request({res_code: '0000', name: 'Somchai'});
  };
  await failures();
  expect(told).not.toHaveBeenCalled();
  vi.stubEnv('NODE_ENV', 'development');
  await failures();
  // Undone before the expectations, so that a failing one doesn't leave the later tests in
  // development mode.
  vi.unstubAllEnvs();
  const lines = told.mock.calls.map(([type, why]) => `${type} ${why}`);
  told.mockRestore();
  // The words stand in the order of the four requests above, one console line for each.
  for (const [index, why] of ['bug', 'res_code', 'wallet_id', 'name'].entries()) {
    expect(lines[index]).toMatch(new RegExp(`^LOGIN_REQUEST: .*${why}`));
  }
  expect(lines.join()).not.toContain('Somchai');
});

test('an ended session is the policy’s: it tells the user and leads to the PIN login', async () => {
  // An expired code and a SERVER_ERROR problem must end alike. The login slice gets no message,
  // because the policy's alert has already told it.
  for (const answer of [{res_code: '0301', res_desc: 'Expired'}, problem('SERVER_ERROR')]) {
    const {store, request} = start();
    expect((await request(answer)).kind).toBe('handled');
    expect(store.getState().authen.logoutPending).toBe(true);
    expect(store.getState().login.error_message).toBeUndefined();
  }
  expect(alertFake.shown.map(({message}) => message)).toEqual(['Expired', SERVER_ERROR]);
});

// Only the listed problem gets its own text, and then no code; CLIENT_ERROR is not listed, so it
// still goes to the policy.
test('an operation with a text of its own for a problem leaves the session alone', async () => {
  const problems = {SERVER_ERROR: LocaleKeys.error.api.timeout};
  const own = start({problems});
  expect(await own.request(problem('SERVER_ERROR'))).toEqual({
    kind: 'failed',
    message: 'Please try again',
    code: undefined,
  });
  expect([own.store.getState().authen.logoutPending, alertFake.shown]).toEqual([false, []]);
  expect(await own.request(problem('CLIENT_ERROR'))).toEqual({kind: 'handled', code: 'CLIENT_ERROR'});
});

test('a device that is no longer bound is forgotten at once', async () => {
  const {store, request} = start();
  // Gives the store a number to lose. The policy clears it before it shows the alert, so no tap is
  // needed.
  store.dispatch(AuthenActions.authenActivate('0812345678'));
  expect(await request({res_code: '0240', res_desc: 'Not active'})).toEqual({kind: 'handled', code: '0240'});
  expect(store.getState().authen.mobileNo).toBe('');
});

test('an answer with a meaning of its own passes by the policy', async () => {
  // The row's `store` runs although the outcome is a failure, and message and code reach the
  // caller instead of ending as handled.
  const {store, request} = start({
    answers: [{codes: isAnotherDevice, store: ({name}) => AuthenActions.authenStoreUserId(name)}],
  });
  expect(await request({res_code: '0406', res_desc: 'Other device', name: 'A'})).toEqual({
    kind: 'failed',
    message: 'Other device',
    code: '0406',
  });
  expect(store.getState().authen.user_id).toBe('A');
});

test('a newer request takes the place of the one before', async () => {
  const {store, request} = start();
  const first = request(() => new Promise(() => {}));
  // The first request never gets an answer, so it can only end because the second run cancels it.
  expect([await request({res_code: '0000'}), await first]).toEqual([{kind: 'done'}, {kind: 'replaced'}]);
  expect(store.getState().progress.fetching).toBe(false);
});

test('a request ends with its page, and leaves the busy overlay of others alone', async () => {
  const {store, request, leavePage} = start();
  store.dispatch(ProgressActions.progressStart('other'));
  const outcome = request(() => new Promise(() => {}));
  // Can follow without a wait: the bench starts the saga synchronously, so `asked` is set by now.
  // Only the request's own entry may go from `tasks`.
  leavePage();
  expect([await outcome, store.getState().progress.tasks]).toEqual([{kind: 'replaced'}, ['other']]);
});

test('what the server has told is stored as a whole, also when the user leaves at that moment', async () => {
  const {store, request, leavePage} = start({
    store: ({name}) => ['A', 'B', name ?? ''].map(id => AuthenActions.authenStoreUserId(id)),
  });
  const stop = store.subscribe(() => {
    if (store.getState().authen.user_id !== 'A') return;
    // Must come before `leavePage`, whose dispatch notifies subscribers again while the id is
    // still A; this one would then call itself without end.
    stop();
    leavePage();
  });
  expect(await request({res_code: '0000', name: 'Somchai'})).toEqual({kind: 'done'});
  expect(store.getState().authen.user_id).toBe('Somchai');
});

test('what is sent is what the user had confirmed, whatever happens while the request is made ready', async () => {
  const {store, request} = start({
    sealed: true,
    // Echoes the number in the state it was handed, so the stored id shows which state was sent:
    // the one from before the second activation.
    send: async ({authen}) => reply({res_code: '0000', name: authen.mobileNo}) as ApiResponse<Fields>,
    store: ({name}) => AuthenActions.authenStoreUserId(name),
  });
  store.dispatch(AuthenActions.authenActivate('0812345678'));
  const outcome = request({});
  store.dispatch(AuthenActions.authenActivate('0898765432'));
  await outcome;
  expect(store.getState().authen.user_id).toBe('0812345678');
});

test('a request that nobody waits for leaves the busy overlay of others alone', async () => {
  const {store, request} = start({quiet: true});
  const covered: boolean[] = [];
  store.subscribe(() => covered.push(store.getState().progress.fetching));
  await request({res_code: '0000'});
  store.dispatch(ProgressActions.progressStart('other'));
  // Refused while another task covers the page; the last state seen must still be covered.
  await request({res_code: '1042'});
  expect([covered.indexOf(true) > covered.indexOf(false), covered.at(-1)]).toEqual([true, true]);
});

test('keys that the server may have forgotten are agreed on anew, but not for a wrong PIN, nor in a session', async () => {
  const keepsKey = async (res_code: string, token = '') => {
    const {store, request} = start({sealed: true});
    setAccessTokenHeader(token);
    await request({res_code});
    return store.getState().crypto.public_key !== '';
  };
  // The bench starts with a server key. Code 9999 drops it without a token but not with T1, and
  // 1042 keeps it. Once it is gone, `ensureServerKey` runs the exchange again.
  expect([await keepsKey('9999'), await keepsKey('1042'), await keepsKey('9999', 'T1')]).toEqual([false, true, true]);
});

test('encrypted reply fields are opened, and one that cannot be opened is never stored', async () => {
  const ask = async (fields: object, which: Partial<Operation<Fields>>) => {
    const {store, request} = start({...which, store: AuthenActions.authenStoreWalletId.from});
    const {kind} = await request({res_code: '0000', ...fields});
    return [kind, store.getState().authen.wallet_id];
  };
  const whole = sealed({wallet_id: '999000123456789'});
  // The opener knows a wrong key only by unreadable characters in the result. With 99 characters,
  // some are practically certain to appear; a short value might pass by chance.
  const underAnotherKey = {...whole, wallet_id: CryptoUtils.encrypt_res('9'.repeat(99), 'b'.repeat(64))};
  // In turn: not in the encrypted form, sealed under another key, no key to open it with, and no
  // field at all.
  const broken = [{...whole, wallet_id: 'nonsense'}, underAnotherKey, {...whole, key: undefined}, {key: whole.key}];
  for (const fields of [{open: ['wallet_id']}, {openIfAny: ['wallet_id']}] satisfies Partial<Operation<Fields>>[]) {
    expect(await ask(whole, fields)).toEqual(['done', '999000123456789']);
  }
  // The same four replies fail the request under `open`, but under `openIfAny` it succeeds and the
  // wallet stays empty.
  for (const fields of broken) {
    expect(await ask(fields, {open: ['wallet_id']})).toEqual(['failed', '']);
    expect(await ask(fields, {openIfAny: ['wallet_id']})).toEqual(['done', '']);
  }
});
