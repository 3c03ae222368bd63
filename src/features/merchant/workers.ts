import type {merchantApi} from '@/api/services/merchant';
import {MerchantActions} from '@/state/merchant';
import {ProfileActions} from '@/state/profile';
import {worker} from '@/workflow/worker';

type Api = typeof merchantApi;
type Of<Creator extends keyof typeof MerchantActions> = ReturnType<(typeof MerchantActions)[Creator]>;

const {merchantSuccess: success, merchantError: error} = MerchantActions;

/** Asks for the documents that a merchant has yet to answer. */
export function* merchantGetDataConsent(api: Api, action: Of<'merchantRequestDataConsent'>) {
  yield* worker(action, {
    send: () => api.merchantGetDataConsent(),
    store: MerchantActions.merchantStoreDataConsent.from,
    success,
    error,
  });
}

/** Tells the server the answer to one document. */
export function* merchantUpdateDataConsent(api: Api, action: Of<'merchantRequestUpdateDataConsent'>) {
  yield* worker(action, {
    send: () => api.merchantUpdateDataConsent(action.term_id, action.term_version, action.term_accept),
    success,
    error,
  });
}

/** Asks what the shop has received on a day. The reply also tells whom its QR code names: a code needs all three numbers. */
export function* merchantGetHistory(api: Api, action: Of<'merchantRequestHistory'>) {
  yield* worker(action, {
    send: () => api.merchantGetHistory(action.date_select_transaction),
    openIfAny: ['merchant_id', 'terminal_id', 'biller_id', 'merchant_name_th', 'merchant_name_en'],
    store: reply => [
      MerchantActions.merchantStoreHistory.from({
        history: reply.cash_in_detail,
        loaded_date: action.date_select_transaction,
      }),
      MerchantActions.merchantSetProfile.from(reply),
      MerchantActions.merchantSetBalance.from(reply),
      ProfileActions.profileSetBalance(reply.balance),
    ],
    success,
    error,
  });
}

/** Asks what the shop has received month by month. */
export function* merchantGetHistoryStatement(api: Api, action: Of<'merchantRequestHistoryStatement'>) {
  yield* worker(action, {
    send: () => api.merchantGetHistoryStatement(),
    store: reply => [
      MerchantActions.merchantStoreHistoryStatement.from({history_statement: reply.sumStatement}),
      ProfileActions.profileSetBalance(reply.balance),
    ],
    success,
    error,
  });
}

/** Asks for everything about one payment. */
export function* merchantGetHistoryDetail(api: Api, action: Of<'merchantRequestHistoryDetail'>) {
  yield* worker(action, {
    sealed: true,
    send: (_, {seal, key}) => api.merchantGetHistoryDetail(seal(action.reference_no), key),
    needs: ['view'],
    store: ({view}) => MerchantActions.merchantStoreHistoryDetail(view),
    success,
    error,
  });
}
