/*
 * Sets up the transfer to another wallet and the dialog that shows a wallet's code. The transfer
 * runs on the root reducer behind a middleware that records the payee and the amount and answers
 * in place of the server. The dialog needs only local state, and closing it is final until the
 * page is loaded again.
 */
import {type ComponentType, useState} from 'react';
import {Provider} from 'react-redux';
import {applyMiddleware, createStore, type Middleware} from 'redux';
import {TransferOtherWallet} from '@/features/transfer/TransferOtherWallet';
import {DialogQR} from '@/slips/DialogQR';
import type {Action} from '@/state/defineSlice';
import {rootReducer} from '@/state/root';
import {settle} from '@/workflow/outcomes';
import {tell} from './told';

/** Stands for the server, which refuses with the code that the note names. */
const server: Middleware = () => next => action => {
  const {type, payee_wallet, amount, note} = action as Action & Record<'payee_wallet' | 'amount' | 'note', string>;
  if (type === 'TRANSFER_TEST_INFO') {
    tell('transfer', payee_wallet, amount);
    const refusal = {kind: 'failed', message: 'Refused', code: note} as const;
    // An empty note lets the transfer pass, while a note of 1234 fails it with the code 1234. The
    // reducer has the action before either outcome comes.
    setTimeout(() => settle(action as Action, note ? refusal : {kind: 'done'}), 50);
  }
  if (type === 'SHOWMODAL_TRANSFER') tell('agreed');
  return next(action);
};
const store = createStore(rootReducer, applyMiddleware(server));

const OtherWallet = () => (
  <Provider store={store}>
    <TransferOtherWallet />
  </Provider>
);

function WalletCode() {
  const [isOpen, setOpen] = useState(true);
  const close = () => setOpen(false);
  return (
    <DialogQR name="SOMCHAI JAIDEE" walletId="999000123456789" qrData="PAY-1" show={isOpen} setCloseDialog={close} />
  );
}

export const transferControls: Record<string, ComponentType> = {otherWallet: OtherWallet, walletCode: WalletCode};
