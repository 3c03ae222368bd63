/*
 * Joins the shared payment form to a PromptPay movement and sends `transferInfoPromptpay` as its
 * inquiry. The payee type stored by the scan goes along; with "BILLERID" the worker adds the
 * references from the billpayment slice.
 */
import {useSelector} from 'react-redux';
import {TransactionSubTypeId} from '@/api/transactionKinds';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {CurrencyType} from '@/util/constants';
import {movements} from './movements';
import {ScannedPayment} from './ScannedPayment';

const {scannedPromptPay, scannedWallet} = movements;
/**
 * The later key wins, so only the PIN scene is that of `scannedWallet`; sheet, payment and receipt
 * stay those of PromptPay.
 */
const viaWallet = {...scannedPromptPay, pin: scannedWallet.pin};

/** Pays whoever a scanned code names by a PromptPay number. */
export function TransferScanPromptPayMain() {
  const walletId = useSelector(getWalletId);
  const {typeScan, typePromptPay} = useSelector((state: RootState) => state.transfer);
  return (
    <ScannedPayment
      movement={typeScan === 'WALLET' ? viaWallet : scannedPromptPay}
      payeeField="prompt_pay_number"
      request={({payee_wallet, amount, note}) =>
        TransferActions.transferInfoPromptpay(
          walletId,
          payee_wallet,
          amount,
          note,
          CurrencyType.thb,
          TransactionSubTypeId.CASH_OUT_PROMPTPAY,
          typePromptPay,
          '99',
        )
      }
    />
  );
}
