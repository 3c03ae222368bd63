import type {registerMerchantApi} from '@/api/services/registerMerchant';
import {RegisterMerchantActions} from '@/state/registerMerchant';
import {worker} from '@/workflow/worker';

type Api = typeof registerMerchantApi;
type Of<Creator extends keyof typeof RegisterMerchantActions> = ReturnType<(typeof RegisterMerchantActions)[Creator]>;

const {
  registerMerchantSuccess: success,
  registerMerchantError: error,
  registerMerchantNewSuccess,
  registerMerchantNewError,
} = RegisterMerchantActions;

/** Asks for the documents that a user answers before becoming a merchant. */
export function* registerMerchantGetDataConsent(api: Api, action: Of<'registerMerchantRequestDataConsent'>) {
  yield* worker(action, {
    send: () => api.registerMerchantGetTermCon(),
    store: RegisterMerchantActions.registerMerchantStoreDataConsent.from,
    success,
    error,
  });
}

/** Has the server make a merchant of the user. */
export function* registerMerchantNewUser(api: Api, action: Of<'registerMerchantUpdateProfile'>) {
  yield* worker(action, {
    send: () => api.registerMerchantNew(),
    store: RegisterMerchantActions.registerMerchantMock,
    success: registerMerchantNewSuccess,
    error: registerMerchantNewError,
  });
}

/** Tells the server about the shop, for clients that have a form of their own for that. */
export function* registerMerchantSetProfile(api: Api, action: Of<'registerMerchantSetProfile'>) {
  yield* worker(action, {
    send: () => api.registerMerchantSetProfile(action.new_merchant),
    success: registerMerchantNewSuccess,
    error: registerMerchantNewError,
  });
}

/** Tells the server that the shop's registration is complete, for such clients too. */
export function* registerMerchantUpdateStatus(api: Api, action: Of<'registerMerchantUpdateStatus'>) {
  yield* worker(action, {send: () => api.registerMerchantUpdateStatus(), success, error});
}
