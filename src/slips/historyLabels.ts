/*
 * Names a movement for the lists of the history, by the direction of the money and the kind of
 * movement. Two Maps, one for each direction, hold functions and not finished texts, so the names
 * that need translating are looked up in the current language on every call. A kind without an
 * entry gives undefined, and the caller chooses what to show instead.
 */
import {TransactionSubTypeId as Kind} from '@/api/transactionKinds';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';

const {loan_rv_topup, loan_rv_payment} = LocaleKeys.containers.history.list.label;

/** The service calls its movements by the same names in every language. */
const named = (name: string, ...kinds: string[]) => kinds.map(kind => [kind, () => name] as const);

/**
 * These kinds have the same name in both directions and are spread into both Maps. One that
 * belongs to a single direction goes into that Map alone: "0215" is "Adjust Wallet" among money
 * out and has no name among money in.
 */
const shared = [
  ...named('Wallet', Kind.CASH_IN_WALLET, Kind.CASH_OUT_WALLET, Kind.CASH_OUT_REQUEST_TO_PAY),
  ...named(
    'PromptPay',
    Kind.CASH_IN_PROMPTPAY,
    Kind.CASH_OUT_PROMPTPAY,
    Kind.CASH_OUT_PROMPTPAY_TAG30_ON_US,
    Kind.CASH_OUT_PROMPTPAY_TAG30_OF_US,
  ),
  ...named('Top Up', Kind.TOP_UP_WALLET, Kind.TOP_UP_PROMPTPAY),
  ...named('Payment', Kind.PAYMENT_WALLET, Kind.PAYMENT_PROMPTPAY),
  ...named('Bulk Payment', Kind.CASH_OUT_BULK_PAYMENT),
];

/**
 * A Map finds nothing but its own entries, so a kind such as "constructor" gives no label, where a
 * plain object would return an inherited member. Keys are compared without conversion: the number
 * 205 does not match "0205".
 */
const labels = {
  in: new Map<unknown, () => string>([
    ...shared,
    ...named('PromptPay', Kind.CASH_IN_PROMPTPAY_TAG30),
    ...named('Adjust Wallet', Kind.CASH_IN_ADJUST_IN, Kind.ADJUST_WALLET_IN_CANCEL_MEA),
    ...named('Top Up', Kind.TOP_UP_ATM, Kind.CASH_IN_MERCHANT_SETTLEMENT),
    ...named('Bravik Loan', Kind.TOP_UP_LOAN_DISBUTSEMENT_BRAVIK),
    [Kind.TOP_UP_LOAN_REVIVING_BRAVIK, () => translate(loan_rv_topup)],
    ...named('Cashback', Kind.CASH_BACK),
  ]),
  out: new Map<unknown, () => string>([
    ...shared,
    ...named('Adjust Wallet', Kind.CASH_OUT_ADJUST_WELLAET),
    ...named('Top Up', Kind.TOP_UP_BILLPAY_AIS, Kind.TOP_UP_BILLPAY_DTAC, Kind.TOP_UP_BILLPAY_TRUEMOVE),
    ...named(
      'Payment',
      Kind.CASH_OUT_LOAN_DISBUTSEMENT_BRAVIK,
      Kind.CASH_OUT_RTP_WALLET,
      Kind.CASH_OUT_RTP_BRAVIK_LOAN,
    ),
    [Kind.CASH_OUT_LOAN_REVIVING_BRAVIK, () => translate(loan_rv_payment)],
    ...named(
      'Bill Payment',
      Kind.PAYMENT_PEA,
      Kind.PAYMENT_MEA,
      Kind.PAYMENT_BILLPAYMENT_AIS,
      Kind.PAYMENT_FIBER_AIS,
      Kind.PAYMENT_PACKAGE_AIS,
      Kind.PAYMENT_PACKAGE_TRUEMOVE,
      Kind.PAYMENT_BILLPAY_AIS,
      Kind.PAYMENT_BILLPAY_DTAC,
      Kind.PAYMENT_BILLPAY_TRUEMOVE,
    ),
  ]),
};

/** What a list calls a movement of this kind; nothing where it is only an "Other" one. */
export const historyLabel = (direction: keyof typeof labels, kind: unknown) => labels[direction].get(kind)?.();
