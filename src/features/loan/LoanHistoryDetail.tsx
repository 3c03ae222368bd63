import {HistoryDetail} from '@/slips/HistoryDetail';
import {historySlip} from '@/slips/historySlip';
import type {HistoryTransaction} from '@/state/history';

/** By the number that the bank's loan system gave the movement. */
const read = (transaction: HistoryTransaction) => ({
  ...historySlip(transaction),
  referenceNo: transaction.refNo || transaction.referenceNo,
});

/** The receipt of a movement on the credit line. No scene shows it: the loans' history opens that of the wallet. */
export const LoanHistoryDetail = () => <HistoryDetail read={read} />;
