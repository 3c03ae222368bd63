/*
 * Pairs the history requests with their workers and the history API: the day's transactions, the
 * monthly statement, the loan, the slip and the redeemed. Each worker answers one action type.
 */
import {historyApi} from '@/api/services/history';
import {HistoryTypes} from '@/state/history';
import {type Watcher, watch} from '@/workflow/watch';
import {history, historyLoan, historyRedeem, historySlip, historyStatement} from './workers';

export const watchers: readonly Watcher[] = [
  watch(HistoryTypes.HISTORY_REQUEST, history, historyApi),
  watch(HistoryTypes.HISTORY_STATEMENT_REQUEST, historyStatement, historyApi),
  watch(HistoryTypes.HISTORY_LOAN_REQUEST, historyLoan, historyApi),
  watch(HistoryTypes.HISTORY_SLIP, historySlip, historyApi),
  watch(HistoryTypes.HISTORY_REDEEM_REQUEST, historyRedeem, historyApi),
];
