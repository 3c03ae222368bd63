import type {HistoryTransaction, StatementMonth} from '@/state/history';
import {get, post} from '../client';
import {Paths} from '../paths';
import type {Text} from './fields';

type Day = {cashInDetail: HistoryTransaction[]; cashOutDetail: HistoryTransaction[]; balance: string | number};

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

  statement: () => get<{sumStatement: StatementMonth[]}>(Paths.historys.statement),

  historyLoan: (date_select_transaction: Text) => post<Day>(Paths.historys.loan, {date_select_transaction}),
};
