import type {CryptoApi} from '@/api/services/crypto';
import {CryptoActions} from '@/state/crypto';
import {exchangeKeys} from '@/workflow/envelope';
import {worker} from '@/workflow/worker';

type Api = typeof CryptoApi;

const {CryptoSuccess: success, CryptoError: error} = CryptoActions;

/** Exchanges public keys with the server, also when there is already a key from before. */
export function* CryptoExchange(_api: Api, action: ReturnType<typeof CryptoActions.CryptoRequest>) {
  yield* worker(action, {send: exchangeKeys, success, error});
}

const SAMPLE = '00000000000';

/** Lets the server show that it can open an encrypted field. */
export function* TestCrypto(api: Api, action: ReturnType<typeof CryptoActions.TestRequest>) {
  yield* worker(action, {
    sealed: true,
    send: (_, {seal, key}) => api.TestReques(seal(SAMPLE), 'test', 'test', key),
    success,
    error,
  });
}
