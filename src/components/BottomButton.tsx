/*
 * Draws a filled button with centred text, the base that the white variant restyles.
 */
import type {StyleProp, TextStyle} from 'react-native';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {Button, type ButtonProps} from './Button';
import {cardLook} from './cardLook';
import {NormalText} from './NormalText';

export interface BottomButtonProps extends Omit<ButtonProps, 'children'> {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
}

export function BottomButton({text, textStyle, style, ...rest}: BottomButtonProps) {
  // The caller's style follows the fill colour and so can replace it, as
  // `BottomButtonWhiteBackground` does with white.
  return (
    <Button {...rest} style={[s.h_button, s.aic, s.jcc, s.ph2, cardLook(), {backgroundColor: Colors.bravik}, style]}>
      <NormalText style={[s.tc, s.fw5, textStyle]}>{text}</NormalText>
    </Button>
  );
}
