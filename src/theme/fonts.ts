import type {TextStyle} from 'react-native';

/** The bundled font. Every weight is a family of its own: asking a phone for a `fontWeight` would leave the font. */
export const fonts = {
  default: 'IBMPlexSansThai',
  regular: 'IBMPlexSansThai',
  medium: 'IBMPlexSansThai-Medium',
  semiBold: 'IBMPlexSansThai-SemiBold',
  bold: 'IBMPlexSansThai-Bold',
} as const;

/**
 * The font sizes of the layouts are meant for narrow, low letters; those of the bundled font are a quarter larger.
 * Whatever draws text gives its style through here, so that sizes stay the layouts' own everywhere else.
 */
export const typeface = (style: TextStyle): TextStyle =>
  style.fontSize === undefined ? style : {...style, fontSize: style.fontSize * 0.8};
