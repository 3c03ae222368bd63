/*
 * Shows a shop's balance and its received payments by day, with buttons for the monthly statement
 * and the QR code. useDays drives the day list through the request and choose actions and reads
 * its dates back from the merchant state. The statement and a single payment are requested first
 * and opened from the callback, so their scenes find the data waiting. The QR scene needs no
 * request and opens after the running animations.
 */
import {Image, View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {BankGradient} from '@/components/BankGradient';
import {BottomButtonWhiteBackground} from '@/components/BottomButtonWhiteBackground';
import {Button} from '@/components/Button';
import {FittedText} from '@/components/FittedText';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {DayList} from '@/shared/days/DayList';
import {useDays} from '@/shared/days/useDays';
import {MerchantActions} from '@/state/merchant';
import type {RootState} from '@/state/root';
import {s, sizes} from '@/theme/styles';
import {cleanComma, formatCurrency} from '@/util/formatter';
import {useRequest} from '@/workflow/useRequest';
import {ReceivedPaymentCard} from './ReceivedPaymentCard';

const {label} = LocaleKeys.containers.merchant.main;
const {merchant} = SceneKeys;

/** A shop's own page: what it received day by day, and the ways to its QR code and its months. */
export function MerchantMain() {
  const dispatch = useDispatch();
  // Needed besides the selectors because openPayment reads the state inside a callback, later than
  // the render that created it.
  const store = useStore<RootState>();
  const {history, balance_merchant} = useSelector((state: RootState) => state.merchant);
  const currency = useSelector((state: RootState) => state.settings.currency);
  // The chosen and the loaded date are separate fields, so a day can be chosen before its payments
  // have arrived. The balance below is drawn only while `isLoaded` holds.
  const days = useDays({
    request: MerchantActions.merchantRequestHistory,
    choose: MerchantActions.merchantSetSelectDate,
    chosen: ({merchant}) => merchant.selected_date,
    loaded: ({merchant}) => merchant.loaded_date,
  });
  const {ask} = useRequest();

  // MerchantHistoryStatement sends no request when it mounts, so opening it without this one would
  // show whatever months the state held before.
  const openStatement = () =>
    ask(MerchantActions.merchantRequestHistoryStatement(), () => router.open(merchant.historyStatement));
  // The amount is emptied before the scene opens, so one entered for an earlier QR code does not
  // carry over.
  const openQr = () => {
    dispatch(MerchantActions.merchantSetAmount(''));
    deferred.afterAnimations(() => router.open(merchant.qr, {type: 'push-or-pop'}));
  };
  // The transaction is taken from the store in the callback, after the request. A value selected
  // during render would be the one from before it, such as the payment opened last time.
  const openPayment = (reference: string) =>
    ask(MerchantActions.merchantRequestHistoryDetail(reference), () =>
      router.open(merchant.histoeyDetails, {transaction: store.getState().merchant.transaction}),
    );

  // Until the day is loaded, or while the balance is '', a single space takes the place of the
  // amount. A balance of '0' is not empty and is shown. Commas are removed before the amount is
  // formatted with the currency.
  return (
    <View style={[s.flx_i, s.bg_gray]}>
      <BankGradient style={[s.pt_statusbar, s.ph3]}>
        <View style={[s.flx_row, s.aic, s.pv3, {gap: 12}]}>
          <View style={s.flx_i}>
            <Text style={[s.white, s.f5]}>{translate(label.balance)}</Text>
            <FittedText style={[s.white, s.b, s.f2]}>
              {days.isLoaded && balance_merchant !== '' ? formatCurrency(cleanComma(balance_merchant), currency) : ' '}
            </FittedText>
          </View>
          <Button onPress={openStatement} style={[s.flx_row, s.aic, s.ph2, styles.statement]}>
            <Image source={pictures.historyIcon} style={styles.icon} />
            <Text style={[s.white, s.tc, s.f5]}>{translate(label.statement)}</Text>
          </Button>
        </View>
        <BottomButtonWhiteBackground text={translate(label.my_qr)} onPress={openQr} style={{marginBottom: sizes.pa3}} />
      </BankGradient>
      <DayList
        days={days}
        items={history}
        renderItem={payment => <ReceivedPaymentCard payment={payment} onOpen={openPayment} />}
        emptyText={translate(label.no_history)}
      />
    </View>
  );
}

const styles = {
  icon: {width: 20, height: 20, tintColor: 'white'},
  statement: {gap: 6, minHeight: 48, borderRadius: 8, borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.6)'},
} as const;
