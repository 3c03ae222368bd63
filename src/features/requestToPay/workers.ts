import type {RequestToPayApi} from '@/api/services/requestToPay';
import {ownName} from '@/shared/account/ownName';
import {pick} from '@/state/pick';
import {RequestToPayActions} from '@/state/requestToPay';
import {inquiry, parties, payment} from '@/workflow/payment';
import {worker} from '@/workflow/worker';

type Api = typeof RequestToPayApi;
type Of<Creator extends keyof typeof RequestToPayActions> = ReturnType<(typeof RequestToPayActions)[Creator]>;

const {requestToPaySuccess: success, requestToPayError: error} = RequestToPayActions;
const wallets = ['payer_wallet', 'payee_wallet'] as const;

/** Asks for the requests that the user has made, and for those that wait for them. */
export function* getListRequestToPay(api: Api, action: Of<'requestToPayGetList'>) {
  yield* worker(action, {
    send: () => api.requestToPayGetList(),
    store: RequestToPayActions.requestToPayStoreList.from,
    success,
    error,
  });
}

/** Asks who would get a request. */
export function* getPayerRequestToPay(api: Api, action: Of<'requestToPayGetPayer'>) {
  yield* worker(action, {
    send: () => api.requestToPayGetPayer(action.payer_wallet),
    needs: ['payer_name'],
    store: reply => RequestToPayActions.requestToPayStorePayer.from({...action, ...reply}),
    success,
    error,
  });
}

/** Asks somebody for money. Once the server has taken the request, what its reply leaves out is as it was entered. */
export function* requestToPayCreate(api: Api, action: Of<'requestToPayCreate'>) {
  // No `payment`: it moves nothing, and the balance stays as it is.
  yield* worker(action, {
    sealed: true,
    send: (_, {seal, key}) =>
      api.requestToPayCreate({
        ...action,
        payer_wallet: seal(action.payer_wallet),
        pin_code: seal(action.pin),
        key,
      }),
    openIfAny: wallets,
    store: (reply, state) =>
      RequestToPayActions.requestToPayStoreCreate.from({
        ...action,
        ...pick(state.requestToPay, 'payer_name', 'payer_wallet'),
        payee_name: ownName(state),
        payee_wallet: state.authen.wallet_id,
        ...reply,
      }),
    success,
    error,
  });
}

/** Asks what paying a request costs; no money moves yet. */
export function* requestToPayInquiry(api: Api, action: Of<'requestToPayTransactionInquiry'>) {
  yield* inquiry(action, {
    sealed: true,
    send: (_, {seal, key}) => {
      const {transaction_id, payee_wallet, amount, note} = action;
      return api.requestToPayTransactionInquiry(seal(transaction_id), seal(payee_wallet), amount, note, key);
    },
    ...parties,
    store: RequestToPayActions.requestToPayStoreTransactionInquiry.from,
    success,
    error,
  });
}

/** Pays the request. */
export function* requestToPayConfirm(api: Api, action: Of<'requestToPayTransactionConfirm'>) {
  yield* payment(action, {
    sealed: true,
    // The time is that of an earlier movement.
    known: ({requestToPay}) => ({...requestToPay, transaction_datetime: ''}),
    send: (_, {seal, key}) => api.requestToPayTransactionConfirm(seal(action.pin), action.reference_no, key),
    open: wallets,
    store: reply =>
      RequestToPayActions.requestToPayStoreTransactionConfirm.from({
        ...reply,
        reference_no: reply.reference || action.reference_no,
      }),
    success,
    error,
  });
}
