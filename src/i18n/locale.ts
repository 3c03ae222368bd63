import {host} from '@/platform/host';
import {setPageLanguage} from '@/platform/pageLanguage';
import type {LocaleKey} from './localeKeys';
import {fetchTexts, tables} from './tables';

export type LocaleCode = keyof typeof tables;
export const LocaleList: readonly LocaleCode[] = ['TH', 'EN'];

const isLocaleCode = (code = ''): code is LocaleCode => Object.hasOwn(tables, code);

/** The language of a first start. */
export const defaultLocale: LocaleCode = isLocaleCode(host.firstLocale) ? host.firstLocale : 'TH';

let current = defaultLocale;
setPageLanguage(current);
const listeners = new Set<() => void>();
const tellListeners = () => {
  for (const listener of listeners) listener();
};

const ANOTHER_TRY = 3000;

/** Resolves once the texts of the current language are there, or can't be had: they are then asked for until they come. */
export const textsReady = async () =>
  fetchTexts(current)?.then(tellListeners, () => {
    setTimeout(textsReady, ANOTHER_TRY);
  });
void textsReady();

/** Has the texts of a language at hand before it is spoken; gives false when they can't be had. */
export const prepareTexts = async (code: LocaleCode) => {
  try {
    await fetchTexts(code);
    return true;
  } catch {
    return false;
  }
};

/** Makes the language the current one for every later look-up. A code without texts changes nothing. */
export const setLocale = (code: string) => {
  if (!isLocaleCode(code) || code === current) return;
  current = code;
  setPageLanguage(code);
  tellListeners();
  void textsReady();
};

export const getCurrentLocale = () => current;

/** Calls the listener after each change of the language, until the returned function is called. */
export const subscribeLocale = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const translate = (key: LocaleKey): string => tables[current][key];

/** Whether the text is what stands under the key in any of the languages. */
export const isTextOf = (key: LocaleKey, text: string | undefined) =>
  Object.values(tables).some(table => table[key] === text);

/** For titles that outlive a change of the language: each call looks the text up anew. */
export const translateFunc = (key: LocaleKey) => () => translate(key);
