/*
 * Draws a form whose inputs come from one table, so that the table's order is both the order on
 * screen and the order in which the focus moves on. Submitting it opens the scene for the card's
 * PIN.
 */
import {useRef} from 'react';
import {Image, View} from 'react-native';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {FormPage} from '@/shared/payment/FormPage';
import {s, sizes} from '@/theme/styles';

/**
 * The type also serves as the React key, so each may occur only once. The const assertion keeps
 * the types as literals instead of plain strings.
 */
const fields = [
  {type: 'bank_account_no'},
  {type: 'credit_card_no'},
  {type: 'credit_card_expiration_date'},
  {type: 'mobile_number', maxLength: 13},
] as const;

/** Asks for the bank account that is to be bound to the wallet. */
export function TopUpAccountBinding() {
  // Holds the inputs by their position in the table. The next input is looked up through a
  // function because it isn't mounted yet when the one before it is drawn; the last, at index 3,
  // gets undefined.
  const inputs = useRef<(ValidatorField | null)[]>([]);
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle="ผูกบัญชี" />
      <FormPage button="ต่อไป" onSubmit={() => router.open(SceneKeys.topup.topupatmpin, {type: 'push-or-pop'})}>
        <Image source={pictures.iconCard} style={[s.asc, s.rm_contain, {width: sizes.w4, height: sizes.h4}]} />
        <Text style={[s.tc, s.mv2]}>กรุณากรอกข้อมูลให้ครบถ้วน</Text>
        {fields.map((field, index) => (
          <ValidatorTextInputLayout
            key={field.type}
            ref={input => {
              // The braces keep the callback from returning the assigned input, as a ref
              // callback's return value is not meant to carry one.
              inputs.current[index] = input;
            }}
            {...field}
            floatLabel={false}
            getNextInput={index + 1 < fields.length ? () => inputs.current[index + 1] : undefined}
          />
        ))}
      </FormPage>
    </View>
  );
}
