/*
 * Turns requests of the terms slice into API calls. Each generator takes the call's arguments from
 * its action and delegates to the shared worker with a description of how to send, what the reply
 * must contain and what to store. They all share one pair of success and error actions. Only the
 * answer to a consent is sealed, because it carries a PIN.
 */
import type {termandconditionAPI} from '@/api/services/termandcondition';
import {allTerms, storeAcceptedTerms} from '@/shared/account/terms';
import {TermandconditionActions} from '@/state/termandcondition';
import {worker} from '@/workflow/worker';

type Api = typeof termandconditionAPI;
/**
 * Derives an action's type from its creator, so a change to the creator's result is checked in the
 * worker that reads it.
 */
type Of<Creator extends keyof typeof TermandconditionActions> = ReturnType<(typeof TermandconditionActions)[Creator]>;

const result = {
  success: TermandconditionActions.TermAndConditionSuccess,
  error: TermandconditionActions.TermAndConditionError,
};

/** Agrees to documents of the wallet, whatever their versions. */
export function* updateVersionTermandCondition(api: Api, action: Of<'updateVersionTermAndCondition'>) {
  // A missing term_cashcard becomes false, that is, not agreed to; the other three are passed on
  // as they come.
  const {term_app, term_user, term_promptpay, term_cashcard = false} = action;
  yield* worker(action, {
    send: () => api.updateTermandcondition(term_app, term_user, term_promptpay, term_cashcard),
    // The documents in the reply go through allTerms first, and the store step takes its result
    // rather than the raw term_con.
    store: reply => storeAcceptedTerms(allTerms(reply.term_con)),
    ...result,
  });
}

/** Records the answer to one version of a document. */
export function* updateVersionTermAndConditionByType(api: Api, action: Of<'updateVersionTermAndConditionByType'>) {
  const {term_type, term_type_name, term_version, term_accept} = action;
  yield* worker(action, {
    send: () => api.updateVersionTermAndCondition(term_type, term_type_name, term_version, term_accept),
    ...result,
  });
}

/** Asks what the user has agreed to and may agree to. */
export function* getListTermandconAndDataconsent(api: Api, action: Of<'termAndConditionAndDataConsentGetList'>) {
  yield* worker(action, {
    send: () => api.getTermandconAndDataconsent(),
    store: TermandconditionActions.termAndConditionAndDataConsentStore.from,
    ...result,
  });
}

/** The same for the user's shop. */
export function* getListTermandconAndDataconsentMerchant(
  api: Api,
  action: Of<'termAndConditionAndDataConsentMerchantGetList'>,
) {
  // The reply goes to the same store action as the user's own list, so nothing in that step tells
  // the two apart.
  yield* worker(action, {
    send: () => api.getTermandconAndDataconsentMerchant(),
    store: TermandconditionActions.termAndConditionAndDataConsentStore.from,
    ...result,
  });
}

export function* getDetailTermandconAndDataconsent(api: Api, action: Of<'termAndConditionAndDataConsentGetDetail'>) {
  yield* worker(action, {
    // A reply that reports success but lacks data_consent_detail ends as a failure.
    send: () => api.getTermandconAndDataconsentDetail(action.groupName),
    needs: ['data_consent_detail'],
    store: TermandconditionActions.termAndConditionAndDataConsentDetailStore.from,
    ...result,
  });
}

/** Gives or withdraws a consent, for which the PIN is asked. */
export function* updateTermandconAndDataconsent(api: Api, action: Of<'termAndConditionAndDataConsentUpdate'>) {
  const {groupName, version, isAccept, pin} = action;
  yield* worker(action, {
    sealed: true,
    // With sealed set, send also receives a key and a seal function. The PIN leaves only as
    // seal(pin), and the key goes along because the PIN can't be opened without it.
    send: (_, {key, seal}) => api.updateTermandconOrDataconsent(groupName, version, isAccept, seal(pin), key),
    ...result,
  });
}
