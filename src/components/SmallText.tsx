/*
 * Sets text small and black; the given `style` comes last and wins.
 */
import {s} from '@/theme/styles';
import {Text, type TextProps} from './Text';

export function SmallText({style, children}: Pick<TextProps, 'style' | 'children'>) {
  return <Text style={[s.f6, s.black, style]}>{children}</Text>;
}
