import {isBillerID, PROBLEM} from '@/api/responseCodes';
import type {BillpaymentApi} from '@/api/services/billpayment';
import {LocaleKeys} from '@/i18n/localeKeys';
import {BillpaymentActions} from '@/state/billpayment';
import type {RootState} from '@/state/root';
import {inquiry, parties, payment} from '@/workflow/payment';
import {worker} from '@/workflow/worker';
import type {Authority} from './authorities';

type Api = typeof BillpaymentApi;
type Of<Creator extends keyof typeof BillpaymentActions> = ReturnType<(typeof BillpaymentActions)[Creator]>;

const {BillpaymentSuccess: success, BillpaymentError: error} = BillpaymentActions;
const wallets = ['payer_wallet', 'payee_wallet'] as const;

/** What the inquiry has told. The last payment's time is not this one's. */
const known = ({billpayment}: RootState) => ({...billpayment, transaction_datetime: ''});

/** Asks which kinds of bills can be paid at the moment. */
export function* billpaymentGetChannel(api: Api, action: Of<'billpaymentGetChannelListRequest'>) {
  yield* worker(action, {
    send: () => api.billpaymentGetChannel(),
    store: ({list_billpay, message}) =>
      BillpaymentActions.billpaymentGetChannelListStore.from({list_channel_billpay: list_billpay, message}),
    success,
    error,
  });
}

const unanswered = Object.fromEntries(
  Object.values(PROBLEM).map(problem => [problem, LocaleKeys.error.api.app.client_error]),
);

/** Asks who bills of a kind are paid to. Nobody is told when it fails, and the session goes on. */
export function* billpaymentStoreBiller(api: Api, action: Of<'BillpaymentStoreBillerIdRequest'>) {
  yield* worker(action, {
    send: () => api.BillpaymentGetBiller(action.billerType || 'LOAN_BRAVIK'),
    store: BillpaymentActions.BillpaymentStoreBillerId.from,
    needs: ['biller_id'],
    refusals: 'report',
    problems: unanswered,
    error: () => [],
  });
}

/** Asks about a bill of the bank; no money moves yet. */
export function* Billpayment(api: Api, action: Of<'BillpaymentRequest'>) {
  yield* inquiry(action, {
    sealed: true,
    send: (_, {key}) => api.Billpayment({...action, key}),
    ...parties,
    answers: [{codes: isBillerID}],
    store: BillpaymentActions.BillpaymentStore.from,
    success,
    error,
  });
}

/** Pays the bill of the bank that was asked about. */
export function* BillpaymentPin(api: Api, action: Of<'BillpaymentPin'>) {
  yield* payment(action, {
    sealed: true,
    known,
    send: (_, {seal, key}) => api.BillpaymentPin(seal(action.pin_code), action.reference, key),
    open: wallets,
    store: BillpaymentActions.BillpaymentStoreSuccess.from,
    success,
    error,
  });
}

/** Asks what an electricity customer owes. That may be nothing. */
const inquireElectricity = (authority: Authority) =>
  function* (api: Api, action: Of<`billpaymentRequestInquiry${Authority}`>) {
    yield* inquiry(action, {
      sealed: true,
      send: (_, {seal, key}) => api[`billpaymentInquiry${authority}`](seal(action.customer_id), key),
      ...parties,
      open: [...parties.open, 'customer_id'],
      mayFindNothing: true,
      store: reply => [
        BillpaymentActions[`billpaymentStoreInquiry${authority}`].from(reply),
        BillpaymentActions.billpaymentWarningMessage.from(reply),
      ],
      success,
      error,
    });
  };

/** Pays the electricity bill that was asked about. */
const payElectricity = (authority: Authority) =>
  function* (api: Api, action: Of<`billpaymentRequestConfirm${Authority}`>) {
    yield* payment(action, {
      sealed: true,
      known,
      send: (_, {seal, key}) => api[`billpaymentConfirm${authority}`](action.reference, seal(action.pin_code), key),
      open: [...wallets, 'customer_id'],
      store: reply => [
        BillpaymentActions[`billpaymentStoreConfirm${authority}`].from(reply),
        BillpaymentActions.billpaymentTaxInvoiceStore.from(reply),
      ],
      success,
      error,
    });
  };

export const billpaymentInquiryPEA = inquireElectricity('PEA');
export const billpaymentInquiryMEA = inquireElectricity('MEA');
export const billpaymentConfirmPEA = payElectricity('PEA');
export const billpaymentConfirmMEA = payElectricity('MEA');
