import type {merchantApi} from '@/api/services/merchant';
import {MerchantActions} from '@/state/merchant';
import {worker} from '@/workflow/worker';

type Api = typeof merchantApi;

/** Asks for the documents that a merchant has yet to answer. */
export function* merchantGetDataConsent(
  api: Api,
  action: ReturnType<typeof MerchantActions.merchantRequestDataConsent>,
) {
  yield* worker(action, {
    send: () => api.merchantGetDataConsent(),
    store: MerchantActions.merchantStoreDataConsent.from,
    success: MerchantActions.merchantSuccess,
    error: MerchantActions.merchantError,
  });
}
