/*
 * Ties the three request actions of a merchant payment to their workers. Each entry also names
 * payToMerchantApi, which the workers take as their first argument.
 */
import {payToMerchantApi} from '@/api/services/payToMerchant';
import {PayToMerchantTypes} from '@/state/payToMerchant';
import {type Watcher, watch} from '@/workflow/watch';
import {paymentRequest, payToMerchant, payToMerchantVerify} from './workers';

export const watchers: readonly Watcher[] = [
  watch(PayToMerchantTypes.PAYMENT_REQUEST, paymentRequest, payToMerchantApi),
  watch(PayToMerchantTypes.PAY_TO_MERCHANT_VERIFY_REQUEST, payToMerchantVerify, payToMerchantApi),
  watch(PayToMerchantTypes.PAY_TO_MERCHANT_REQUEST, payToMerchant, payToMerchantApi),
];
