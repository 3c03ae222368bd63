import type {SlipType} from '@/api/transactionKinds';
import {getCurrentLocale} from '@/i18n/locale';
import type {BillLine} from '@/state/billpayment';
import type {TaxInvoice} from '@/state/records';
import {convertLanguageDate, extractDateAndTime, mapTimezone, type ServerTime} from '@/util/dates';
import type {Value} from '@/util/formatter';
import {isNotEmpty} from '@/util/objectUtils';

/** The record of a finished movement. Its receipt shows what the kind calls for; the rest may be missing. */
export interface SlipDetail {
  type: SlipType;
  /** Number of the transaction. */
  referenceNo?: Value;
  tax?: Value;
  /** As they are shown: see `slipTime`. */
  transactionDate?: string;
  transactionTime?: string;
  payerName?: Value;
  /** Numbers of wallets, phones and accounts; the receipt writes them in groups where its kind wants that. */
  payerId?: Value;
  payerWallet?: Value;
  payeeName?: Value;
  payeeId?: Value;
  payeeWallet?: Value;
  /** The amount as the server sent it. */
  total?: Value;
  /** The amount without the fee. */
  net?: Value;
  fee?: Value;
  note?: Value;
  ref_no1?: Value;
  ref_no2?: Value;
  /** The number that a bill was paid for: an electricity customer, a phone, a fibre account. */
  customer_id?: Value;
  customer_name?: Value;
  customer_address?: Value;
  details?: readonly BillLine[];
  notes?: readonly string[];
  /** When a request to pay is due, as it is shown. */
  dueDate?: string;
  /** The payer of a request may change the amount. */
  editAmount?: boolean;
  transactionStutus?: string;
  taxInvoice?: TaxInvoice;
}

/** Date and time of a movement in the language of the moment; both are empty when the server sent none. */
export const slipTime = (time: ServerTime) => {
  const isReadable = isNotEmpty(time) && !Number.isNaN(mapTimezone(time).time);
  return {
    transactionDate: isReadable ? convertLanguageDate(getCurrentLocale(), time) : '',
    transactionTime: isReadable ? extractDateAndTime(time).time : '',
  };
};

interface Moved {
  transaction_datetime: ServerTime;
  reference: Value;
  payer_name?: Value;
  payer_wallet: Value;
  payee_name: Value;
  payee_wallet: Value;
}

/** What receipts begin with: when the money moved, under which number, and from whom to whom. */
export const slipHead = (moved: Moved) => ({
  ...slipTime(moved.transaction_datetime),
  referenceNo: moved.reference,
  payerName: moved.payer_name,
  payerId: moved.payer_wallet,
  payeeName: moved.payee_name,
  payeeId: moved.payee_wallet,
});
