/*
 * Turns the details of a payment that is about to be made into the title and rows of the
 * confirmation panel. The type picks an entry of panels, which holds the title, the caption of the
 * paying side and a function for the rest. confirmRows puts the payer first and appends what that
 * function returns. The functions run on each call, so their texts follow the current language.
 * The order of the rows matters to TransactionConfirmModal, which splits them at the first
 * "amounts" row.
 */
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {displayText} from '@/util/displayText';
import {formatComma, toText, type Value} from '@/util/formatter';
import {showAmount} from '@/util/money';
import {isNotEmpty} from '@/util/objectUtils';
import {baht, field, note, party, type Row} from './rows';

/**
 * What the panel asks the user to check. Empty values show as empty lines; references and a fee that a movement never
 * has are left out.
 */
export interface ConfirmDetail {
  /**
   * Without it the title is empty and the payer is the single row.
   */
  type?: TransactionConfirmType;
  payer_name?: Value;
  payer_wallet?: Value;
  payee_name?: Value;
  payee_wallet?: Value;
  /**
   * For "PAYMENT" and "REPAYMENT" undefined leaves both references out, while an empty string
   * keeps them. "REQUEST_TO_PAY_TRANSACTION" leaves them out in either case.
   */
  ref_no1?: Value;
  ref_no2?: Value;
  /** As it is shown. */
  fee?: Value;
  /** As it is shown; for "EWALLET", "PROMPTPAY" and "TOPUP" the panel writes it with separators itself. */
  total?: Value;
  /** When a request is due, as it is shown. */
  due_date?: string;
  /** The payer of a request may change the amount. */
  editAmount?: boolean;
  /**
   * Read for "REQUEST_TO_PAY_TRANSACTION" alone; the other panels ignore it.
   */
  note?: Value;
}

/**
 * The three groups are keyed by kind of movement; what remains in texts are single captions that
 * several panels share.
 */
const {confirm, from, to, ...texts} = LocaleKeys.containers.home.wallet.transaction;
const {label} = LocaleKeys.components.modal;
const {lable} = LocaleKeys.containers.bill_pay.main;
const {modal: loan} = LocaleKeys.containers.loan.loan_repayment;

/**
 * The receiving side, marked as prominent to set it apart from the payer, whose row carries no
 * such mark.
 */
const payee = (caption: LocaleKey, {payee_name, payee_wallet}: ConfirmDetail) => ({
  ...party(caption, payee_name, payee_wallet),
  prominent: true,
});

/**
 * The first reference decides for both: when it is undefined, the second is not shown either.
 */
const withReferences = (caption: LocaleKey, detail: ConfirmDetail, ref1: LocaleKey, ref2: LocaleKey): Row => ({
  ...payee(caption, detail),
  references: detail.ref_no1 === undefined ? undefined : [field(ref1, detail.ref_no1), field(ref2, detail.ref_no2)],
});

/**
 * Writes the amount as it is given, so a caller that holds a bare number has to format it first,
 * as "EWALLET" does with showAmount.
 */
const total = (amount: Value): Row => ({row: 'amounts', total: baht(texts.total, toText(amount))});
/**
 * A fee of "0" is still shown, because undefined alone leaves it out.
 */
const feeAndTotal = (detail: ConfirmDetail): Row => ({
  row: 'amounts',
  start: detail.fee === undefined ? undefined : field(texts.fee, detail.fee),
  total: baht(texts.total, toText(detail.total)),
});

/**
 * The common shape of an entry. Title and payer are locale keys, translated when the panel is
 * asked for and not when the module loads.
 */
interface Panel {
  title: LocaleKey;
  payer: LocaleKey;
  /** What stands under the paying side. */
  rows: (detail: ConfirmDetail) => readonly Row[];
}

/**
 * The keys of this object make up TransactionConfirmType, so a new entry extends the type by
 * itself. That is why it is checked with "satisfies": an annotation as a Record would widen the
 * keys to string.
 */
const panels = {
  CASH_IN: {
    title: confirm.cashin,
    payer: from.cashin,
    // The total stands in a "lines" row here. TransactionConfirmModal finds no "amounts" row to
    // keep in place, so everything goes into its upper scrolling part.
    rows: detail => [
      payee(to.cashin, detail),
      {
        row: 'lines',
        lines: [
          {text: translate(texts.topup_with), amount: translate(texts.cash)},
          {text: translate(texts.total), amount: toText(detail.total)},
        ],
      },
    ],
  },
  PAYMENT: {
    title: confirm.payment,
    payer: from.payment,
    rows: detail => [withReferences(to.payment, detail, lable.ref_1, lable.ref_2), feeAndTotal(detail)],
  },
  REPAYMENT: {
    title: confirm.repayment,
    payer: from.repayment,
    rows: detail => [withReferences(to.repayment, detail, loan.ref1, loan.ref2), feeAndTotal(detail)],
  },
  EWALLET: {
    title: confirm.ewallet,
    payer: from.ewallet,
    rows: detail => [payee(to.ewallet, detail), total(showAmount(detail.total))],
  },
  PROMPTPAY: {
    title: confirm.promptpay,
    payer: from.promptpay,
    rows: detail => [payee(to.promptpay, detail), total(formatComma(detail.total))],
  },
  PROMPTPAY_TAG30: {
    title: confirm.promptpay_tag30,
    payer: from.promptpay_tag30,
    rows: detail => [
      payee(label.merchant, detail),
      {row: 'field', field: field(label.merchant_id, detail.ref_no1)},
      {row: 'field', field: field(label.transaction_id, detail.ref_no2)},
      feeAndTotal(detail),
    ],
  },
  TOPUP: {
    title: confirm.topup,
    payer: from.topup,
    // A top-up names no receiving side, which leaves two rows in all: the payer and the total.
    rows: detail => [total(showAmount(detail.total))],
  },
  TOPUP_LOAN: {
    title: confirm.topup_loan,
    payer: from.topup_loan,
    rows: detail => [payee(to.topup_loan, detail), feeAndTotal(detail)],
  },
  BULKPAYMENT: {
    title: confirm.bulk_payment,
    payer: from.bulk_payment,
    rows: detail => [payee(to.bulk_payment, detail), feeAndTotal(detail)],
  },
  REQUEST_TO_PAY: {
    title: confirm.request_to_pay,
    payer: from.request_to_pay,
    // The due date takes the place where other panels show a fee. The remark about changing the
    // amount must follow the "amounts" row to be drawn below it.
    rows: detail => [
      payee(to.request_to_pay, detail),
      {
        row: 'amounts',
        start: field(texts.due_date, detail.due_date),
        total: baht(texts.total, toText(detail.total)),
        small: true,
      },
      ...(detail.editAmount ? [{row: 'lines', lines: [{text: translate(texts.edit_amount)}]} as const] : []),
    ],
  },
  REQUEST_TO_PAY_TRANSACTION: {
    title: confirm.request_to_pay_transaction,
    payer: from.request_to_pay_transaction,
    // Note and references come after the amounts, which puts them in the modal's lower scrolling
    // part. Once the first reference is filled in, both are mapped, so an empty second one still
    // takes a line.
    rows: detail => [
      payee(to.request_to_pay_transaction, detail),
      feeAndTotal(detail),
      ...note(detail.note),
      ...(isNotEmpty(detail.ref_no1)
        ? [{row: 'lines', lines: [detail.ref_no1, detail.ref_no2].map(text => ({text: displayText(text)}))} as const]
        : []),
    ],
  },
} satisfies Record<string, Panel>;

/** The kind of a confirmation. These are texts of the panel alone, not the codes of the server. */
export type TransactionConfirmType = keyof typeof panels;

export const confirmTitle = ({type}: ConfirmDetail) => (type ? translate(panels[type].title) : '');

export const confirmRows = (detail: ConfirmDetail): readonly Row[] => {
  // The annotation gives all the entries one common type; without it each would keep its own
  // narrower one from "satisfies".
  const panel: Panel | undefined = detail.type && panels[detail.type];
  return [party(panel?.payer, detail.payer_name, detail.payer_wallet), ...(panel?.rows(detail) ?? [])];
};
