import type {historyApi} from '@/api/services/history';
import {HistoryActions} from '@/state/history';
import {getWalletId, ProfileActions} from '@/state/profile';
import {addAmounts} from '@/util/money';
import {worker} from '@/workflow/worker';

type Api = typeof historyApi;
type Of<Creator extends keyof typeof HistoryActions> = ReturnType<(typeof HistoryActions)[Creator]>;

const {historySuccess: success, historyError: error} = HistoryActions;

/** Asks for the money that came in and went out on a day. */
export function* history(api: Api, action: Of<'historyRequest'>) {
  yield* worker(action, {
    send: state => api.history(getWalletId(state), action.date_select_transaction),
    store: reply => [
      HistoryActions.historyTransactionList.from({...reply, loadedDate: action.date_select_transaction}),
      ProfileActions.profileSetBalance(addAmounts(reply.balance)),
    ],
    success,
    error,
  });
}

/** Asks for the sums of each month. */
export function* historyStatement(api: Api, action: Of<'historyStatementRequest'>) {
  yield* worker(action, {
    send: () => api.statement(),
    store: HistoryActions.historyStatementList.from,
    success: HistoryActions.historySuccessStatement,
    error,
  });
}

/** Asks for what was borrowed and paid back on a day. */
export function* historyLoan(api: Api, action: Of<'historyLoanRequest'>) {
  yield* worker(action, {
    send: () => api.historyLoan(action.date_select_transaction),
    store: ({cashInDetail, cashOutDetail, balance}) => [
      HistoryActions.historyLoanTransactionList.from({
        cashInLoanDetail: cashInDetail,
        cashOutLoanDetail: cashOutDetail,
        loadedLoanDate: action.date_select_transaction,
      }),
      ProfileActions.profileSetBalance(addAmounts(balance)),
    ],
    success: HistoryActions.historySuccessLoan,
    error,
  });
}

/** Asks for the tax number of a merchant, which receipts show from then on. */
export function* historySlip(api: Api, action: Of<'historySlip'>) {
  yield* worker(action, {
    send: () => api.historySlip(action.merchant_id),
    store: ({merchant_detail}) => HistoryActions.historySlipStore(merchant_detail?.taxId),
    success,
    error,
  });
}

/** Asks for the history of redeemed points, of which nothing is kept. */
export function* historyRedeem(api: Api, action: Of<'historyRedeemRequest'>) {
  yield* worker(action, {
    send: state => api.redeem(getWalletId(state), undefined),
    success,
    error,
  });
}
