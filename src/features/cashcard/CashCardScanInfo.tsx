/*
 * Collects the four values printed on the card, puts them in the store and asks for a one-time
 * password. The binding request is sent later, from the OTP page, and its worker reads these
 * values back from the store. The fields keep their own text, and this page reads it through refs
 * only when the button is pressed.
 */
import {useRef} from 'react';
import {Image, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {CashcardActions} from '@/state/cashcard';
import {s, sizes} from '@/theme/styles';
import {tellInTitle, useRequest} from '@/workflow/useRequest';

/** What stands on the card. The server judges it, together with the one-time password. */
export function CashCardScanInfo() {
  const dispatch = useDispatch();
  const {isSending, ask} = useRequest();
  const number = useRef<ValidatorField>(null);
  const expiry = useRef<ValidatorField>(null);
  const reference = useRef<ValidatorField>(null);
  const activation = useRef<ValidatorField>(null);

  // The check comes first, so a second press during a running request neither overwrites the
  // stored values nor asks for another password.
  const goOn = () => {
    if (isSending()) return;
    // The refs must stand in the order of the names on the left, which is not the order on the
    // screen: expiry is the second field there but comes last here. A ref that is not attached
    // gives an empty string.
    const [cashcardNumber, referenceNumber, activateNumber, exp_date] = [number, reference, activation, expiry].map(
      field => field.current?.cleanValue() ?? '',
    );
    // Stored before the password is asked for, because the OTP page passes on only the password
    // and cashcardRequest takes the card's data from the store.
    dispatch(CashcardActions.CashcardNewStore.from({cashcardNumber, referenceNumber, activateNumber, exp_date}));
    ask(CashcardActions.CashcardOtp(), () => router.open(SceneKeys.cashcard.otp), tellInTitle);
  };
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle="บัตรเงินสด" />
      <KeyboardAwareScrollView contentContainerStyle={s.pa3}>
        <Image source={pictures.iconCard} style={[s.asc, s.rm_contain, {width: sizes.w4, height: sizes.h4}]} />
        <ValidatorTextInputLayout ref={number} type="cashcard_number" floatLabel={false} maxLength={16} />
        <ValidatorTextInputLayout ref={expiry} type="exp_date" floatLabel={false} maxLength={7} value="MM/YYYY" />
        <ValidatorTextInputLayout ref={reference} type="reference_number" floatLabel={false} />
        <ValidatorTextInputLayout ref={activation} type="activation_number" floatLabel={false} />
      </KeyboardAwareScrollView>
      <BottomGradientButton style={s.ma3} text="ต่อไป" onPress={goOn} />
    </View>
  );
}
