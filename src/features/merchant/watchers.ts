import {merchantApi} from '@/api/services/merchant';
import {MerchantTypes} from '@/state/merchant';
import {type Watcher, watch} from '@/workflow/watch';
import {merchantGetDataConsent} from './workers';

export const watchers: readonly Watcher[] = [
  watch(MerchantTypes.MERCHANT_REQUEST_DATA_CONSENT, merchantGetDataConsent, merchantApi),
];
