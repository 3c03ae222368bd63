import type {settingsApi} from '@/api/services/settings';
import {SettingsActions} from '@/state/settings';
import {worker} from '@/workflow/worker';

/** Tells the server the language of the user. The screen changes its own once the server has agreed. */
export function* settingsChangeLanguage(
  api: typeof settingsApi,
  action: ReturnType<typeof SettingsActions.settingsChangeLanguageRequest>,
) {
  yield* worker(action, {
    send: () => api.changeLanguage(action.language),
    success: SettingsActions.settingsSuccess,
    error: SettingsActions.settingsError,
  });
}
