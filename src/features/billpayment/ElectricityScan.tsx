/*
 * Scans the code on an electricity bill and passes the customer's number through the store to the
 * form that opened the scanner. `BillScanner` hands a code to `read`, which answers whether it was
 * of use, and `refuse` tells the user why a useless one was not.
 */
import {useDispatch} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import type {ScannedCode} from '@/platform/codes';
import {deferred} from '@/platform/deferred';
import {BillpaymentActions} from '@/state/billpayment';
import {AlertUtils} from '@/util/device/alertUtils';
import {type Authority, authorities} from './authorities';
import {BillScanner} from './BillScanner';
import {readElectricityBill} from './billCodes';

/** Gives the form below the customer's number from the code on an electricity bill. */
export function ElectricityScan({authority}: {authority: Authority}) {
  const dispatch = useDispatch();
  const leave = () => {
    deferred.afterAnimations(router.back);
  };
  const read = (code: ScannedCode) => {
    const bill = readElectricityBill(code, authorities[authority]);
    if ('invalid' in bill) return false;
    // The number goes in before the flag. The form's selector yields the number once the flag is
    // set, so the other order could show it an older number.
    dispatch(BillpaymentActions[`billpaymentInputStoreCustomerId${authority}`](bill.number));
    dispatch(BillpaymentActions[`billpaymentInputActionCustomerId${authority}`](true));
    leave();
    return true;
  };
  const refuse = (code: ScannedCode) => {
    // Reads the code again because it is given the code and not the earlier result; `invalid` then
    // picks the text for a QR code or a bar code.
    const bill = readElectricityBill(code, authorities[authority]);
    if ('invalid' in bill) {
      AlertUtils.alertWithoutCancel(translate(LocaleKeys.error.scan[bill.invalid].invalided), leave);
    }
  };
  return <BillScanner scene={authorities[authority].scenes.scan} onRead={read} onUseless={refuse} />;
}
