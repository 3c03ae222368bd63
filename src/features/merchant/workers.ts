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
    store: ({data_consent}) => [
      MerchantActions.merchantStoreDataConsent(Array.isArray(data_consent) ? data_consent : []),
    ],
    success: MerchantActions.merchantSuccess,
    error: MerchantActions.merchantError,
  });
}
