/*
 * Joins the shared payment form to the movement `scannedWallet`. Its request is the same
 * `transferTestInfo` inquiry that a code with a fixed amount uses, but here the form is not told
 * that the amount is fixed.
 */
import {useSelector} from 'react-redux';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {movements, subTypeOf} from './movements';
import {ScannedPayment} from './ScannedPayment';

/** Pays a wallet of the service whose code was scanned. An agent tops it up. */
export function TransferScanMain() {
  const walletId = useSelector(getWalletId);
  const currency = useSelector((state: RootState) => state.settings.currency);
  // Must agree with the receipt, which derives its type from `isAgent` through the same
  // `subTypeOf`.
  const subType = useSelector((state: RootState) => subTypeOf(state.profile.isAgent));
  return (
    <ScannedPayment
      movement={movements.scannedWallet}
      payeeField="mobile_number_or_wallet_number"
      request={({payee_wallet, amount, note}) =>
        TransferActions.transferTestInfo(walletId, payee_wallet, amount, note, currency, subType)
      }
    />
  );
}
