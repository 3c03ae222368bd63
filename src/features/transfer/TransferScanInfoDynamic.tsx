/*
 * Joins the shared payment form to the movement `scannedPayment`, with the amount fixed. The
 * values of the form become a `transferTestInfo` action, the inquiry that comes before the PIN.
 */
import {useSelector} from 'react-redux';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {movements, subTypeOf} from './movements';
import {ScannedPayment} from './ScannedPayment';

/** Pays a scanned wallet the amount that its code asks for. */
export function TransferScanInfoDynamic() {
  const walletId = useSelector(getWalletId);
  const currency = useSelector((state: RootState) => state.settings.currency);
  // Decides both the caption and the kind of transaction: an agent sends TOP_UP_WALLET, anybody
  // else CASH_OUT_WALLET.
  const isAgent = useSelector((state: RootState) => state.profile.isAgent);
  return (
    <ScannedPayment
      movement={movements.scannedPayment}
      payeeField="mobile_number_or_wallet_number"
      isFixed
      caption={isAgent ? 'เติมเงิน\nเงินในกระเป๋า' : 'เงินในกระเป๋า'}
      request={({payee_wallet, amount, note}) =>
        TransferActions.transferTestInfo(walletId, payee_wallet, amount, note, currency, subTypeOf(isAgent))
      }
    />
  );
}
