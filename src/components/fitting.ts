import {window} from '@/platform/window';

/** How wide the bundled font draws a text, in font sizes of the layouts: Thai vowels above and below take no room. */
export const widthOf = (text = '') => {
  const letters = text.replace(/\p{Mark}/gu, '');
  const narrow = letters.replace(/[^.,\- ]/g, '').length;
  return 0.5 * letters.length - 0.22 * narrow;
};

/** The font size, at most the given one, in which a line so many font sizes wide has that room, however large the user has texts written. */
export const fittingSize = (letters: number, room: number, size: number) =>
  Math.min(size, room / letters / window.textScale());

/** The font size, at most the given one, in which a text stays on a line of that width. */
export const fitting = (text: string, width: number, size: number) => fittingSize(widthOf(text), width, size);
