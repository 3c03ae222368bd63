import {applyMiddleware, createStore} from 'redux';
import createSagaMiddleware, {type Task} from 'redux-saga';
import type {ApiResponse} from '@/api/client';
import {CryptoUtils} from '@/api/crypto';
import {readReply} from '@/api/reply';
import {CryptoActions} from '@/state/crypto';
import type {Action} from '@/state/defineSlice';
import {setStore} from '@/state/globalStore';
import {rootReducer} from '@/state/root';
import {awaitOutcome, type Outcome} from './outcomes';

const device = CryptoUtils.createECDH();
const server = CryptoUtils.createECDH();
const replyKey = 'a'.repeat(64);

/** The fields of a reply as the server sends them encrypted, with the key that opens them. */
export const sealed = <Name extends string>(fields: Record<Name, string>) => ({
  key: CryptoUtils.encrypt_key(replyKey, CryptoUtils.getPublicKey(device), CryptoUtils.getPrivateKey(server)),
  ...(Object.fromEntries(
    Object.entries<string>(fields).map(([name, value]) => [name, CryptoUtils.encrypt_res(value, replyKey)]),
  ) as Record<Name, string>),
});

/** What the server reads in an encrypted field of a request, with the `key` that was sent beside it. */
export const unsealed = (field = '', key = '') =>
  CryptoUtils.decrypt_aes(
    field,
    CryptoUtils.decrypt_key(key, CryptoUtils.getPublicKey(device), CryptoUtils.getPrivateKey(server)),
  );

/** The server's answer: the fields of its reply, or a function that is called when the request is there. */
type Answer = object | (() => Promise<ApiResponse>);

/** How the client reads a reply of these fields. */
export const reply = (fields: object): ApiResponse => ({
  ok: true,
  status: 200,
  data: readReply(JSON.stringify(fields)),
});

/** A store whose workers can be run one by one, each against a server that gives the answer handed in. */
export const workerBench = () => {
  const runner = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(runner));
  setStore(store);
  store.dispatch(CryptoActions.CryptoStorePrivateMobile(CryptoUtils.getPrivateKey(device)));
  store.dispatch(CryptoActions.CryptoStorePublicServer(CryptoUtils.getPublicKey(server)));
  let last: Task | undefined;

  /** Tells how the worker's request ended, and the arguments that the service function got. */
  const run = async <Api extends object, A extends Action>(
    worker: (api: Api, action: A) => Generator,
    action: A,
    answer: Answer,
  ) => {
    const sent: unknown[] = [];
    const ask = async (...fields: unknown[]) => {
      sent.push(...fields);
      return typeof answer === 'function' ? answer() : reply(answer);
    };
    const api = new Proxy({} as Api, {get: () => ask});
    const outcome = await new Promise<Outcome>(resolve => {
      // As in the client, an action reaches the slices before its worker starts, and ends the run before it.
      store.dispatch(action);
      last?.cancel();
      last = runner.run(worker, api, awaitOutcome(action, resolve));
    });
    return {outcome, sent};
  };
  return {store, run};
};
