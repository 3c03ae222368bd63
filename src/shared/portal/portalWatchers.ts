import {type Watcher, watch} from '@/workflow/watch';
import {worker} from '@/workflow/worker';
import type {Portal} from './portals';

type Api = Portal['api'];
type Request<Name extends keyof Portal['requests']> = ReturnType<Portal['requests'][Name]>;

/** The workers behind a page, for the types of its `requests`. */
export function portalWatchers(portal: Portal, types: Record<keyof Portal['requests'], string>): Watcher[] {
  const {success, error} = portal.results;

  function* requestAddress(api: Api, action: Request<'address'>) {
    yield* worker(action, {
      send: () => api.getAddress(action.action),
      needs: ['url'],
      store: ({url}) => portal.results.address(url),
      success,
      error,
    });
  }

  /** The server judges whether the page may ask for the PIN; what the page said goes to it as it came. */
  function* requestPin(api: Api, action: Request<'pin'>) {
    const {type, transaction_id, callback_url, sign} = {...action.body};
    yield* worker(action, {
      send: () => api.requestPin(type, transaction_id, callback_url, sign),
      store: () => portal.results.transaction(transaction_id),
      success,
      error,
    });
  }

  /** Gives the page, by the address that it is to go on with, the server's word that the PIN was right. */
  function* verifyPin(api: Api, action: Request<'verifyPin'>) {
    yield* worker(action, {
      sealed: true,
      send: (_, {seal, key}) => api.verifyPin(action.transaction_id, seal(action.pin), key),
      needs: ['callback_url'],
      store: ({callback_url}) => portal.results.address(callback_url),
      success,
      error,
    });
  }

  function* refreshToken(api: Api, action: Request<'refreshToken'>) {
    const {type, request_id, sign} = {...action.body};
    yield* worker(action, {send: () => api.refreshToken(type, request_id, sign), success, error});
  }

  return [
    watch(types.address, requestAddress, portal.api),
    watch(types.pin, requestPin, portal.api),
    watch(types.verifyPin, verifyPin, portal.api),
    watch(types.refreshToken, refreshToken, portal.api),
  ];
}
