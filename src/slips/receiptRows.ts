/*
 * Turns the record of a movement into the rows of its receipt, from top to bottom. The kind of the
 * movement picks a layout from a table, and the layout builds its rows from small helpers for
 * parties, numbers, amounts and notes. `movementRows` gives these rows alone, and `receiptRows`
 * puts date and time above them. Parts that may be absent come as lists, empty or filled, so that
 * a layout can spread them in place. Captions are translated when a layout runs, so they follow
 * the locale of that moment.
 */
import {type SlipType, TransactionStatusType, TransactionSubTypeId, TransactionTypes} from '@/api/transactionKinds';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import type {PictureName} from '@/img/pictures';
import type {BillLine} from '@/state/billpayment';
import {displayText} from '@/util/displayText';
import {formatComma, toText, type Value} from '@/util/formatter';
import {compareAmounts, showAmount} from '@/util/money';
import {isNotEmpty, listed} from '@/util/objectUtils';
import {baht, type Field, field, note, party, type Row} from './rows';
import type {SlipDetail} from './slipDetail';

/**
 * These are keys and not yet texts: translating them here would fix the language at the moment the
 * module loads.
 */
const {slip, transaction} = LocaleKeys.containers.home.wallet;
const {bill_pay, history, point, loan} = LocaleKeys.containers;

/**
 * Takes the record without its kind, so that a movement of a kind unknown to the client can show
 * its time too. The two texts were written by `slipTime` earlier and keep the language of that
 * moment.
 */
export const dateAndTime = ({transactionDate, transactionTime}: Omit<SlipDetail, 'type'>): Row => ({
  row: 'pair',
  start: field(slip.date, transactionDate),
  end: field(slip.time, transactionTime),
});

const payer = (caption: LocaleKey, {payerName, payerId}: SlipDetail) => party(caption, payerName, payerId);
/**
 * The result is a plain object that layouts spread and then override, for instance with a picture
 * or an ungrouped number. An override has to follow the spread, or the value from here wins.
 */
const payee = (caption: LocaleKey, {payeeName, payeeId}: SlipDetail) => ({
  ...party(caption, payeeName, payeeId),
  prominent: true,
});
/**
 * The value is not grouped like a wallet number, as `party` would do it.
 */
const number = (caption: LocaleKey, value: Value): Row => ({row: 'field', field: field(caption, value)});

/**
 * Expects an amount that is already written out, so the layout decides between `showAmount` and
 * the server's own writing.
 */
const total = (amount: string): Row => ({row: 'amounts', total: baht(slip.total, amount)});
/**
 * Without `above` the row lacks that key altogether, as spreading undefined adds nothing.
 */
export const feeAndTotal = (fee: string, amount: string, above?: Field): Row => ({
  row: 'amounts',
  ...(above && {above}),
  start: baht(transaction.fee, fee),
  total: baht(transaction.total, amount),
});
/** Amount, fee and total of a bill. */
const price = ({net, fee, total: sum}: SlipDetail): Row =>
  feeAndTotal(showAmount(fee), showAmount(sum), baht(history.detail.label.amount, showAmount(net)));
/** What has reached a bank account, as the server writes it. */
export const netAmount = ({net}: Omit<SlipDetail, 'type'>) => baht(history.detail.label.amount, toText(net));

export const badge = ({transactionStutus}: Omit<SlipDetail, 'type'>): readonly Row[] =>
  transactionStutus === TransactionStatusType.Void ? [{row: 'void'}] : [];

/**
 * Texts are cleaned before they are filtered, so one that has nothing left to show is dropped as
 * well. When none remains, the caption goes too: ['10 GB', undefined] gives one line, [undefined]
 * gives no row.
 */
const texts = (caption: LocaleKey, lines: readonly Value[]): readonly Row[] => {
  const shown = lines.map(line => ({text: displayText(line)})).filter(({text}) => text);
  return shown.length > 0 ? [{row: 'lines', caption: translate(caption), lines: shown}] : [];
};
const notes = (detail: SlipDetail) => texts(LocaleKeys.label.often.note, listed(detail.notes));
/**
 * An entry may lack its package or hold null there; its name is then undefined and `texts` drops
 * it.
 */
const packages = ({details}: SlipDetail) =>
  texts(
    bill_pay.mobile_bill.label.package,
    listed(details).map(item => item.package?.package_name),
  );

/**
 * `deferral` matters for 'FC' alone; the caller does the counting because a single debt does not
 * know its place in the bill.
 */
const debtName = ({debt_type, bill_period}: BillLine, deferral: number) => {
  const {bill_period: period, debt_type: kinds} = bill_pay.pea.info.label;
  // Four digits of year and two of month: '256309' gives 2563 and 09. Anything else matches
  // nothing, and the empty list leaves both undefined.
  const [, year, month] = /^(\d{4})(\d\d)$/.exec(toText(bill_period)) ?? [];
  switch (debt_type) {
    case 'FA':
      if (!year) return translate(period);
      // The period comes in the Buddhist era, which is 543 years ahead: English shows 09/2020 for
      // '256309', other locales 09/2563.
      return `${translate(period)} ${month}/${getCurrentLocale() === 'EN' ? Number(year) - 543 : year}`;
    case 'FC':
      return `${translate(kinds.fc)} ${deferral}`;
    case 'F1':
      return translate(kinds.f1);
    // A debt of another type has no name, but `debts` still lists its amount, so the lines keep
    // adding up to what was billed.
    default:
      return '';
  }
};

/** What an electricity bill is made of. Its first charge for putting off a disconnection is numbered 2. */
export const debts = ({details}: Pick<SlipDetail, 'details'>): readonly (Row & {row: 'lines'})[] => {
  // The count runs through the whole bill: for FA, FC, FC it gives the two charges the numbers 2
  // and 3, and other types in between leave it alone.
  let deferral = 1;
  const lines = listed(details).flatMap(debt => {
    // Must come before the name is made, which uses the raised number.
    if (debt.debt_type === 'FC') deferral += 1;
    const line = {text: debtName(debt, deferral), amount: showAmount(debt.total_pay)};
    const fine = {text: translate(bill_pay.mea.info.label.fine), amount: showAmount(debt.total_interest_amount)};
    // A fine stands right under its debt, and just when the interest is above zero: 12.5 gives two
    // lines, '0' or no interest gives one.
    return compareAmounts(debt.total_interest_amount, 0) === 1 ? [line, fine] : [line];
  });
  return lines.length > 0 ? [{row: 'lines', caption: translate(slip.detail), lines}] : [];
};

/**
 * A function rather than fixed rows, because both the record and the locale are known only when a
 * receipt is shown.
 */
type Layout = (detail: SlipDetail) => readonly Row[];

/** What stands under both sides of a transfer between people. */
const transferEnd: Layout = detail => [
  total(showAmount(detail.total)),
  ...note(detail.note),
  {row: 'favorite'},
  ...badge(detail),
];
const walletTransfer: Layout = detail => [
  payer(slip.from_wallet, detail),
  payee(slip.transfer_wallet, detail),
  ...transferEnd(detail),
];

/**
 * Works in two steps: picture and authority are set once while the table below is built, the
 * record comes with each receipt. The customer's row is written out by hand instead of through
 * `party`, which would group the customer number like that of a wallet.
 */
const electricityBill =
  (picture: PictureName, authority: LocaleKey): Layout =>
  detail => [
    payer(slip.from_wallet, detail),
    {...payee(authority, detail), picture},
    {
      row: 'party',
      caption: translate(bill_pay.pea.info.label.ca_ref_slip),
      name: displayText(detail.customer_name),
      id: toText(detail.customer_id),
      address: displayText(detail.customer_address),
    },
    ...debts(detail),
    price(detail),
    ...notes(detail),
  ];

/**
 * Holds keys instead of texts, since these objects are made while the module loads.
 */
interface Operator {
  picture: PictureName;
  service: LocaleKey;
  operator: LocaleKey;
  /** Caption of the number that was paid for. */
  account?: LocaleKey;
}

/**
 * The receiving side shows the service and the operator from the table, not the payee of the
 * record. The number under it is `customer_id`, captioned as a phone number unless the entry names
 * another caption.
 */
const operatorBill =
  ({picture, service, operator, account = LocaleKeys.label.often.phone_number}: Operator): Layout =>
  detail => [
    payer(slip.from_wallet, detail),
    {row: 'party', picture, caption: translate(service), name: translate(operator)},
    number(account, detail.customer_id),
    ...packages(detail),
    price(detail),
    ...notes(detail),
    {row: 'favorite'},
  ];

/**
 * `true` is a reserved word and cannot name a variable, hence the alias.
 */
const {ais, dtac, mobile_bill, true: trueMove} = bill_pay;
const {payment, topup} = mobile_bill.label;

/** What stands on a receipt under date and time, by its kind. */
const layouts: {[Kind in SlipType]?: Layout} = {
  [TransactionSubTypeId.CASH_OUT_WALLET]: walletTransfer,
  [TransactionTypes.TRANSFER]: walletTransfer,
  // Both numbers are put back as they came, over the grouping of `party`: 0898765432 stays so,
  // where a wallet transfer shows 089-876-5432.
  [TransactionSubTypeId.CASH_OUT_PROMPTPAY]: detail => [
    {...payer(slip.from_wallet, detail), id: toText(detail.payerId)},
    {...payee(slip.transfer_promptpay, detail), id: toText(detail.payeeId)},
    ...transferEnd(detail),
  ],
  // Fee and net stay as the server wrote them, and the total alone is reformatted: '0' reads 0
  // Baht, while '1000' reads 1,000.00 Baht.
  [TransactionSubTypeId.CASH_OUT_BULK_PAYMENT]: detail => [
    payer(transaction.from.payment, detail),
    payee(transaction.to.bulk_payment, detail),
    feeAndTotal(toText(detail.fee), showAmount(detail.total), netAmount(detail)),
    ...note(detail.note),
  ],
  // The two references hang on the payee's row, beside the name, instead of taking rows of their
  // own.
  [TransactionTypes.PAYMENT]: detail => [
    payer(transaction.from.payment, detail),
    {
      ...payee(transaction.to.payment, detail),
      references: [field(bill_pay.main.lable.ref_1, detail.ref_no1), field(bill_pay.main.lable.ref_2, detail.ref_no2)],
    },
    feeAndTotal(showAmount(detail.fee), showAmount(detail.total)),
    ...note(detail.note),
    {row: 'favorite'},
  ],
  // The undefined `id` removes the payee's number that `party` has set; the merchant is identified
  // by the row below.
  [TransactionTypes.PROMPTPAY_TAG30]: detail => [
    payer(transaction.from.promptpay_tag30, detail),
    {...payee(transaction.to.merchant, detail), id: undefined},
    number(transaction.merchant_id, detail.ref_no1),
    number(transaction.transaction_id, detail.ref_no2),
    feeAndTotal(showAmount(detail.fee), showAmount(detail.total)),
    ...note(detail.note),
  ],
  // One party without a name: the number under the "from" caption is taken from `payeeId`. The
  // total is not reformatted.
  [TransactionTypes.TOPUP]: detail => [
    party(slip.from_topup, '', detail.payeeId),
    total(toText(detail.total)),
    ...badge(detail),
  ],
  // Reads `payerWallet` and `payeeWallet`, not the ids that other layouts use, and shows both as
  // bare numbers without names.
  [TransactionSubTypeId.TOP_UP_LOAN_DISBUTSEMENT_BRAVIK]: detail => [
    number(slip.from_bravik_bank, detail.payerWallet),
    number(slip.to_wallet, detail.payeeWallet),
    feeAndTotal(showAmount(detail.fee), toText(detail.total)),
  ],
  // The caption joins two translated texts, which a single key cannot give, so it replaces the one
  // from `party`.
  [TransactionSubTypeId.TOP_UP_WALLET]: detail => [
    {...payer(slip.from, detail), caption: `${translate(slip.from)} ${translate(slip.agent)}`},
    payee(slip.topup, detail),
    total(showAmount(detail.total)),
    ...note(detail.note, true),
    ...badge(detail),
  ],

  [TransactionSubTypeId.PAYMENT_PEA]: electricityBill('icPea', bill_pay.pea.info.label.pea1),
  [TransactionSubTypeId.PAYMENT_MEA]: electricityBill('icMea', bill_pay.mea.info.label.mea1),
  [TransactionSubTypeId.TOP_UP_BILLPAY_AIS]: operatorBill({
    picture: 'icAis123',
    service: topup,
    operator: ais.label.title_ais_123,
  }),
  [TransactionSubTypeId.PAYMENT_PACKAGE_AIS]: operatorBill({
    picture: 'icAis',
    service: ais.label.title_package,
    operator: ais.label.title,
  }),
  [TransactionSubTypeId.PAYMENT_BILLPAYMENT_AIS]: operatorBill({
    picture: 'icAis',
    service: payment,
    operator: ais.label.title_ais_bill,
  }),
  [TransactionSubTypeId.PAYMENT_FIBER_AIS]: operatorBill({
    picture: 'icAisFibre',
    service: payment,
    operator: ais.label.title_ais_fiber,
    account: ais.label.account_fiber,
  }),
  [TransactionSubTypeId.TOP_UP_BILLPAY_DTAC]: operatorBill({
    picture: 'icDtac',
    service: topup,
    operator: dtac.label.title_dtac,
  }),
  [TransactionSubTypeId.TOP_UP_BILLPAY_TRUEMOVE]: operatorBill({
    picture: 'icTrue',
    service: topup,
    operator: trueMove.label.title_truemove_h,
  }),
  [TransactionSubTypeId.PAYMENT_PACKAGE_TRUEMOVE]: operatorBill({
    picture: 'icTrue',
    service: trueMove.label.title_package,
    operator: trueMove.label.title_truemove_h,
  }),

  [TransactionTypes.LOAN_REPAYMENT]: detail => [
    payer(transaction.from.repayment, detail),
    payee(transaction.to.repayment, detail),
    number(loan.loan_repayment.modal.ref1, detail.ref_no1),
    number(loan.loan_repayment.modal.ref2, detail.ref_no2),
    feeAndTotal(showAmount(detail.fee), showAmount(detail.total)),
    ...note(detail.note),
  ],
  // The side that asks for the money comes first, so payee and payer trade places, and `prominent`
  // is turned round with them to mark the payer. `as const` keeps 'lines' a literal type, which
  // `Row` demands.
  [TransactionSubTypeId.CREATE_REQUEST_TO_PAY]: detail => [
    {...payee(transaction.from.request_to_pay, detail), prominent: false},
    {...payer(transaction.to.request_to_pay, detail), prominent: true},
    number(slip.due_date, detail.dueDate),
    total(showAmount(detail.total)),
    ...(detail.editAmount ? [{row: 'lines', lines: [{text: translate(slip.edit_amount)}]} as const] : []),
    ...note(detail.note),
  ],
  // The first reference decides for both: when it is empty, the second is not shown either.
  [TransactionSubTypeId.CASH_OUT_REQUEST_TO_PAY]: detail => [
    payer(transaction.from.request_to_pay_transaction, detail),
    payee(transaction.to.request_to_pay_transaction, detail),
    ...(isNotEmpty(detail.ref_no1)
      ? [number(bill_pay.main.lable.ref_1, detail.ref_no1), number(bill_pay.main.lable.ref_2, detail.ref_no2)]
      : []),
    feeAndTotal(showAmount(detail.fee), showAmount(detail.total)),
    ...note(detail.note),
  ],
  // The amount is in points, so it goes through `field` with its own unit; `total` would append
  // baht.
  [TransactionTypes.REDEEM_POINT]: detail => [
    payer(slip.from_wallet, detail),
    {row: 'amounts', total: field(point.slip.label.amount, `${formatComma(detail.total)} ${translate(slip.point)}`)},
    {row: 'lines', lines: [{text: translate(point.slip.label.warning)}]},
    ...note(detail.note),
  ],
};

/**
 * Redeemed points have a heading of their own; all other kinds share one.
 */
export const receiptTitle = ({type}: SlipDetail) =>
  translate(type === TransactionTypes.REDEEM_POINT ? slip.header_redeem : slip.header);

/** The receipt without its date and time. */
export const movementRows: Layout = detail => layouts[detail.type]?.(detail) ?? [];

/**
 * A kind without a layout gives an empty list, never a lone date, so an empty result means that
 * there is no receipt to show.
 */
export const receiptRows: Layout = detail => {
  const rows = movementRows(detail);
  return rows.length > 0 ? [dateAndTime(detail), ...rows] : [];
};
