import {applyMiddleware, createStore} from 'redux';
import createSagaMiddleware from 'redux-saga';
import {expect, test} from 'vitest';
import {CryptoUtils} from '@/api/crypto';
import {transferApi} from '@/api/services/transfer';
import {CryptoActions} from '@/state/crypto';
import {rootReducer} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {awaitOutcome, type Outcome} from '@/workflow/outcomes';
import {transferInfoTest} from './workers';

const device = CryptoUtils.createECDH();
const server = CryptoUtils.createECDH();
const replyKey = 'a'.repeat(64);
const wallet = CryptoUtils.encrypt_res('999000000000017', replyKey);
const reply = {
  res_code: '0000',
  key: CryptoUtils.encrypt_key(replyKey, CryptoUtils.getPublicKey(device), CryptoUtils.getPrivateKey(server)),
  payer_wallet: wallet,
  payee_wallet: wallet,
  reference: 'R1',
};

test.each([
  ['is kept for the PIN', '0898765432', {kind: 'done'}, {reference: 'R1', amount: '1'}],
  ['is dropped when the user is at another transfer', '0866666666', {kind: 'failed'}, {reference: ''}],
])('the answer of an inquiry %s', async (_, payeeByThen, outcome, held) => {
  const runner = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(runner));
  store.dispatch(CryptoActions.CryptoStorePrivateMobile(CryptoUtils.getPrivateKey(device)));
  store.dispatch(CryptoActions.CryptoStorePublicServer(CryptoUtils.getPublicKey(server)));

  const transferTest = async () => {
    store.dispatch(TransferActions.transferScanSetData(payeeByThen, '5.00'));
    return {ok: true, status: 200, data: reply} as const;
  };
  const ended = await new Promise<Outcome>(resolve => {
    const request = TransferActions.transferTestInfo('999000123456789', '0898765432', '1', '', 'thb', '0205');
    runner.run(transferInfoTest, {...transferApi, transferTest}, awaitOutcome(request, resolve));
  });
  expect(ended).toMatchObject(outcome);
  expect(store.getState().transfer).toMatchObject(held);
});
