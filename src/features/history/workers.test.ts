/*
 * Runs the wallet and the loan worker one after the other on the same store, with made-up answers,
 * to see what each leaves in the history and profile slices.
 */
import {expect, test} from 'vitest';
import {HistoryActions} from '@/state/history';
import {ProfileActions} from '@/state/profile';
import {workerBench} from '@/workflow/runWorker.fake';
import {history, historyLoan} from './workers';

const row = {transactionSubTypeId: '0205', total: 5, detail: [{debt_type: 'FA'}], tax_invoice: null};

test('the day of the loan leaves that of the wallet as it is, and only a readable balance counts', async () => {
  const {store, run} = workerBench();
  store.dispatch(ProfileActions.profileSetBalance('7.00'));
  // Untidy on purpose: the null row is dropped, the object in place of a list becomes [], the sum
  // 5 becomes '5', and 'soon' leaves the balance at 7.00.
  const day = {res_code: '0000', cashInDetail: [row, null], cashOutDetail: {}, sumCashIn: 5, balance: 'soon'};
  await run(history, HistoryActions.historyRequest('2024-01-05'), day);
  const {detail, transactionSubTypeId} = row;
  const cashInDetail = [{transactionSubTypeId, total: 5, detail}];
  expect(store.getState().history).toMatchObject({cashInDetail, cashOutDetail: [], sumCashIn: '5', success: true});
  expect(store.getState().profile.balance).toBe('7.00');

  // Lacks cashInDetail, so the loan's own list ends up empty while the wallet's rows stay; '1,500'
  // is readable and becomes 1500.00.
  const loan = {res_code: '0000', cashOutDetail: [row], balance: '1,500'};
  await run(historyLoan, HistoryActions.historyLoanRequest('2024-01-05'), loan);
  expect(store.getState().history).toMatchObject({cashInDetail, cashInLoanDetail: [], successLoan: true});
  expect(store.getState().profile.balance).toBe('1500.00');
});
