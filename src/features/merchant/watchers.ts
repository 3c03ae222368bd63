/*
 * Ties the action types of the merchant and of the registration to the workers that serve them. A
 * screen only dispatches an action; the watcher for its type starts the worker with the API given
 * here, and the worker sends the request and stores the reply. The registration portal adds
 * watchers of its own, built from four action types.
 */
import {merchantApi} from '@/api/services/merchant';
import {registerMerchantApi} from '@/api/services/registerMerchant';
import {portals} from '@/shared/portal/portals';
import {portalWatchers} from '@/shared/portal/portalWatchers';
import {MerchantTypes} from '@/state/merchant';
import {RegisterMerchantTypes} from '@/state/registerMerchant';
import {type Watcher, watch} from '@/workflow/watch';
import {registerMerchantGetDataConsent, registerMerchantNewUser} from './registerWorkers';
import {
  merchantGetDataConsent,
  merchantGetHistory,
  merchantGetHistoryDetail,
  merchantGetHistoryStatement,
  merchantUpdateDataConsent,
} from './workers';

/**
 * Type, worker and API must fit together, because a worker reads its own action's fields:
 * merchantGetHistory takes the day from date_select_transaction. Note that
 * REGISTER_MERCHANT_UPDATE_PROFILE starts registerMerchantNewUser, which makes the user a merchant
 * and sends no profile data.
 */
export const watchers: readonly Watcher[] = [
  watch(MerchantTypes.MERCHANT_REQUEST_DATA_CONSENT, merchantGetDataConsent, merchantApi),
  watch(MerchantTypes.MERCHANT_REQUEST_UPDATE_DATA_CONSENT, merchantUpdateDataConsent, merchantApi),
  watch(MerchantTypes.MERCHANT_REQUEST_HISTORY, merchantGetHistory, merchantApi),
  watch(MerchantTypes.MERCHANT_REQUEST_HISTORY_STATEMENT, merchantGetHistoryStatement, merchantApi),
  watch(MerchantTypes.MERCHANT_REQUEST_HISTORY_DETAIL, merchantGetHistoryDetail, merchantApi),
  watch(
    RegisterMerchantTypes.REGISTER_MERCHANT_REQUEST_DATA_CONSENT,
    registerMerchantGetDataConsent,
    registerMerchantApi,
  ),
  watch(RegisterMerchantTypes.REGISTER_MERCHANT_UPDATE_PROFILE, registerMerchantNewUser, registerMerchantApi),
  ...portalWatchers(portals.merchantRegistration, {
    address: RegisterMerchantTypes.REGISTER_MERCHANT_REQUEST_URL,
    pin: RegisterMerchantTypes.REGISTER_MERCHANT_REQUEST_PIN,
    verifyPin: RegisterMerchantTypes.REGISTER_MERCHANT_REQUEST_VERIFY_PIN,
    refreshToken: RegisterMerchantTypes.REGISTER_MERCHANT_REQUEST_REFRESH_TOKEN,
  }),
];
