import type {contactApi} from '@/api/services/contact';
import type {settingsApi} from '@/api/services/settings';
import {ContactActions} from '@/state/contact';
import {SettingsActions} from '@/state/settings';
import {worker} from '@/workflow/worker';

/** Asks how to reach the customer service. */
export function* getContact(api: typeof contactApi, action: ReturnType<typeof ContactActions.ContactRequest>) {
  yield* worker(action, {
    send: () => api.contact(),
    store: ContactActions.ContactStore.from,
    success: ContactActions.ContactSuccess,
    error: ContactActions.ContactError,
  });
}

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
