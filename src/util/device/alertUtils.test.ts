/*
 * Opens five dialogs and compares what the fake alert recorded: the button labels, in the language
 * set at that moment, and whether the dialog can be left without a button.
 */
import {beforeEach, expect, test} from 'vitest';
import {setLocale} from '@/i18n/locale';
import {alertFake} from '@/platform/alert.fake';
import {AlertUtils} from './alertUtils';

beforeEach(() => alertFake.reset());

test('the dialogs differ in their buttons and in how they can be left', () => {
  setLocale('TH');
  AlertUtils.alertWithoutCancel('a');
  setLocale('EN');
  AlertUtils.alertWithOKCancel('b');
  AlertUtils.alertWithOKCancelActions('c');
  AlertUtils.alertWithCall('d', '021234567');
  // An empty number is not dialable, so the dialog falls back to a single OK.
  AlertUtils.alertWithCall('e', '');
  expect(
    alertFake.shown.map(({title, message, buttons, cancelable}) => [
      title,
      message,
      buttons.map(button => button.text).join(),
      cancelable,
    ]),
  ).toEqual([
    ['', 'a', 'ตกลง', false],
    ['', 'b', 'Cancel,OK', false],
    ['', 'c', 'Cancel,OK', true],
    ['', 'd', 'Cancel,Call', false],
    ['', 'e', 'OK', false],
  ]);
});
