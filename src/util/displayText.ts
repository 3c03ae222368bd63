import type {Value} from './formatter';

const lineBreaks = /\r\n|[\t\n\v\f\r\u0085\u2028\u2029]/g;
const unprintable = /(?![\t\n\r])\p{Cc}|\p{Cs}|[\uFFFE\uFFFF]/gu;
const directionMarks = /[\u061C\u200E\u200F\u202A-\u202E\u2066-\u2069]/g;
const piledMarks = /(\p{Mark}{4})\p{Mark}+/gu;
/** Nearly all texts, of which a long list has tens of thousands. */
const isPlain = /^[ -~\u0E00-\u0E7F]*$/;
const nothingToSee = /^[\s\u00AD\u115F\u1160\u180E\u200B-\u200D\u2060-\u2064\u3164\uFEFF\uFFA0]*$/;

/** Without control characters and halves of an emoji: no picture can be made of them, and not every server takes them. */
export const printable = (text: string) => text.replace(unprintable, '');

/** A name with a line break in it would draw a line of its own, and that could pass for another field. */
export const oneLine = (text: string) => (isPlain.test(text) ? text : printable(text.replace(lineBreaks, ' ')));

/**
 * Keeps a text that may come from other people to its own place. Marks of the writing direction could reorder the
 * digits that stand beside it, and a pile of accents on one letter would cover the rows around it.
 */
export const tamed = (text: string) => printable(text).replace(directionMarks, '').replace(piledMarks, '$1');

/**
 * A name or note as other people wrote it, tamed, and empty when it has no visible character. Zero-width spaces inside
 * Thai text stay: they mark where a line may end.
 */
export const displayText = (value: Value) => {
  const text = tamed(oneLine(String(value ?? '')));
  return nothingToSee.test(text) ? '' : text;
};
