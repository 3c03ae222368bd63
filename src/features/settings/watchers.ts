/*
 * Has `settingsChangeLanguage` run with the settings API whenever a change of language is
 * requested.
 */
import {settingsApi} from '@/api/services/settings';
import {SettingsTypes} from '@/state/settings';
import {type Watcher, watch} from '@/workflow/watch';
import {settingsChangeLanguage} from './workers';

export const watchers: readonly Watcher[] = [
  watch(SettingsTypes.SETTINGS_CHANGE_LANGUAGE_REQUEST, settingsChangeLanguage, settingsApi),
];
