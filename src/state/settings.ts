import {defaultLocale, getCurrentLocale, type LocaleCode, LocaleList, setLocale} from '@/i18n/locale';
import {defaultCurrency} from '@/util/constants';
import {defineSlice, noResult, type Result, reset, store} from './defineSlice';
import type {RootState} from './root';

interface SettingsState extends Partial<Result> {
  locale: LocaleCode;
  currency: string;
  /** The language has changed, and the home screen has not been refreshed since. */
  pending: boolean;
}

/**
 * The language is switched while the action is handled, so that whatever is drawn from the new state finds it in force.
 */
const speak = (state: SettingsState, locale: LocaleCode): SettingsState => {
  setLocale(locale);
  return {...state, locale: getCurrentLocale()};
};

export const {
  initial: INITIAL_STATE,
  types: SettingsTypes,
  actions: SettingsActions,
  reducer: SettingsReducer,
} = defineSlice<SettingsState, {language: string}>()({
  initial: {locale: defaultLocale, currency: defaultCurrency, pending: false},
  rows: {
    settingsChangeLanguageRequest: [['language'], noResult],
    settingsSetLocale: [['locale'], (state, {locale}) => speak(state, locale), {pending: true}],
    settingsSetCurrency: [['currency'], store],
    settingsStartup: [
      [],
      state => speak(state, LocaleList.includes(state.locale) ? state.locale : defaultLocale),
      state => ({...state, currency: state.currency || defaultCurrency}),
    ],
    settingsSuccess: [[], {success: true}],
    settingsError: [['error_message', 'error_code'], store],
    settingsClearPending: [[], {pending: false}],
    settingsClearSuccess: [[], noResult],
    settingsClear: [[], reset],
  },
});

export const getLocale = (state: RootState) => state.settings.locale;
