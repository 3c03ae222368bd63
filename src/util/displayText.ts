import type {Value} from './formatter';

const directionMarks = /[\u061C\u200E\u200F\u202A-\u202E\u2066-\u2069]/g;
const nothingToSee = /^[\s\u00AD\u115F\u1160\u180E\u200B-\u200D\u2060-\u2064\u3164\uFEFF\uFFA0]*$/;

/**
 * A name or note as other people wrote it, made safe to show: direction marks, which could rewrite what stands beside
 * it, are taken out, and one without a visible character is empty. Zero-width spaces inside Thai text stay: they mark
 * where a line may end.
 */
export const displayText = (value: Value) => {
  const text = String(value ?? '').replace(directionMarks, '');
  return nothingToSee.test(text) ? '' : text;
};
