/*
 * Places the fields in a scrolling area and the button below it, outside the scroll, so that the
 * button does not move away with a long form.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {disabledColours} from '@/components/gradients';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {s} from '@/theme/styles';

interface FormPageProps {
  /** Text of the button below the fields. */
  button: string;
  /**
   * Called as it is on a press: the page checks no field itself.
   */
  onSubmit: () => void;
  /**
   * Blocks the press and greys the button together. When false, no colour is passed at all.
   */
  disabled?: boolean;
  children: ReactNode;
}

/** The fields of a form over the button that sends it. */
export function FormPage({button, onSubmit, disabled = false, children}: FormPageProps) {
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <KeyboardAwareScrollView style={s.flx_i} contentContainerStyle={[s.ph3, s.pv2]}>
        {children}
      </KeyboardAwareScrollView>
      <BottomGradientButton
        text={button}
        disabled={disabled}
        {...(disabled && {color: disabledColours})}
        onPress={onSubmit}
        style={[s.mh3, s.mt2, s.mb3]}
      />
    </View>
  );
}
