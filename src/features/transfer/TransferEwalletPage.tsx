import {TransferActions} from '@/state/transfer';
import {movements} from './movements';
import {TransferEwallet} from './TransferEwallet';
import {TransferHost} from './TransferHost';

/** The transfer to another wallet on a page of its own, without the other ways to name a payee. */
export function TransferEwalletPage() {
  return (
    <TransferHost movement={movements.wallet} clear={() => TransferActions.transferEwalletClear(true)}>
      <TransferEwallet />
    </TransferHost>
  );
}
