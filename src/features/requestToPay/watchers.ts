/*
 * Ties each action type of the money requests to the worker that serves it. The API is handed in
 * here and reaches the worker as its first argument, which lets the tests run the same workers
 * against replies of their own.
 */
import {RequestToPayApi} from '@/api/services/requestToPay';
import {RequestToPayTypes} from '@/state/requestToPay';
import {type Watcher, watch} from '@/workflow/watch';
import {
  getListRequestToPay,
  getPayerRequestToPay,
  requestToPayConfirm,
  requestToPayCreate,
  requestToPayInquiry,
} from './workers';

export const watchers: readonly Watcher[] = [
  watch(RequestToPayTypes.REQUEST_TO_PAY_GET_LIST, getListRequestToPay, RequestToPayApi),
  watch(RequestToPayTypes.REQUEST_TO_PAY_GET_PAYER, getPayerRequestToPay, RequestToPayApi),
  watch(RequestToPayTypes.REQUEST_TO_PAY_CREATE, requestToPayCreate, RequestToPayApi),
  watch(RequestToPayTypes.REQUEST_TO_PAY_TRANSACTION_INQUIRY, requestToPayInquiry, RequestToPayApi),
  watch(RequestToPayTypes.REQUEST_TO_PAY_TRANSACTION_CONFIRM, requestToPayConfirm, RequestToPayApi),
];
