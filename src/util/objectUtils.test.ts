/*
 * Pins which values the client counts as missing, and that a conditional part of a screen goes by
 * truthiness instead: '0' shows its content, 0 does not.
 */
import {expect, it} from 'vitest';
import {isEmpty} from './objectUtils';
import {renderif} from './renderif';

it('counts only what is absent and the empty text as empty', () => {
  expect([undefined, null, ''].every(isEmpty)).toBe(true);
  expect([0, false, Number.NaN, '0', ' ', [], {}].some(isEmpty)).toBe(false);
});

it('shows content only under its condition', () => {
  expect(renderif('0')(() => 'shown')).toBe('shown');
  expect(renderif(0)('shown')).toBeNull();
});
