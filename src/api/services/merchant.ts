import {post, put} from '../client';
import {Paths} from '../paths';
import type {Flag, TaxInvoice, Text, Value} from './fields';

type MerchantConsent = {id: string | number; version: string; url: string; title: string; type: string};

type ReceivedPayment = {createAt: string; PayerwalletId: string; net: string | number; referenceNo: string};

/** The merchant's names and numbers are encrypted. */
type Day = {
  cash_in_detail: ReceivedPayment[];
  balance: string | number;
  balance_merchant: string | number;
  merchant_name_th: string;
  merchant_name_en: string;
  merchant_id: string;
  terminal_id: string;
  biller_id: string;
};

type Month = {month: string; orvane: string | number; another_bank: string | number; total: string | number};

type PaymentDetail = {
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
};

export const merchantApi = {
  merchantGetDataConsent: () => post<{data_consent: MerchantConsent[]}>(Paths.merchant.dataConsent, {}),

  merchantUpdateDataConsent: (merchant_term_id: Value, merchant_term_version: Value, merchant_term_accept: Flag) =>
    put(Paths.termandcondition.updateVersionTermAndConMerchant, {
      merchant_term_id,
      merchant_term_version,
      merchant_term_accept,
    }),

  merchantGetHistory: (date_select_transaction: Text) => post<Day>(Paths.merchant.history, {date_select_transaction}),

  merchantGetHistoryStatement: () =>
    post<{sumStatement: Month[]; balance: string | number}>(Paths.merchant.historyStatement, {}),

  merchantGetHistoryDetail: (reference_no: Text, key: Text) =>
    post<{view: PaymentDetail}>(Paths.merchant.historyDetail, {reference_no, key}),
};
