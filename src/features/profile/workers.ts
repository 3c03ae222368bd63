import {contactApi} from '@/api/services/contact';
import {settingsApi} from '@/api/services/settings';
import {ContactActions, ContactTypes} from '@/state/contact';
import {SettingsActions, SettingsTypes} from '@/state/settings';
import {type Watcher, watch} from '@/workflow/watch';
import {worker} from '@/workflow/worker';

/** Asks how to reach the customer service. */
export function* getContact(api: typeof contactApi, action: ReturnType<typeof ContactActions.ContactRequest>) {
  yield* worker(action, {
    send: () => api.contact(),
    store: ({tel, fax, email}) => [ContactActions.ContactStore(tel, fax, email)],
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

export const watchers: Watcher[] = [
  watch(ContactTypes.CONTACT_REQUEST, getContact, contactApi),
  watch(SettingsTypes.SETTINGS_CHANGE_LANGUAGE_REQUEST, settingsChangeLanguage, settingsApi),
];
