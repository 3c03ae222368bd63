import {useDispatch} from 'react-redux';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {PaymentScanner} from '@/shared/payment/PaymentScanner';
import {PayToMerchantActions} from '@/state/payToMerchant';
import {readMerchantCode} from './readMerchantCode';

/** Reads the code of a merchant and leads to the page that pays it. */
export function PayToMerchantScan() {
  const dispatch = useDispatch();
  const read = (text: string) => {
    const code = readMerchantCode(text);
    if (!code) return false;
    dispatch(PayToMerchantActions.paymentSetHead('', code.payee, code.amount));
    // A new one: a form that lies open further down keeps the payee of its own code.
    deferred.afterAnimations(() => router.open(SceneKeys.payToMerchant.billpayment));
    return true;
  };
  return <PaymentScanner scene={SceneKeys.payToMerchant.scan} read={read} />;
}
