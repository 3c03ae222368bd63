/*
 * White text of size `f4`, either of which the caller's `style` can override.
 */
import {s} from '@/theme/styles';
import {Text, type TextProps} from './Text';

export function NormalText({style, children}: Pick<TextProps, 'style' | 'children'>) {
  return <Text style={[s.f4, s.white, style]}>{children}</Text>;
}
