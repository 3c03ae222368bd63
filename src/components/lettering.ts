import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {window} from '@/platform/window';
import {fonts, typeface} from '@/theme/fonts';

const isBold = (weight: TextStyle['fontWeight']) => weight === 'bold' || Number(weight) >= 600;

/**
 * The style that letters are drawn in: the bundled font, on lines that hold Thai vowels and tone marks. The highest of
 * them reach out of a line of 1.5, which does no harm until the text is cut after some lines, and with it all around.
 */
export const lettering = (style: StyleProp<TextStyle>, isCut = false): TextStyle => {
  const {fontWeight, ...given} = StyleSheet.flatten(style) ?? {};
  const {fontSize, lineHeight, ...letters} = typeface(given);
  const line = lineHeight ?? (fontSize && Math.ceil(fontSize * (isCut ? 1.7 : 1.5)));
  return {
    ...(line !== undefined && {lineHeight: window.enlarged(line)}),
    ...(fontSize !== undefined && {fontSize: window.enlarged(fontSize)}),
    ...letters,
    ...(isBold(fontWeight) && {fontFamily: fonts.bold}),
  };
};
