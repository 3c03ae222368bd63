/*
 * Scans a bill of the bank and hands the result to the form through the store. A code that can be
 * read has its data stored, then the flag raised that the form waits for, and the scanner goes
 * back. When no code will do, an alert leads back instead.
 */
import {useEffect} from 'react';
import {useDispatch, useStore} from 'react-redux';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {alert} from '@/platform/alert';
import type {ScannedCode} from '@/platform/codes';
import {deferred} from '@/platform/deferred';
import {keyboard} from '@/platform/keyboard';
import {BillpaymentActions} from '@/state/billpayment';
import type {RootState} from '@/state/root';
import {BillScanner} from './BillScanner';
import {readBankBill} from './billCodes';

const billerType = 'LOAN';

/** Gives the form below what the code on a bill of the bank says. */
export function BankBillScan() {
  const dispatch = useDispatch();
  const {getState} = useStore<RootState>();

  useEffect(() => {
    keyboard.dismiss();
    // The action sets these values together, so the two that are to be kept are read first and
    // passed in again.
    const {biller_id, ref_no2} = getState().billpayment;
    dispatch(BillpaymentActions.BillpaymentScanSetData(billerType, biller_id, '', ref_no2, ''));
  }, [dispatch, getState]);

  const read = ({data}: ScannedCode) => {
    const bill = readBankBill(data);
    if (!bill) return false;
    dispatch(BillpaymentActions.BillpaymentScanSetData.from({...bill, billerType}));
    // Comes after the data: the form takes reference and biller from the store once it sees this
    // flag, and would otherwise take the old ones.
    dispatch(BillpaymentActions.BillpaymentCheckScan(true));
    deferred.afterAnimations(router.back);
    return true;
  };
  const refuse = () => alert.show('ไม่รองรับ', '', [{text: 'OK', onPress: router.back}]);
  return <BillScanner scene={SceneKeys.billPayment.billPayBravikScan} onRead={read} onUseless={refuse} />;
}
