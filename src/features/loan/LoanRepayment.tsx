/*
 * Lets the user repay the weekly amount, the minimum or a sum of their own. The bill is read from
 * the loan state, which has to hold this account's bill before the scene opens. Confirming works
 * out the amount, checks it against the wallet's balance and asks the server to prepare the
 * repayment; only its success opens the sheet in which the movement is confirmed.
 */
import {useRef, useState} from 'react';
import {Image, View} from 'react-native';
import {useSelector, useStore} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {Choices} from '@/components/Choices';
import {FittedText} from '@/components/FittedText';
import {GradientNavBar} from '@/components/GradientNavBar';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {radioColour} from '@/components/RadioMark';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {useBalance} from '@/shared/account/useBalance';
import {MovementSheet} from '@/shared/payment/MovementSheet';
import {LoanActions} from '@/state/loan';
import {getBalance} from '@/state/profile';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {CurrencyType} from '@/util/constants';
import {AlertUtils} from '@/util/device/alertUtils';
import {addAmounts, cleanAmount, compareAmounts} from '@/util/money';
import {useRequest} from '@/workflow/useRequest';
import {baht} from './baht';
import {repay} from './movements';
import {RadioBox} from './RadioBox';
import {tellRefusal} from './refusals';

const {label, button} = LocaleKeys.containers.loan.loan_repayment;

/**
 * The numbers kept in `chosen`, in the order the choices are drawn. `pay` takes whatever is
 * neither `OWN` nor `WEEKLY` as the minimum.
 */
const WEEKLY = 0;
const MINIMUM = 1;
const OWN = 2;

/** Pays back what is due on the credit line, or as much as the user likes. */
export function LoanRepayment() {
  const store = useStore<RootState>();
  const bill = useSelector(({loan}: RootState) => loan);
  // Text for the bar. The check in `pay` reads the balance itself from the store.
  const balance = useBalance(baht);
  const {ask} = useRequest(LoanActions.loanClearSuccess);
  const [confirming, setConfirming] = useState(false);
  const [chosen, choose] = useState(WEEKLY);
  // The typed sum lives in the field, not in this component's state, and is read when the user
  // confirms.
  const field = useRef<ValidatorField>(null);

  // The order of the checks decides what the user is told: too much first, then an own sum that is
  // missing or zero, then amounts that cannot be compared. Each of them returns before the
  // request.
  const pay = () => {
    const amount =
      chosen === OWN
        ? addAmounts(field.current?.value())
        : cleanAmount(chosen === WEEKLY ? bill.weekly_amount : bill.minimum_amount);
    // Set only for an own sum, so it doubles as the mark of that choice in the checks below. For
    // the fixed amounts there is no field to return to.
    const focus = chosen === OWN ? () => field.current?.focus() : undefined;
    // Taken at the moment of the press. The result is 1 when the amount exceeds the balance, so
    // 500 against 300 stops at the alert below, whereas 300 against 300 passes. It is undefined
    // when the two cannot be compared.
    const toBalance = compareAmounts(amount, getBalance(store.getState()));
    if (toBalance === 1) {
      return AlertUtils.alertWithoutCancel(translate(LocaleKeys.containers.transfer.info.warning.amount_over), focus);
    }
    // Typed sums alone: one that is not above zero, such as an empty field or 0.00, just puts the
    // cursor back without an alert. Testing for "not 1" also catches a sum that cannot be
    // compared.
    if (focus && compareAmounts(amount, 0) !== 1) return focus();
    // Left for a fixed amount that could not be read and for a balance that allows no comparison.
    // After this line the type of `amount` no longer includes undefined.
    if (amount === undefined || toBalance === undefined) {
      return AlertUtils.alertWithoutCancel(translate(LocaleKeys.input.amount.error.range), focus);
    }
    // The account comes from the same bill as the amounts. The sheet stays closed until the server
    // has agreed; a refusal is told instead.
    ask(
      LoanActions.loanRequestRepaymentTransaction(amount, CurrencyType.thb, bill.account_ref),
      () => setConfirming(true),
      tellRefusal(),
    );
  };

  // Draws a choice whose amount the bank sets. The same test of `place` picks the colour and the
  // mark, so they cannot disagree. Without a due date, or with an empty one, that line is left
  // out, as for the minimum.
  const fixed = (place: number, text: Parameters<typeof translate>[0], amount: string, due?: string) => {
    const color = radioColour(place === chosen);
    return (
      <RadioBox label={translate(text)} isChosen={place === chosen} onPress={() => choose(place)}>
        {due ? <Text style={[s.f6, {color}]}>{due}</Text> : null}
        <Text style={[s.f4, s.fw6, {color}]}>{baht(amount)}</Text>
      </RadioBox>
    );
  };
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar
        styleLongTitle={[s.pv2, {minHeight: 96}]}
        renderLongTitle={
          <View style={s.ass}>
            <View style={[s.flx_row, s.aic, s.jcc, {gap: 8}]}>
              <Image source={pictures.bravikLogoCreditCard} style={[s.rm_contain, {width: 24, height: 24}]} />
              <Text role="heading" style={[s.f4, s.white]}>
                {translate(label.title)}
              </Text>
            </View>
            <Text style={[s.f6, s.tc, s.white]}>{translate(label.balance)}</Text>
            <FittedText style={[s.f3, s.fw6, s.tc, s.white]}>{balance}</FittedText>
          </View>
        }
      />
      <View style={[s.flx_row, s.flx_wrap, s.jcsb, s.aic, s.bg_gray, s.ph3, s.pv2]}>
        <Text>{translate(label.chargeback)}</Text>
        <Text style={[s.f4, s.fw6]}>{baht(bill.maximum_amount)}</Text>
      </View>
      <KeyboardAwareScrollView contentContainerStyle={[s.ph3, s.pv3, {gap: 12}]}>
        <Text>{translate(label.sub_title)}</Text>
        <Choices role="radiogroup" aria-label={translate(label.sub_title)} style={{gap: 12}}>
          {fixed(WEEKLY, label.payment_type_1, bill.weekly_amount, bill.weekly_payment_due_date)}
          {fixed(MINIMUM, label.payment_type_2, bill.minimum_amount)}
          <RadioBox
            label={translate(label.payment_type_3)}
            isChosen={chosen === OWN}
            onPress={() => {
              // Choice and focus are tied in both directions: pressing the box focuses the field,
              // and focusing the field chooses the box through `onFocus`. Text left in the field
              // does not count once another choice is made, for `pay` reads it only under `OWN`.
              choose(OWN);
              field.current?.focus();
            }}
            field={
              <View style={[s.flx_row, s.ph2, {gap: 8}]}>
                <Text style={[s.f4, {lineHeight: 44, color: radioColour(chosen === OWN)}]}>฿</Text>
                <ValidatorTextInputLayout
                  ref={field}
                  type="amount"
                  enableFloatingLabel={false}
                  placeholder="0.00"
                  inputStyle={s.f4}
                  style={s.flx_i}
                  onFocus={() => choose(OWN)}
                  onSubmitEditing={() => field.current?.blur()}
                />
              </View>
            }
          />
        </Choices>
      </KeyboardAwareScrollView>
      <BottomGradientButton text={translate(button.confirm)} onPress={pay} style={[s.mh3, s.mt2, s.mb3]} />
      <MovementSheet movement={repay} confirming={confirming} onClose={() => setConfirming(false)} />
    </View>
  );
}
