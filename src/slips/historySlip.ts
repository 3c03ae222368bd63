import {TransactionTypes} from '@/api/transactionKinds';
import type {BillLine} from '@/state/billpayment';
import type {HistoryTransaction} from '@/state/history';
import {formatWalletID, type Value} from '@/util/formatter';
import {showAmount} from '@/util/money';
import {isNotEmpty} from '@/util/objectUtils';
import {type SlipDetail, slipTime} from './slipDetail';

/** The receipt of a movement in the history, whose kind may be one that the client does not know. */
export type HistorySlip = Omit<SlipDetail, 'type'> & {type: Value};

/** What a bill was made of comes as a list, or as one written out as text. */
const readLines = (detail: unknown): BillLine[] => {
  if (typeof detail !== 'string') return Array.isArray(detail) ? detail : [];
  try {
    return readLines(JSON.parse(detail));
  } catch {
    return [];
  }
};

const payerOf = ({PayerwalletId, payerId}: HistoryTransaction) =>
  isNotEmpty(PayerwalletId) ? formatWalletID(PayerwalletId) : isNotEmpty(payerId) ? payerId : '-';

/** What the receipt of a movement shows, as the history knows it. */
export const historySlip = (transaction: HistoryTransaction): HistorySlip => {
  const {transactionTypeId, total, notes, ref_no1, ref_no2, ref_no3} = transaction;
  return {
    type: transaction.transactionSubTypeId,
    referenceNo: transaction.referenceNo,
    ...slipTime(transaction.createAt),
    payerName: transaction.payerName,
    payerId: payerOf(transaction),
    payeeName: transaction.payeeName,
    payeeId: formatWalletID(transaction.PayeewalletId),
    // Points are no baht.
    total: transactionTypeId === TransactionTypes.REDEEM ? total : showAmount(total),
    net: transaction.net,
    fee: transaction.fee,
    note: transaction.note,
    notes: [notes].flat().filter(text => typeof text === 'string'),
    details: readLines(transaction.detail),
    ref_no1,
    ref_no2,
    customer_id: ref_no1,
    customer_name: ref_no2,
    customer_address: ref_no3,
    transactionStutus: transaction.TransactionStatus,
    taxInvoice: transaction.tax_invoice,
  };
};
