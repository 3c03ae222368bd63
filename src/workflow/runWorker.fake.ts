import {applyMiddleware, createStore} from 'redux';
import createSagaMiddleware from 'redux-saga';
import type {ApiResponse} from '@/api/client';
import {CryptoUtils} from '@/api/crypto';
import {CryptoActions} from '@/state/crypto';
import type {Action} from '@/state/defineSlice';
import {setStore} from '@/state/globalStore';
import {rootReducer} from '@/state/root';
import {awaitOutcome, type Outcome} from './outcomes';

const device = CryptoUtils.createECDH();
const server = CryptoUtils.createECDH();
const replyKey = 'a'.repeat(64);

/** The fields of a reply as the server sends them encrypted, with the key that opens them. */
export const sealed = (fields: Record<string, string>) => ({
  key: CryptoUtils.encrypt_key(replyKey, CryptoUtils.getPublicKey(device), CryptoUtils.getPrivateKey(server)),
  ...Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, CryptoUtils.encrypt_res(value, replyKey)]),
  ),
});

/** A store whose workers can be run one by one, each against a server that gives the reply handed in. */
export const workerBench = () => {
  const runner = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(runner));
  setStore(store);
  store.dispatch(CryptoActions.CryptoStorePrivateMobile(CryptoUtils.getPrivateKey(device)));
  store.dispatch(CryptoActions.CryptoStorePublicServer(CryptoUtils.getPublicKey(server)));

  /** Tells how the worker's request ended, and the arguments that the service function got. */
  const run = async <Api extends object, A extends Action>(
    worker: (api: Api, action: A) => Generator,
    action: A,
    data: object,
  ) => {
    const sent: unknown[] = [];
    const answer = async (...fields: unknown[]): Promise<ApiResponse> => {
      sent.push(...fields);
      return {ok: true, status: 200, data};
    };
    const api = new Proxy({} as Api, {get: () => answer});
    const outcome = await new Promise<Outcome>(resolve => {
      // As the root workflow does: an action reaches the slices before its worker starts.
      store.dispatch(action);
      runner.run(worker, api, awaitOutcome(action, resolve));
    });
    return {outcome, sent};
  };
  return {store, run};
};
