/*
 * Runs a contact request through the shared worker, which is given the call to send and the
 * actions for the reply, for success and for failure.
 */
import type {contactApi} from '@/api/services/contact';
import {ContactActions} from '@/state/contact';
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
