import {BillpaymentApi} from '@/api/services/billpayment';
import {BillpaymentTypes} from '@/state/billpayment';
import {type Watcher, watch} from '@/workflow/watch';
import {billpaymentGetChannel} from './workers';

export const watchers: readonly Watcher[] = [
  watch(BillpaymentTypes.BILLPAYMENT_GET_CHANNEL_LIST_REQUEST, billpaymentGetChannel, BillpaymentApi),
];
