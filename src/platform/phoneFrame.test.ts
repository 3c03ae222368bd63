/*
 * Checks the client's size in typical browser windows, and whether it counts as framed.
 */
import {expect, test} from 'vitest';
import {phoneFrame} from './phoneFrame';

// The laptop's 640 of height give 640 × 9 / 16 = 360 of width. At a zoom of four, a width of 320
// asks for at least 320 / 360 × 640 = 569 of height, so the page of 180 scrolls.
test.each([
  ['a phone', [390, 760], {width: 390, height: 760, framed: false}],
  ['a narrow window', [500, 900], {width: 500, height: 900, framed: false}],
  ['a big screen', [1920, 1080], {width: 390, height: 844, framed: true}],
  ['a laptop', [1280, 640], {width: 360, height: 640, framed: true}],
  ['a low window', [1280, 500], {width: 360, height: 640, framed: true}],
  ['a phone on its side', [760, 340], {width: 360, height: 640, framed: true}],
  ['a phone under the bars of its browser', [375, 553], {width: 375, height: 640, framed: true}],
  ['a laptop at a zoom of four', [320, 180], {width: 320, height: 569, framed: true}],
  ['an upright tablet', [768, 1024], {width: 390, height: 844, framed: true}],
] as const)('the client in %s', (_, [width, height], expected) => {
  expect(phoneFrame({width, height})).toEqual(expected);
});
