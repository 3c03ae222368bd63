/*
 * Shows the shop's payment code with the numbers and name of the shop, all read from the merchant
 * slice of the store. The slice's amount decides the shape of the page. While it is empty, the
 * button at the foot opens the scene where an amount is entered; once it is set, the amount stands
 * above the code and the button leaves the page. If no code can be made, an alert takes its place,
 * and the button for entering an amount is withheld.
 */
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {AmountLine} from '@/components/AmountLine';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {QrCode} from '@/components/QrCode';
import {ScrollBody} from '@/components/ScrollBody';
import {Text} from '@/components/Text';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {Metrics, s} from '@/theme/styles';
import {formatAmount} from '@/util/formatter';
import {merchantCode} from './merchantCode';

const {label} = LocaleKeys.containers.merchant.my_qr;
const {myqr} = LocaleKeys.containers.home.wallet;

/** The code by which customers pay the shop: any amount, or the one that the merchant has entered. */
export function MerchantQr() {
  // The whole slice is selected because merchantCode needs several of its fields, so a new amount
  // in the store renders the page again with a new code.
  const shop = useSelector((state: RootState) => state.merchant);
  const {amount, merchant_id, terminal_id} = shop;
  // Undefined when the biller or merchant number is empty or the encoder throws, so it must be
  // tested before QrCode gets it.
  const code = merchantCode(shop);
  // Both sizes follow the screen's height: at 840, the code is 280 wide and its logo 60. Change
  // the two divisors together, since they keep the logo at 3/14 of the code.
  const {height} = Metrics.screen;

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(label.title)} />
      <ScrollBody style={s.flx_i} contentContainerStyle={[s.pa3, styles.content]}>
        {amount !== '' && (
          <AmountLine caption={translate(myqr.total)} amount={`${formatAmount(amount)} ${translate(myqr.baht)}`} />
        )}
        {code ? (
          <QrCode text={code} size={height / 3} logo={pictures.thaiQRPaymentLogo} logoSize={height / 14} />
        ) : (
          <Text role="alert" style={[s.f4, s.tc, s.pv4]}>
            {translate(LocaleKeys.containers.home.wallet.transfer_scan.error.data_not_found)}
          </Text>
        )}
        <Text style={[s.f3, s.b, s.tc]}>
          {getCurrentLocale() === 'TH' ? shop.merchant_name_th : shop.merchant_name_en}
        </Text>
        <View>
          <Text style={[s.f5, s.tc, styles.muted]}>{translate(label.shop_id)}</Text>
          <Text style={[s.f5, s.tc]}>{`${translate(label.mid)} : ${merchant_id}`}</Text>
          <Text style={[s.f5, s.tc]}>{`${translate(label.tid)} : ${terminal_id}`}</Text>
        </View>
      </ScrollBody>
      {amount !== '' ? (
        <BottomGradientButton
          text={translate(LocaleKeys.button.done)}
          onPress={() => router.leave(SceneKeys.merchant.qr)}
          style={[s.mh3, s.mb3]}
        />
      ) : (
        code && (
          <BottomGradientButton
            text={translate(myqr.button.specify_amount)}
            onPress={() => router.open(SceneKeys.merchant.qrInput, {type: 'push-or-pop'})}
            style={[s.mh3, s.mb3]}
          />
        )
      )}
    </View>
  );
}

/**
 * The growing content fills the scroll area, which is what lets a short page be centred; a longer
 * one still scrolls.
 */
const styles = {content: {flexGrow: 1, justifyContent: 'center', gap: 12}, muted: {color: Colors.muted}} as const;
