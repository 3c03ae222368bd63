import type {StyleProp, TextStyle} from 'react-native';
import {s} from '@/theme/styles';
import {cardLook} from './cardLook';
import {GradientButton, type GradientButtonProps} from './GradientButton';
import {NormalText} from './NormalText';

export interface BottomGradientButtonProps extends Omit<GradientButtonProps, 'children'> {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** The main action of a screen. A screen greys it by `color` when it sets `disabled`. */
export function BottomGradientButton({text, textStyle, style, ...rest}: BottomGradientButtonProps) {
  return (
    <GradientButton {...rest} style={[s.h_button, s.aic, s.jcc, s.ph2, cardLook(), style]}>
      <NormalText style={[s.tc, s.fw5, textStyle]}>{text}</NormalText>
    </GradientButton>
  );
}
