/*
 * Checks how foreign text is tamed for display: direction marks go, a line break becomes one
 * space, 200 piled accents shrink to 4, and invisible text becomes empty.
 */
import {expect, it} from 'vitest';
import {displayText} from './displayText';

it.each([
  ['SOMCHAI\u202E 00.1', 'SOMCHAI 00.1'],
  ['\u2066\u05D0\u05D1\u2069\u200F', '\u05D0\u05D1'],
  ['สม\u200Bชาย', 'สม\u200Bชาย'],
  ['\u200B\u2060 \uFEFF', ''],
  ['\u202E\u202C', ''],
  [`a${'\u0301'.repeat(200)}b`, `a${'\u0301'.repeat(4)}b`],
  ['SOMCHAI\r\n999-00-1\u2028x', 'SOMCHAI 999-00-1 x'],
  ['half \uD83D\0, whole \u{1F600}', 'half , whole \u{1F600}'],
  [null, ''],
])('shows %j as %j', (written, shown) => {
  expect(displayText(written)).toBe(shown);
});
