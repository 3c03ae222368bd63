import {get, post} from '../client';
import {Paths} from '../paths';
import type {TaxInvoice, Text} from './fields';

type Transaction = {
  createAt: string;
  transactionTypeId: string;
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
  TransactionStatus: string;
  status: string;
  note: string;
  notes: string;
  detail: string;
  ref_no1: string;
  ref_no2: string;
  ref_no3: string;
  tax_invoice: TaxInvoice;
};

type Day = {cashInDetail: Transaction[]; cashOutDetail: Transaction[]; balance: string | number};

type Month = {
  month: string;
  promptpay_cash_in: string | number;
  promptpay_cash_out: string | number;
  wallet_cash_in: string | number;
  wallet_cash_out: string | number;
  adjust_cash_in: string | number;
  adjust_cash_out: string | number;
  sum_cash_in: string | number;
  sum_cash_out: string | number;
};

type MerchantDetail = {merchant_detail: {taxId?: string}};

export const historyApi = {
  history: (wallet_id: Text, date_select_transaction: Text) =>
    post<Day & {sumCashIn: string | number; sumCashOut: string | number}>(Paths.historys.default, {
      wallet_id,
      date_select_transaction,
    }),

  historySlip: (wallet_id: Text) => post<MerchantDetail>(Paths.historys.slip, {wallet_id}),

  redeem: (wallet_id: Text, date_select_transaction: Text) =>
    post(Paths.historys.redeem, {wallet_id, date_select_transaction}),

  redeemSlip: (wallet_id: Text) => post<MerchantDetail>(Paths.historys.slip, {wallet_id}),

  statement: () => get<{sumStatement: Month[]}>(Paths.historys.statement),

  historyLoan: (date_select_transaction: Text) => post<Day>(Paths.historys.loan, {date_select_transaction}),
};
