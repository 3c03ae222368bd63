import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';
import type {ConsentPage, TaxInvoice} from './records';

export interface MerchantPaymentEntry {
  createAt: string;
  PayerwalletId: string;
  net: string | number;
  referenceNo: string;
}

export interface MerchantPaymentDetail {
  createAt: string;
  referenceNo: string;
  payeeName: string;
  ref_no1: string;
  ref_no2: string;
  payer: string;
  payerName: string;
  total: string | number;
  net: string | number;
  fee: string | number;
  tax_invoice: TaxInvoice;
}

/** What came in during one month. */
export interface MerchantStatementEntry {
  month: string;
  orvane: string | number;
  another_bank: string | number;
  total: string | number;
}

const texts = emptyTexts(
  'merchant_name_th',
  'merchant_name_en',
  'merchant_id',
  'terminal_id',
  'biller_id',
  'selected_date',
  'selected_full_date',
  'amount',
  'key',
);

interface MerchantState extends Result, Record<keyof typeof texts, string> {
  data_consent: ConsentPage[];
  /** All consent pages have been gone through. */
  successDataconsent: boolean;
  /** Received on the chosen day. */
  history: MerchantPaymentEntry[];
  /** The day that these are of; a failed request leaves another than the chosen one. */
  loaded_date?: string;
  history_statement: MerchantStatementEntry[];
  transaction: Partial<MerchantPaymentDetail>;
  balance_merchant: string | number;
  /** An amount for the QR code has been entered. */
  successAmount: boolean;
}

interface Extra {
  term_id: string | number;
  term_version: string | number;
  /** 1 accepts, 0 refuses. */
  term_accept: number;
  date_select_transaction: string;
  reference_no: string;
}

export const {
  initial: INITIAL_STATE,
  types: MerchantTypes,
  actions: MerchantActions,
  reducer: MerchantReducer,
} = defineSlice<MerchantState, Extra>()({
  initial: {
    ...noResult,
    ...texts,
    data_consent: [],
    successDataconsent: false,
    history: [],
    history_statement: [],
    transaction: {},
    balance_merchant: '',
    successAmount: false,
  },
  rows: {
    merchantRequestDataConsent: [[], noResult],
    merchantStoreDataConsent: [['data_consent'], store],
    merchantRequestUpdateDataConsent: [['term_id', 'term_version', 'term_accept'], noResult],
    merchantRequestHistory: [['date_select_transaction'], noResult],
    merchantStoreHistory: [['history', 'loaded_date'], store],
    merchantRequestHistoryStatement: [[], noResult],
    merchantStoreHistoryStatement: [['history_statement'], store],
    merchantRequestHistoryDetail: [['reference_no'], noResult],
    merchantStoreHistoryDetail: [['transaction'], store],
    merchantSetProfile: [['merchant_name_th', 'merchant_name_en', 'merchant_id', 'terminal_id', 'biller_id'], store],
    merchantSetAmount: [['amount'], store],
    merchantSetSelectDate: [['selected_date', 'selected_full_date'], store],
    merchantSetBalance: [['balance_merchant'], store],
    merchantSuccess: [[], {success: true}],
    merchantSuccessDataConsent: [[], {successDataconsent: true}],
    merchantSuccessAmount: [[], {successAmount: true}],
    merchantError: [['error_message', 'error_code'], store],
    merchantClearSuccessAmount: [[], {successAmount: false}],
    merchantClearSuccess: [[], noResult, {successDataconsent: false}],
    merchantClear: [[], reset],
  },
});
