import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';
import type {TaxInvoice} from './records';

export interface HistoryTransaction {
  createAt: string;
  /** Two digits, or "REDEEM". */
  transactionTypeId: string;
  /** Four digits. */
  transactionSubTypeId: string;
  total: string | number;
  net: string | number;
  fee: string | number;
  payerId: string;
  payerName: string;
  PayerwalletId: string;
  payeeName: string;
  PayeewalletId: string;
  referenceNo: string;
  /** The loan system's own number. */
  refNo?: string;
  /** "VOID" when the transaction was taken back. */
  TransactionStatus: string;
  /** "CANCEL", in small or capital letters, when it was cancelled. */
  status: string;
  note: string;
  /** A text, or a list of them. */
  notes: unknown;
  /** What a bill is made of: a list, or one written out as text. */
  detail: unknown;
  ref_no1: string;
  ref_no2: string;
  ref_no3: string;
  tax_invoice: TaxInvoice;
}

export interface StatementMonth {
  /** The month's English name. */
  month: string;
  promptpay_cash_in: string | number;
  promptpay_cash_out: string | number;
  wallet_cash_in: string | number;
  wallet_cash_out: string | number;
  adjust_cash_in: string | number;
  adjust_cash_out: string | number;
  sum_cash_in: string | number;
  sum_cash_out: string | number;
}

const texts = emptyTexts(
  'merchant_id',
  'taxId',
  'balance_redeem',
  'WalletBalance_redeem',
  'merchant_id_redeem',
  'taxId_redeem',
  'point',
  'selectedDate',
  'selectedFullDate',
);

interface HistoryState extends Result, Record<keyof typeof texts, string> {
  /** The chosen day's movements, their sums and the balance. */
  cashInDetail: HistoryTransaction[];
  cashOutDetail: HistoryTransaction[];
  sumCashIn: string | number;
  sumCashOut: string | number;
  balance: string | number;
  /** The day that these are of; a failed request leaves another than the chosen one. */
  loadedDate?: string;
  /** The same for the loan. */
  cashInLoanDetail: HistoryTransaction[];
  cashOutLoanDetail: HistoryTransaction[];
  selectedLoanDate?: string;
  loadedLoanDate?: string;
  successLoan: boolean;
  sumStatement: StatementMonth[];
  successStatement: boolean;
  /** Opened for its details. */
  selectedTransaction?: HistoryTransaction;
  transaction_total: number;
  next: boolean;
  WalletBalance: string;
  transactions_redeem: unknown[];
  selectedTransaction_redeem?: unknown;
  transaction_total_redeem: number;
  next_redeem: boolean;
}

export const {
  initial: INITIAL_STATE,
  types: HistoryTypes,
  actions: HistoryActions,
  reducer: HistoryReducer,
} = defineSlice<HistoryState, {date_select_transaction: string; last_index: number}>()({
  initial: {
    ...noResult,
    ...texts,
    cashInDetail: [],
    cashOutDetail: [],
    sumCashIn: '',
    sumCashOut: '',
    balance: '',
    cashInLoanDetail: [],
    cashOutLoanDetail: [],
    successLoan: false,
    sumStatement: [],
    successStatement: false,
    transaction_total: 0,
    next: false,
    WalletBalance: '1000',
    transactions_redeem: [],
    transaction_total_redeem: 0,
    next_redeem: false,
  },
  rows: {
    historyRequest: [['date_select_transaction'], noResult, {successStatement: false}],
    historyTransactionList: [
      ['cashInDetail', 'cashOutDetail', 'sumCashIn', 'sumCashOut', 'balance', 'loadedDate'],
      store,
    ],
    historyLoanTransactionList: [['cashInLoanDetail', 'cashOutLoanDetail', 'loadedLoanDate'], store],
    historyTransactionInfo: [['selectedTransaction'], store],
    historySuccess: [[], {success: true}],
    historyError: [['error_message', 'error_code'], store, {successStatement: false}],
    historyClear: [[], reset],
    historyClearSuccess: [[], noResult],
    historySlip: [['merchant_id'], noResult, {successStatement: false}],
    historySlipStore: [['taxId'], store],
    historyRedeemRequest: [['last_index'], noResult, {successStatement: false}],
    historyRedeemList: [
      ['transactions_redeem', 'transaction_total_redeem', 'next_redeem', 'point', 'sumCashIn', 'sumCashOut'],
      store,
    ],
    historyRedeemInfo: [['selectedTransaction_redeem'], store],
    historySetSelectDate: [['selectedDate', 'selectedFullDate'], store],
    historySetSelectLoanDate: [['selectedLoanDate'], store],
    historyStatementList: [['sumStatement'], store],
    historyStatementRequest: [[], noResult, {successStatement: false}],
    historyLoanRequest: [['date_select_transaction'], noResult],
    historySuccessStatement: [[], {successStatement: true}],
    historyClearStatement: [[], {successStatement: false}],
    historySuccessLoan: [[], {successLoan: true}],
    historyClearSuccessLoan: [[], {successLoan: false}],
  },
});
