import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {fonts, typeface} from '@/theme/fonts';

const isBold = (weight: TextStyle['fontWeight']) => weight === 'bold' || Number(weight) >= 600;

/**
 * The style that letters are drawn in: the bundled font, on lines that hold Thai vowels and tone marks. The highest of
 * them reach out of a line of 1.5, which does no harm until the text is cut after some lines, and with it all around.
 */
export const lettering = (style: StyleProp<TextStyle>, isCut = false): TextStyle => {
  const {fontWeight, ...given} = StyleSheet.flatten(style) ?? {};
  const letters = typeface(given);
  return {
    ...(letters.fontSize !== undefined && {lineHeight: Math.ceil(letters.fontSize * (isCut ? 1.7 : 1.5))}),
    ...letters,
    ...(isBold(fontWeight) && {fontFamily: fonts.bold}),
  };
};
