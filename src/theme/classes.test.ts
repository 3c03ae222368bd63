/*
 * Pins the unit that remOf picks for five window sizes, then checks what buildTheme makes of the
 * unit, the platform and the palette. The later tests use a 360 x 640 window, whose unit is 17.
 */
import {expect, test} from 'vitest';
import {remOf} from '@/platform/remOf';
import {buildTheme} from './classes';

test.each([
  [360, 640, 17],
  [411, 731, 19],
  [412, 915, 23],
  [340, 604, 15],
  [320, 568, 14],
])('a window of %i x %i has the unit %i', (width, height, rem) => {
  expect(remOf(width, height)).toBe(rem);
});

test('sizes follow the unit, and turning the phone changes none of them', () => {
  const phone = buildTheme({os: 'android', width: 360, height: 640, statusbar: 20});
  // With a unit of 17, h3 is 4 * 17 = 68, which is the tab bar; the navbar and the button take
  // three quarters of it, 51.
  expect(phone).toMatchObject({navbar: 51, tabbar: 68, button: 51, statusbar: 20, sizes: {f4: 21.25, pa1: 4.25}});
  expect(phone.Metrics.screen).toEqual({width: 360, height: 640});
  expect(buildTheme({os: 'android', width: 640, height: 360, statusbar: 20})).toEqual(phone);
});

test('only an iPhone makes room for its status bar', () => {
  const top = (os: 'android' | 'ios') => {
    const {s} = buildTheme({os, width: 360, height: 640, statusbar: 20});
    return [s.pt_statusbar, s.pt_navbar, s.h_navbar];
  };
  expect(top('android')).toEqual([{}, {paddingTop: 51}, {height: 51}]);
  // The header grows by the status bar: 51 + 20 = 71.
  expect(top('ios')).toEqual([{paddingTop: 20}, {paddingTop: 71}, {height: 71}]);
});

test('colour classes carry their opacity', () => {
  const {s} = buildTheme({os: 'android', width: 360, height: 640, statusbar: 20});
  expect([s.black_70, s.bg_gray_light_70, s.b__sky_blue_30, s.tint_accent]).toEqual([
    {color: 'rgba(0,0,0,0.7)'},
    {backgroundColor: 'rgba(250,250,250,0.7)'},
    {borderColor: 'rgba(184,235,255,0.3)'},
    {tintColor: '#013CA6'},
  ]);
});
