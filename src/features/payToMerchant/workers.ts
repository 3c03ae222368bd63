import type {payToMerchantApi} from '@/api/services/payToMerchant';
import {getPayToMerchantVerifyParams, PayToMerchantActions} from '@/state/payToMerchant';
import {inquiry, payment} from '@/workflow/payment';
import {pickTransactionConfirm} from '@/workflow/pickers';
import {worker} from '@/workflow/worker';

type Api = typeof payToMerchantApi;
type Of<Creator extends keyof typeof PayToMerchantActions> = ReturnType<(typeof PayToMerchantActions)[Creator]>;

const {payToMerchantSuccess: success, payToMerchantError: error} = PayToMerchantActions;

/** Asks who the merchant is and prepares the payment; no money moves yet. */
export function* paymentRequest(api: Api, action: Of<'paymentRequest'>) {
  yield* inquiry(action, {
    send: () => api.paymented(action),
    store: PayToMerchantActions.paymentResponse.from,
    success,
    error,
  });
}

/** Moves the money that the slice holds as prepared, by the PIN that was put beside it. */
export function* payToMerchantVerify(api: Api, action: Of<'payToMerchantVerifyRequest'>) {
  yield* payment(action, {
    // The time is that of an earlier payment.
    known: ({payToMerchant}) => ({...payToMerchant, transaction_datetime: ''}),
    send: state => api.payToMerchantVerify(getPayToMerchantVerifyParams(state)),
    store: reply =>
      PayToMerchantActions.payToMerchantStoreVerifyResponse.from({...reply, pin_code: '', currency_code: ''}),
    success,
    error,
  });
}

/** Asks what the code of a merchant would have the user pay. */
export function* payToMerchant(api: Api, action: Of<'payToMerchantRequest'>) {
  yield* worker(action, {
    send: () => api.payToMerchant(action.qrcode),
    store: reply => [
      // An earlier payment's reference must not go out with this one.
      PayToMerchantActions.payToMerchantClear(),
      PayToMerchantActions.payToMerchantStoreResponse.from({...reply, ...pickTransactionConfirm(reply)}),
    ],
    success,
    error,
  });
}
