import type {MerchantPaymentDetail, MerchantPaymentEntry, MerchantStatementEntry} from '@/state/merchant';
import type {ConsentPage} from '@/state/records';
import {post, put} from '../client';
import {Paths} from '../paths';
import type {Flag, Text, Value} from './fields';

/** The merchant's names and numbers are encrypted. */
type Day = {
  cash_in_detail: MerchantPaymentEntry[];
  balance: string | number;
  balance_merchant: string | number;
  merchant_name_th: string;
  merchant_name_en: string;
  merchant_id: string;
  terminal_id: string;
  biller_id: string;
};

export const merchantApi = {
  merchantGetDataConsent: () => post<{data_consent: ConsentPage[]}>(Paths.merchant.dataConsent, {}),

  merchantUpdateDataConsent: (merchant_term_id: Value, merchant_term_version: Value, merchant_term_accept: Flag) =>
    put(Paths.termandcondition.updateVersionTermAndConMerchant, {
      merchant_term_id,
      merchant_term_version,
      merchant_term_accept,
    }),

  merchantGetHistory: (date_select_transaction: Text) => post<Day>(Paths.merchant.history, {date_select_transaction}),

  merchantGetHistoryStatement: () =>
    post<{sumStatement: MerchantStatementEntry[]; balance: string | number}>(Paths.merchant.historyStatement, {}),

  merchantGetHistoryDetail: (reference_no: Text, key: Text) =>
    post<{view: MerchantPaymentDetail}>(Paths.merchant.historyDetail, {reference_no, key}),
};
