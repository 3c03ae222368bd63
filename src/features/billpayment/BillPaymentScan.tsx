import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {BillScanner} from './BillScanner';

const {billpaymentscan, billPayBravikInfo} = SceneKeys.billPayment;

/** Leads to the form for bills of the bank, whatever the code says. */
export const BillPaymentScan = () => (
  <BillScanner
    scene={billpaymentscan}
    title="สแกน"
    onRead={() => router.open(billPayBravikInfo, {type: 'push-or-pop'})}
  />
);
