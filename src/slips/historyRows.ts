/*
 * Turns a slip of the history into the title and rows of its receipt. Each kind of movement has a
 * list of parts, small functions that take the slip and return some rows or none; historyRows
 * finds the list, puts date and time first and joins the results in order. Bills and loan
 * repayments borrow the rows of the fresh receipt through asPaid. The tables are built once, when
 * the module loads: the special layouts first, then the usual one for kinds still without any.
 */
import {TransactionSubTypeId as Kind, type SlipType, TransactionTypes} from '@/api/transactionKinds';
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {displayText} from '@/util/displayText';
import {formatterMarkCreditCard, formatWalletID, toText, type Value} from '@/util/formatter';
import {showAmount} from '@/util/money';
import {isNotEmpty} from '@/util/objectUtils';
import type {HistorySlip} from './historySlip';
import {badge, dateAndTime, feeAndTotal, movementRows, netAmount} from './receiptRows';
import {baht, field, type Party, party, type Row} from './rows';

const {slip, transaction} = LocaleKeys.containers.home.wallet;
const {bill_pay, transfer} = LocaleKeys.containers;

/**
 * A part with nothing to show returns an empty list, which vanishes when the results are joined,
 * so layouts need no conditions of their own.
 */
type Part = (detail: HistorySlip) => readonly Row[];

/** Most numbers come as they are to be shown. */
const side = (caption: LocaleKey, name: Value, id: Value): Party => ({...party(caption, name, ''), id: toText(id)});
/**
 * Prints the payer's id just as the slip holds it.
 */
const from =
  (caption: LocaleKey): Part =>
  ({payerName, payerId}) => [side(caption, payerName, payerId)];
/**
 * Passes the id through party, which groups its digits: "999000123456789" becomes
 * "999-00-0-12345678-9".
 */
const fromWallet =
  (caption: LocaleKey): Part =>
  ({payerName, payerId}) => [party(caption, payerName, payerId)];
/**
 * The receiving side; its id is printed as it stands, and the row is marked prominent as on the
 * confirmation panel.
 */
const to =
  (caption: LocaleKey): Part =>
  ({payeeName, payeeId}) => [{...side(caption, payeeName, payeeId), prominent: true}];

/** From the account behind a top-up, as `write` shows its number. */
const fromAccount =
  (write: (id: Value) => string): Part =>
  ({payerId}) => [{row: 'field', field: field(slip.from_topup, write(payerId))}];

/**
 * The total is written as the slip has it, with no formatting here, unlike the fee in the next
 * part.
 */
const total: Part = detail => [{row: 'amounts', total: baht(slip.total, toText(detail.total))}];
/**
 * The slip's total is renamed because the part above already has that name.
 */
const feeTotal: Part = ({fee, total: sum}) => [feeAndTotal(showAmount(fee), toText(sum))];
/**
 * Adds the net amount to fee and total, for the bulk payment, the one layout that lists this part.
 */
const netFeeTotal: Part = detail => [feeAndTotal(showAmount(detail.fee), toText(detail.total), netAmount(detail))];

/**
 * Takes the caption as an argument because one kind of top-up heads its note differently.
 */
const noteUnder =
  (caption: LocaleKey): Part =>
  detail => {
    // The test is made on the finished field, so a note that displayText turns into nothing gives
    // no row.
    const shown = field(caption, displayText(detail.note));
    return shown.value ? [{row: 'field', field: shown}] : [];
  };
const note = noteUnder(slip.note);

/**
 * The first reference decides whether there is a row, and empty ones are filtered out of it: "A1"
 * and "B2" give two lines, "A1" alone gives one, and "B2" alone gives no row.
 */
const references: Part = ({ref_no1, ref_no2}) => {
  const lines = [ref_no1, ref_no2].filter(isNotEmpty).map(text => ({text: toText(text)}));
  return isNotEmpty(ref_no1) ? [{row: 'lines', lines}] : [];
};

const payeeAndReferences: Part = ({payeeName, payeeId, ref_no1, ref_no2}) => {
  const {ref_1, ref_2} = bill_pay.main.lable;
  // Unlike in the part above, either reference is enough here, and both fields are then passed on
  // under their captions.
  const hasReferences = isNotEmpty(ref_no1) || isNotEmpty(ref_no2);
  return [
    {
      ...side(transaction.to.payment, payeeName, payeeId),
      prominent: true,
      ...(hasReferences && {references: [field(ref_1, ref_no1), field(ref_2, ref_no2)]}),
    },
  ];
};

/** As the receipt was when the movement was made, without the box "Add to Favorite". */
const asPaid =
  (type?: SlipType): Part =>
  detail =>
    movementRows({...detail, type: type ?? (detail.type as SlipType)}).filter(({row}) => row !== 'favorite');

/** What stands on the receipt of a past movement under date and time. */
const layouts: [SlipType[], Part[]][] = [
  [[Kind.CASH_IN_WALLET], [from(slip.from_wallet), to(slip.transfer_wallet), total, badge, note]],
  [
    [Kind.CASH_OUT_WALLET, Kind.CASH_IN_MERCHANT_SETTLEMENT],
    [from(slip.from_wallet), to(slip.transfer_wallet), total, note, references, badge],
  ],
  [[Kind.CASH_IN_PROMPTPAY], [from(slip.from), to(slip.transfer_wallet), total, note, badge]],
  [[Kind.CASH_OUT_PROMPTPAY], [from(slip.from_wallet), to(slip.transfer_promptpay), total, note, badge]],
  [
    [Kind.CASH_OUT_BULK_PAYMENT],
    [fromWallet(transaction.from.payment), to(transaction.to.bulk_payment), netFeeTotal, note],
  ],

  [[Kind.CASH_IN_ADJUST_IN], [from(slip.from_orvane), to(slip.transfer_wallet), total, note, references, badge]],
  [
    [Kind.ADJUST_WALLET_IN_CANCEL_MEA, Kind.CASH_BACK],
    [from(slip.from_orvane), to(slip.transfer_wallet), total, note, badge],
  ],
  [[Kind.CASH_OUT_ADJUST_WELLAET], [from(slip.from_wallet), to(slip.to_orvane), total, note, references, badge]],

  [[Kind.TOP_UP_WALLET], [from(slip.from_wallet), to(slip.topup), total, note, badge]],
  [[Kind.TOP_UP_PROMPTPAY], [from(slip.from_wallet), to(slip.topup), total, noteUnder(transfer.slip.saveslip), badge]],
  [[Kind.TOP_UP_ATM], [fromAccount(formatterMarkCreditCard), total, badge]],
  [[TransactionTypes.TOPUP], [fromAccount(formatWalletID), total, badge]],

  [
    [
      Kind.PAYMENT_WALLET,
      Kind.CASH_OUT_RTP_WALLET,
      Kind.CASH_OUT_RTP_BRAVIK_LOAN,
      Kind.CASH_IN_PROMPTPAY_TAG30,
      Kind.CASH_OUT_PROMPTPAY_TAG30_ON_US,
      Kind.CASH_OUT_PROMPTPAY_TAG30_OF_US,
    ],
    [fromWallet(slip.from_wallet), payeeAndReferences, feeTotal, note, badge],
  ],
  [[Kind.PAYMENT_PROMPTPAY], [from(slip.from_wallet), to(slip.pay_to), total, note, badge]],
  [
    [Kind.CASH_OUT_REQUEST_TO_PAY],
    [
      from(transaction.from.request_to_pay_transaction),
      to(transaction.to.request_to_pay_transaction),
      total,
      note,
      references,
      badge,
    ],
  ],
  [
    [Kind.PAYMENT_PEA, Kind.PAYMENT_MEA, Kind.PAYMENT_BILLPAYMENT_AIS, Kind.PAYMENT_FIBER_AIS],
    [asPaid(), badge],
  ],
  [
    [Kind.PAYMENT_PACKAGE_AIS, Kind.PAYMENT_PACKAGE_TRUEMOVE],
    [asPaid(), badge],
  ],
  [
    [Kind.TOP_UP_BILLPAY_AIS, Kind.PAYMENT_BILLPAY_AIS],
    [asPaid(Kind.TOP_UP_BILLPAY_AIS), badge],
  ],
  [
    [Kind.TOP_UP_BILLPAY_DTAC, Kind.PAYMENT_BILLPAY_DTAC],
    [asPaid(Kind.TOP_UP_BILLPAY_DTAC), badge],
  ],
  [
    [Kind.TOP_UP_BILLPAY_TRUEMOVE, Kind.PAYMENT_BILLPAY_TRUEMOVE],
    [asPaid(Kind.TOP_UP_BILLPAY_TRUEMOVE), badge],
  ],

  [
    [Kind.TOP_UP_LOAN_DISBUTSEMENT_BRAVIK, Kind.TOP_UP_LOAN_REVIVING_BRAVIK],
    [from(slip.from_wallet), to(slip.transfer_wallet), total, badge],
  ],
  [
    [Kind.CASH_OUT_LOAN_DISBUTSEMENT_BRAVIK, Kind.CASH_OUT_LOAN_REVIVING_BRAVIK],
    [asPaid(TransactionTypes.LOAN_REPAYMENT), badge],
  ],
];

/**
 * Each layout is spread out to one entry for every kind it lists, all pointing to the same parts.
 * Should a kind be listed twice, the later layout wins.
 */
const byKind = new Map<Value, Part[]>(layouts.flatMap(([kinds, parts]) => kinds.map(kind => [kind, parts])));

/** For the rarer kinds of the service's vocabulary. */
const usual = [from(slip.from), to(slip.to), feeTotal, note, badge];
// Has to run after the special layouts are in the map, as the check keeps them from being
// overwritten. It also makes sure that every kind in the vocabulary has some layout.
for (const kind of [...Object.values(Kind), TransactionTypes.REDEEM]) if (!byKind.has(kind)) byKind.set(kind, usual);

export const historyRows = (detail: HistorySlip): readonly Row[] => {
  const parts = byKind.get(detail.type);
  // A type outside the map gives no rows at all, not even date and time.
  return parts ? [dateAndTime(detail), ...parts.flatMap(part => part(detail))] : [];
};

/**
 * The exceptions alone; every other kind has the ordinary title.
 */
const titles = new Map<Value, LocaleKey>([
  [Kind.CASH_IN_ADJUST_IN, slip.header_adjust],
  [Kind.ADJUST_WALLET_IN_CANCEL_MEA, slip.header_adjust],
  [Kind.CASH_OUT_ADJUST_WELLAET, slip.header_adjust],
  [Kind.CASH_BACK, slip.header_cashback],
]);

/**
 * A kind missing from the table falls back without an error: "0314" reads "Cashback Complete",
 * "0117" reads "Transfer Complete".
 */
export const historyTitle = ({type}: HistorySlip) => translate(titles.get(type) ?? slip.header);
