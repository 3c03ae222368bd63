/*
 * Takes an amount from the pad, puts it into the store and closes the scene. Nothing is handed
 * back through navigation: the page with the QR code reads the amount from the merchant slice.
 */
import {View} from 'react-native';
import {useDispatch} from 'react-redux';
import {AmountPad} from '@/components/AmountPad';
import {GradientNavBar} from '@/components/GradientNavBar';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {MerchantActions} from '@/state/merchant';
import {s} from '@/theme/styles';

/** Asks for the amount of the shop's QR code. */
export function MerchantQrInputAmount() {
  const dispatch = useDispatch();
  const confirm = (amount: string) => {
    // Dispatched before leaving, so that the store has been told of the amount by the time the
    // scene closes.
    dispatch(MerchantActions.merchantSetAmount(amount));
    deferred.afterAnimations(() => router.leave(SceneKeys.merchant.qrInput));
  };
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(LocaleKeys.containers.merchant.input_amount.label.title)} />
      <AmountPad onConfirm={confirm} />
    </View>
  );
}
