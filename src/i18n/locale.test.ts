/*
 * Checks how the current language is switched, looked up and announced, and that the key tree
 * leads to real texts. The language lives in the module and is shared by the tests, so each one
 * leaves the default behind for the next.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {defaultLocale, getCurrentLocale, setLocale, subscribeLocale, translate, translateFunc} from './locale';
import {LocaleKeys, mapInputTypeLabel, mapLocaleType} from './localeKeys';

afterEach(() => {
  vi.unstubAllEnvs();
  setLocale(defaultLocale);
});

test('a change of language holds for the next text and for titles made before', () => {
  setLocale('TH');
  const title = translateFunc(LocaleKeys.navigation.item.back);
  expect([title(), translate(LocaleKeys.components.alert.button.ok)]).toEqual(['กลับ', 'ตกลง']);
  setLocale('EN');
  expect([title(), translate(LocaleKeys.components.alert.button.ok)]).toEqual(['Back', 'OK']);
});

test.each(['', 'en', 'MM', 'toString'])('the language without texts "%s" changes nothing', code => {
  // Starts from English because Thai is the fallback: a code that wrongly reset the language would
  // show here. "toString" is inherited by plain objects, so it passes only if own keys alone
  // count.
  setLocale('EN');
  setLocale(code);
  expect(getCurrentLocale()).toBe('EN');
});

test('listeners hear of each change until they leave', () => {
  setLocale('TH');
  const heard: string[] = [];
  const leave = subscribeLocale(() => heard.push(getCurrentLocale()));
  setLocale('EN');
  // Equal to the current language, so `setLocale` returns early and "EN" is heard once.
  setLocale('EN');
  setLocale('TH');
  leave();
  setLocale('EN');
  expect(heard).toEqual(['EN', 'TH']);
});

test.each([
  ['EN', 'EN'],
  ['FR', 'TH'],
  ['', 'TH'],
])('a first start that is asked for "%s" speaks %s', async (asked, spoken) => {
  vi.stubEnv('EXPO_PUBLIC_LOCALE', asked);
  // The default is worked out while the module loads, so only a fresh import can see the stubbed
  // variable.
  vi.resetModules();
  expect((await import('./locale')).getCurrentLocale()).toBe(spoken);
});

test('keys hold their own paths, and prefixes complete them', () => {
  expect(LocaleKeys.containers.payToMerchant.section[1]).toBe('containers.payToMerchant.section.1');
  expect(LocaleKeys.containers.fundIn.root).toBe('containers.fundIn.root');
  expect(translate(mapInputTypeLabel('citizen_id'))).toBe('เลขประจำตัวประชาชน');
  expect(translate(mapLocaleType('en'))).toBe('อังกฤษ');
});
