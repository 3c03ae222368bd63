/*
 * Carries out the requests of this feature: each worker calls one path of the API and stores the
 * reply in the billpayment state. Two small workers per kind of list fetch what is on offer, while
 * inquiries and payments are made by two factories that take the path and the store action. The
 * inquiry comes first, because the payment sends the reference that it stored. The shared helpers
 * that are called with yield* do the sending and storing, so the code here only says what differs.
 */
import type {BillpaymentApi} from '@/api/services/billpayment';
import {MobileBillTypeMaster} from '@/api/transactionKinds';
import {BillpaymentActions} from '@/state/billpayment';
import type {Action} from '@/state/defineSlice';
import {addAmounts} from '@/util/money';
import {inquiry, parties, payment} from '@/workflow/payment';
import {worker} from '@/workflow/worker';

type Api = typeof BillpaymentApi;
/**
 * The type of the action that a creator makes, looked up by the creator's name.
 */
type Of<Creator extends keyof typeof BillpaymentActions> = ReturnType<(typeof BillpaymentActions)[Creator]>;

const {BillpaymentSuccess: success, BillpaymentError: error} = BillpaymentActions;
/**
 * The fields of a payment's reply that arrive sealed and are named for opening.
 */
const secrets = ['payer_wallet', 'payee_wallet', 'customer_id'] as const;

/** Asks how much a prepaid number can be topped up with. */
export function* billpaymentGetPrices(api: Api, action: Of<'billpaymentGetPriceRequest'>) {
  // Two operators are tested for by name, and any other type goes to the AIS path. A new operator
  // needs its own test here, or its numbers would be sent to AIS.
  const {DTAC, TRUE_MOVE} = MobileBillTypeMaster;
  yield* worker(action, {
    send: () => {
      const {phone_no, type_action} = action;
      if (type_action === DTAC) return api.billpaymentGetPricesDtac(phone_no);
      if (type_action === TRUE_MOVE) return api.billpaymentGetPricesTrueMove(phone_no);
      return api.billpaymentGetPricesAIS(phone_no);
    },
    store: BillpaymentActions.billpaymentGetPriceStore.from,
    success,
    error,
  });
}

/** Asks which packages a number can buy. */
export function* billpaymentGetPackageAis(api: Api, action: Of<'billpaymentAisGetPackageRequest'>) {
  // Only the number is sent; the reply goes to the store through the action for AIS packages.
  yield* worker(action, {
    send: () => api.billpaymentGetPackageAIS(action.phone_no),
    store: BillpaymentActions.billpaymentAisGetPackageStore.from,
    success,
    error,
  });
}

/**
 * The same request for the other operator that sells packages, with its own path and store action.
 */
export function* billpaymentGetPackageTrueMove(api: Api, action: Of<'billpaymentTrueMoveGetPackageRequest'>) {
  yield* worker(action, {
    send: () => api.billpaymentGetPackageTrueMove(action.phone_no),
    store: BillpaymentActions.billpaymentTrueMoveGetPackageStore.from,
    success,
    error,
  });
}

// What is bought from an operator is priced and paid in the same two steps, whatever it is. Only the paths and the
// names of the actions differ. The actions are not one, since a new one of a kind ends the worker of the last.

type Fields<A extends Action> = Partial<Omit<A, keyof Action>>;
/**
 * The store action of one product stands for those of all, as the replies are handled alike. The
 * fields are optional, so the code must cope with a reply that leaves some out.
 */
type Bill = Fields<Of<'billpaymentAisTopupInquiryStore'>>;
type Receipt = Fields<Of<'billpaymentAisTopupConfirmStore'>>;

/** Asks what a purchase costs; no money moves yet. */
const priced = <A extends Action>(
  ask: (api: Api, action: A) => ReturnType<Api['billpaymentInquiryTopupAIS']>,
  store: (bill: Bill) => Action,
) =>
  function* (api: Api, action: A) {
    // The list to open is written after the spread because it replaces the one in parties. It
    // repeats those names and adds the customer's number, which would otherwise stay sealed in the
    // state.
    yield* inquiry(action, {
      send: () => ask(api, action),
      ...parties,
      open: [...parties.open, 'customer_id'],
      // A total from the server is kept as it is, and only a missing or null one is worked out: an
      // amount of 100 and a fee of 10.5 give 110.5. A fee that is missing or empty counts as 0 in
      // that sum. The total is written after the spread, so that it replaces the one in the reply.
      store: reply => store({...reply, total: reply.total ?? addAmounts(reply.amount, reply.fee || 0)}),
      success,
      error,
    });
  };

/** Pays for what was priced. */
const paid = (ask: (api: Api) => Api['billpaymentConfirmTopupAIS'], store: (receipt: Receipt) => Action) =>
  function* (api: Api, action: Action & {reference: string; pin_code: string}) {
    // The reply is joined by what the state already knows of the bill, such as the amounts from
    // the inquiry, so the order of inquiry and payment matters here too.
    yield* payment(action, {
      sealed: true,
      // The time is that of an earlier payment.
      known: ({billpayment}) => ({...billpayment, transaction_datetime: ''}),
      // The PIN is sealed before it goes out, and the key is sent along as the last argument. The
      // method is first taken from the API and then called on its own, so it can't rely on being
      // called as a member of it.
      send: (_, {seal, key}) => ask(api)(seal(action.pin_code), action.reference, key),
      open: secrets,
      // Two actions are made from one reply: the first stores the receipt, the second the tax
      // invoice, which has an action of its own and is also cleared on its own.
      store: reply => [store(reply), BillpaymentActions.billpaymentTaxInvoiceStore(reply.tax_invoice)],
      success,
      error,
    });
  };

/**
 * The type written on the action settles which request the factory's worker accepts.
 */
export const billpaymentInquiryTopupAis = priced(
  (api: Api, {phone_no, amount}: Of<'billpaymentAisTopupInquiryRequest'>) =>
    api.billpaymentInquiryTopupAIS(phone_no, amount),
  BillpaymentActions.billpaymentAisTopupInquiryStore.from,
);
/**
 * A package is named by its id next to the amount, and its fee is sent back with the inquiry.
 */
export const billpaymentInquiryPackageAis = priced(
  (api: Api, {phone_no, amount, package_id, trans_fee}: Of<'billpaymentAisPackageInquiryRequest'>) =>
    api.billpaymentInquiryPackageAIS(phone_no, amount, package_id, trans_fee),
  BillpaymentActions.billpaymentAisPackageInquiryStore.from,
);
/**
 * Only the number is sent, since the amount of a bill is in the reply.
 */
export const billpaymentInquiryBillerAis = priced(
  (api: Api, {phone_no}: Of<'billpaymentAisBillerInquiryRequest'>) => api.billpaymentInquiryBillerAIS(phone_no),
  BillpaymentActions.billpaymentAisBillerInquiryStore.from,
);
/**
 * The fibre account travels in the field for the phone number, as the look-up of each product
 * takes one number.
 */
export const billpaymentInquiryIntenetAis = priced(
  (api: Api, {phone_no}: Of<'billpaymentAisIntenetInquiryRequest'>) => api.billpaymentInquiryIntenetAIS(phone_no),
  BillpaymentActions.billpaymentAisIntenetInquiryStore.from,
);
export const billpaymentInquiryTopupTrueMove = priced(
  (api: Api, {phone_no, amount}: Of<'billpaymentTrueMoveTopupInquiryRequest'>) =>
    api.billpaymentInquiryTopupTrueMove(phone_no, amount),
  BillpaymentActions.billpaymentTrueMoveTopupInquiryStore.from,
);
export const billpaymentInquiryPackageTrueMove = priced(
  (api: Api, {phone_no, amount, package_id, trans_fee}: Of<'billpaymentTrueMovePackageInquiryRequest'>) =>
    api.billpaymentInquiryPackageTrueMove(phone_no, amount, package_id, trans_fee),
  BillpaymentActions.billpaymentTrueMovePackageInquiryStore.from,
);
export const billpaymentInquiryTopupDtac = priced(
  (api: Api, {phone_no, amount}: Of<'billpaymentDtacTopupInquiryRequest'>) =>
    api.billpaymentInquiryTopupDtac(phone_no, amount),
  BillpaymentActions.billpaymentDtacTopupInquiryStore.from,
);

/**
 * The payments differ only in the method and the store action, so the two in each pair must belong
 * to the same product.
 */
export const billpaymentConfirmTopupAis = paid(
  api => api.billpaymentConfirmTopupAIS,
  BillpaymentActions.billpaymentAisTopupConfirmStore.from,
);
export const billpaymentConfirmPackageAis = paid(
  api => api.billpaymentConfirmPackageAIS,
  BillpaymentActions.billpaymentAisPackageConfirmStore.from,
);
export const billpaymentConfirmBillerAis = paid(
  api => api.billpaymentConfirmBillerAIS,
  BillpaymentActions.billpaymentAisBillerConfirmStore.from,
);
export const billpaymentConfirmIntenetAis = paid(
  api => api.billpaymentConfirmIntenetAIS,
  BillpaymentActions.billpaymentAisIntenetConfirmStore.from,
);
export const billpaymentConfirmTopupTrueMove = paid(
  api => api.billpaymentConfirmTopupTrueMove,
  BillpaymentActions.billpaymentTrueMoveTopupConfirmStore.from,
);
export const billpaymentConfirmPackageTrueMove = paid(
  api => api.billpaymentConfirmPackageTrueMove,
  BillpaymentActions.billpaymentTrueMovePackageConfirmStore.from,
);
/**
 * The name has "True" in it, but both the method and the store action are those of Dtac.
 */
export const billpaymentConfirmTopupTrueDtac = paid(
  api => api.billpaymentConfirmTopupDtac,
  BillpaymentActions.billpaymentDtacTopupConfirmStore.from,
);
