import {type SceneKey, SceneKeys} from '@/navigation/sceneKeys';
import {BillpaymentActions} from '@/state/billpayment';
import type {Action} from '@/state/defineSlice';
import {TransferActions} from '@/state/transfer';
import type {ScannedPayment} from '@/util/qrPayment';

interface Route {
  /** What the page that pays finds in the store. */
  actions: readonly Action[];
  scene: SceneKey;
}

const {BillpaymentScanSetDataForQrPromptpay: setBill} = BillpaymentActions;

/** Where a scanned code is paid. `prefix` is how the wallet numbers of this service begin; empty when that is unknown. */
export const routeOf = ({payee, bill, merchantName, amount, terminalId}: ScannedPayment, prefix = ''): Route => {
  const scanned = TransferActions.transferPromptPaySetSenderType('S');
  if (bill || !payee) {
    const {billerId = '', ref1 = '', ref2 = ''} = bill ?? {};
    return {
      actions: [scanned, setBill('LOAN', merchantName, billerId, ref1, ref2, amount, terminalId)],
      scene: SceneKeys.billPayment.billpaymentmain,
    };
  }
  const data = TransferActions.transferScanSetData(payee.id, amount);
  if (payee.type === 'EWALLETID' && prefix && payee.id.startsWith(prefix)) {
    return {
      actions: [scanned, TransferActions.transferScanSetTypeScan('WALLET'), data],
      scene: SceneKeys.transfer.transferScanMain,
    };
  }
  return {
    actions: [
      scanned,
      // A biller is paid with the references of the last bill, and this code has none.
      ...(payee.type === 'BILLERID' ? [setBill('', '', '', '', '', '', '')] : []),
      TransferActions.transferScanSetTypePromptPay(payee.type),
      TransferActions.transferScanSetTypeScan('PROMPTPAY'),
      data,
    ],
    scene: SceneKeys.transfer.transferScanPromptPayMain,
  };
};
