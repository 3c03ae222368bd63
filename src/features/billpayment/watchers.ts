/*
 * Pairs the billpayment request types with the sagas that serve them, handing each pair the same
 * BillpaymentApi object. An action dispatched by a page thus reaches its worker by type alone, and
 * the worker gets the service as a parameter instead of importing it as a value. A new request
 * needs both a worker and an entry in this list.
 */
import {BillpaymentApi} from '@/api/services/billpayment';
import {BillpaymentTypes} from '@/state/billpayment';
import {type Watcher, watch} from '@/workflow/watch';
import {
  Billpayment,
  BillpaymentPin,
  billpaymentConfirmMEA,
  billpaymentConfirmPEA,
  billpaymentGetChannel,
  billpaymentInquiryMEA,
  billpaymentInquiryPEA,
  billpaymentStoreBiller,
} from './workers';

export const watchers: readonly Watcher[] = [
  watch(BillpaymentTypes.BILLPAYMENT_GET_CHANNEL_LIST_REQUEST, billpaymentGetChannel, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_STORE_BILLER_ID_REQUEST, billpaymentStoreBiller, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_REQUEST, Billpayment, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_PIN, BillpaymentPin, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_REQUEST_INQUIRY_PEA, billpaymentInquiryPEA, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_REQUEST_INQUIRY_MEA, billpaymentInquiryMEA, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_REQUEST_CONFIRM_PEA, billpaymentConfirmPEA, BillpaymentApi),
  watch(BillpaymentTypes.BILLPAYMENT_REQUEST_CONFIRM_MEA, billpaymentConfirmMEA, BillpaymentApi),
];
