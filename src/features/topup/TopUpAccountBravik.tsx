/*
 * Asks for the amount of a top-up under a picture of the linked account's card. On submit the
 * amount is read from the input, cleaned and stored in the topup slice, and then the confirmation
 * sheet opens. The sheet gets no amount from here: its movement reads it back from the slice, so
 * storing has to come first.
 */
import {useRef, useState} from 'react';
import {Image, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BankGradient} from '@/components/BankGradient';
import {FittedText} from '@/components/FittedText';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {FormPage} from '@/shared/payment/FormPage';
import {MovementSheet} from '@/shared/payment/MovementSheet';
import type {RootState} from '@/state/root';
import {TopupActions} from '@/state/topup';
import {Metrics, s} from '@/theme/styles';
import {formatterMarkCreditCard} from '@/util/formatter';
import {cleanAmount} from '@/util/money';
import {bankTopup} from './bankTopup';

const texts = LocaleKeys.containers.topup.top_up_account_bravik;

/** The card of the linked account, as far as it may be read over a shoulder. */
function BankCard() {
  const number = useSelector((state: RootState) => state.profile.card_atm);
  // The logo's side follows the screen's height: 800 points give 32.
  const logo = Metrics.screen.height / 25;
  return (
    <BankGradient style={[s.pa3, {borderRadius: 10}]}>
      <View style={[s.flx_row, s.aic, s.jcfe]}>
        <Text style={[s.white, s.mr2]}>{translate(texts.lable.bravik)}</Text>
        <Image source={pictures.bravikLogoCreditCard} style={[s.rm_contain, {width: logo, height: logo}]} />
      </View>
      <View style={s.pv4}>
        <FittedText style={[s.f3, s.b, s.white, s.tc]}>{formatterMarkCreditCard(number)}</FittedText>
      </View>
    </BankGradient>
  );
}

/** Asks how much money to take from the linked bank account. */
export function TopUpAccountBravik() {
  const dispatch = useDispatch();
  // Says only whether the sheet is open; the amount stays in the input and the slice.
  const [confirming, setConfirming] = useState(false);
  // The input keeps its own text, and the page reads it through this ref on submit, so typing sets
  // no state here.
  const amount = useRef<ValidatorField>(null);

  const topUp = () => {
    const sum = cleanAmount(amount.current?.value());
    // An undefined sum means that the entry can't be used as an amount. The focus then returns to
    // the input, and neither the slice nor the sheet is touched.
    if (sum === undefined) return amount.current?.focus();
    // This must precede the opening of the sheet, since bankTopup takes both the total on the
    // sheet and the amount of the request from topup.amount.
    dispatch(TopupActions.topupStoreInfo(sum, ''));
    setConfirming(true);
  };

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(texts.title)} />
      <FormPage button={translate(texts.button.confirm)} onSubmit={topUp}>
        <BankCard />
        <Text style={[s.tc, s.mv3]}>{translate(texts.lable.sub_title)}</Text>
        <ValidatorTextInputLayout ref={amount} type="amount" floatLabel={false} placeholder="0.00" />
      </FormPage>
      <MovementSheet movement={bankTopup} confirming={confirming} onClose={() => setConfirming(false)} />
    </View>
  );
}
