import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';
import {Button, type ButtonProps} from './Button';
import {bankGradient, type Gradient} from './gradients';

export interface GradientButtonProps extends ButtonProps, Partial<Gradient> {}

/** A button on a gradient of two colours, the bank's own when none are given. */
export function GradientButton({
  color = bankGradient.color,
  start = bankGradient.start,
  end = bankGradient.end,
  style,
  children,
  ...rest
}: GradientButtonProps) {
  return (
    <Button {...rest} style={[style, {overflow: 'hidden'}]}>
      <LinearGradient colors={color} start={start} end={end} style={StyleSheet.absoluteFill} />
      {children}
    </Button>
  );
}
