/*
 * Draws the page that asks for a mobile number and hands it on once the field finds it valid. The
 * caller owns the field's ref, the texts and the request; the page keeps no state of its own. The
 * keyboard's submit key and the button run the same `submit`. While `sending` is set, the field
 * can't be edited and the button is disabled. The lines of `details` are keyed by their text, so
 * no two may be equal.
 */
import type {ReactNode, RefObject} from 'react';
import {Image, View} from 'react-native';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {pictures} from '@/img/pictures';
import {NavActions} from '@/navigation/NavActions';
import {Metrics, s} from '@/theme/styles';

interface MobileNoPageProps {
  /**
   * Made by the caller, who can thus reach the field as well. It is null until the field is
   * mounted, and `submit` then does nothing.
   */
  field: RefObject<ValidatorField | null>;
  title: string;
  /** What the number is for, line by line. */
  details: readonly string[];
  button: string;
  /** The server is being asked about the number, which stays as it is until then. */
  sending: boolean;
  /**
   * Gets the field's `cleanValue()`, and only after `validate()` has succeeded.
   */
  onSubmit: (mobileNo: string) => void;
  /** Stands under the number. */
  children?: ReactNode;
}

/** Asks for the mobile number with which a login or a registration begins. */
export function MobileNoPage({field, title, details, button, sending, onSubmit, children}: MobileNoPageProps) {
  const submit = () => {
    if (field.current?.validate()) onSubmit(field.current.cleanValue());
  };
  // A square of a third of the width: 120 on a screen 360 wide.
  const logo = Metrics.screen.width / 3;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton onBack={NavActions.backToLanding} textTitle={title} />
      <KeyboardAwareScrollView contentContainerStyle={[s.flx_grow, s.pa3]}>
        <Image source={pictures.logoOrvane} style={[s.asc, s.mv3, s.rm_contain, {width: logo, height: logo}]} />
        {details.map(line => (
          <Text key={line} style={[s.f4, s.tc]}>
            {line}
          </Text>
        ))}
        <ValidatorTextInputLayout
          ref={field}
          type="mobile_number"
          floatLabel={false}
          autoFocus
          editable={!sending}
          inputStyle={s.f3}
          style={s.mt3}
          onSubmitEditing={submit}
        />
        {children}
        <View style={s.flx_i} />
        <BottomGradientButton style={s.mt3} text={button} disabled={sending} onPress={submit} />
      </KeyboardAwareScrollView>
    </View>
  );
}
