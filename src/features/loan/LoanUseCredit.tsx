/*
 * Lets the user type an amount or press an offered one, checks it against the credit and the
 * minimum, and has a one-time password sent for it. On success the page for the password opens
 * with the account and the checked amount. The confirming sheet is mounted here too, but the flag
 * show_modal_topup in the loan state decides whether it is open, so it can be opened from outside
 * this page. The flag goes back to false when the sheet is closed and when the page itself goes.
 */
import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {Choice, Choices} from '@/components/Choices';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {FormPage} from '@/shared/payment/FormPage';
import {MovementSheet} from '@/shared/payment/MovementSheet';
import {LoanActions} from '@/state/loan';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s, sizes} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {cleanAmount, compareAmounts, showAmount} from '@/util/money';
import {useRequest} from '@/workflow/useRequest';
import {BankLogo} from './BankLogo';
import {baht} from './baht';
import {draw} from './movements';
import {tellRefusal} from './refusals';

const {label, error, button} = LocaleKeys.containers.loan.loan_use_credit;

const MINIMUM = '1000';
/**
 * Cuts the '.00' of a whole amount, so '1,000.00' reads '1,000', while '1,000.50' stays as it is.
 */
const withoutZeros = (amount: string) => amount.replace('.00', '');

/** Draws money on the credit line into the wallet. */
export function LoanUseCredit({account_no, account_ref, credit}: SceneProps['use_credit']) {
  const dispatch = useDispatch();
  const confirming = useSelector(({loan}: RootState) => loan.show_modal_topup);
  const {ask} = useRequest(LoanActions.loanClearSuccess);
  const field = useRef<ValidatorField>(null);
  // The place in offers, not the amount: with a credit of '5000' two offers are equal, and the
  // amount would mark both.
  const [chosen, choose] = useState<number>();
  const offers = [credit, '10000', '5000', MINIMUM];

  const close = () => dispatch(LoanActions.loanShowModalTopup(false));
  // The flag lives in the store and outlives the page. Without this cleanup a page left with the
  // sheet open would show it again at once on its next mounting.
  useEffect(() => () => void dispatch(LoanActions.loanShowModalTopup(false)), [dispatch]);

  const refuse = (text: Parameters<typeof translate>[0]) =>
    AlertUtils.alertWithoutCancel(translate(text), () => field.current?.focus());
  const goOn = () => {
    const amount = cleanAmount(field.current?.value());
    // Nothing usable was typed: the field gets the focus back and no alert is shown.
    if (amount === undefined) return field.current?.focus();
    const toLimit = compareAmounts(amount, credit);
    // The limit is tested before the minimum, so with a credit of 500 an amount of 600 is told as
    // over the limit, though it is under 1000 as well.
    if (toLimit === 1) return refuse(error.amount_over_limit_credit);
    if (compareAmounts(amount, MINIMUM) === -1) return refuse(error.amount_under_limit_credit);
    // An undefined comparison is neither 1 nor -1 and passes the test of the limit above; this
    // line keeps such an amount from being requested.
    if (toLimit === undefined) return refuse(LocaleKeys.input.amount.error.range);
    const open = () => router.open(SceneKeys.loan.otp_verify, {account_no, account_ref, amount});
    ask(LoanActions.loanRequestOtp(account_ref, amount), open, tellRefusal());
  };

  return (
    <View style={s.flx_i}>
      <GradientNavBar textTitle={translate(label.title)} />
      <FormPage button={translate(button.confirm)} onSubmit={goOn}>
        <BankLogo />
        <Text style={[s.tc, s.mv2]}>{`${translate(label.account_no)} ${account_no}`}</Text>
        <ValidatorTextInputLayout
          ref={field}
          type="amount"
          label={`${translate(label.sub_title)} (฿)`}
          placeholder="0.00"
          inputStyle={s.f3}
          style={{paddingTop: 1.5 * sizes.h1}}
          onChangeText={() => choose(undefined)}
          onSubmitEditing={() => field.current?.blur()}
        />
        <View style={[s.flx_row, s.flx_wrap, s.jcsb, {columnGap: 16}]}>
          <Text style={s.black_60}>{`${translate(label.maximum)} ${baht(credit)}`}</Text>
          <Text style={s.black_60}>{`${translate(label.minimum)} ${withoutZeros(baht(MINIMUM))}`}</Text>
        </View>
        <Choices
          role="radiogroup"
          aria-label={translate(label.sub_title)}
          style={[s.flx_row, s.flx_wrap, s.mt3, {gap: 12}]}
        >
          {offers.map((offer, place) => {
            const isChosen = place === chosen;
            return (
              <Choice
                // biome-ignore lint/suspicious/noArrayIndexKey: the limit may be one of the usual amounts, too
                key={place}
                isChosen={isChosen}
                onPress={() => {
                  // Fills the field first and marks the offer second: onChangeText takes the mark
                  // away, so the mark has to be set last should filling run it.
                  field.current?._onSetText(showAmount(offer));
                  choose(place);
                }}
                style={[
                  s.aic,
                  {flexBasis: '40%', flexGrow: 1, borderWidth: 1, borderRadius: 12, borderColor: Colors.bravik},
                  isChosen && {backgroundColor: Colors.bravik},
                ]}
              >
                <Text style={isChosen ? s.white : s.accent}>{withoutZeros(showAmount(offer))}</Text>
              </Choice>
            );
          })}
        </Choices>
      </FormPage>
      <MovementSheet movement={draw} given={{account_ref}} confirming={confirming} onClose={close} />
    </View>
  );
}
