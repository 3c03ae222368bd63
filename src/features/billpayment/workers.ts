import type {BillpaymentApi} from '@/api/services/billpayment';
import {BillpaymentActions} from '@/state/billpayment';
import {worker} from '@/workflow/worker';

type Api = typeof BillpaymentApi;

/** Asks which kinds of bills can be paid at the moment. */
export function* billpaymentGetChannel(
  api: Api,
  action: ReturnType<typeof BillpaymentActions.billpaymentGetChannelListRequest>,
) {
  yield* worker(action, {
    send: () => api.billpaymentGetChannel(),
    store: ({list_billpay, message}) =>
      BillpaymentActions.billpaymentGetChannelListStore.from({list_channel_billpay: list_billpay, message}),
    success: BillpaymentActions.BillpaymentSuccess,
    error: BillpaymentActions.BillpaymentError,
  });
}
