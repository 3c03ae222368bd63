import type {SagaGenerator} from 'typed-redux-saga';
import {call, put, race, select, take} from 'typed-redux-saga';
import {type ApiResponse, hasSession} from '@/api/client';
import type {Reply} from '@/api/reply';
import {isServerError, isSuccess, PROBLEM} from '@/api/responseCodes';
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {CryptoActions} from '@/state/crypto';
import type {Action} from '@/state/defineSlice';
import {ProgressActions} from '@/state/progress';
import type {RootState} from '@/state/root';
import {oneLine} from '@/util/displayText';
import {isNull} from '@/util/objectUtils';
import {type Envelope, ensureServerKey, makeEnvelope, replyOpener} from './envelope';
import {handleError, problemText} from './errorPolicy';
import {explain} from './explain';
import {isLeaving, type Outcome, settle} from './outcomes';

type Fields<T> = Reply & Partial<T>;
type TextField<T> = {[K in keyof T]-?: Partial<T>[K] extends string | undefined ? K : never}[keyof T];
type Codes = (code: string | undefined) => boolean;

interface Common<T> {
  /** The codes that count as success; "0000" and "000" when not given. */
  accept?: Codes;
  /** What a successful reply leaves in the store. */
  store?: (reply: Fields<T>, state: RootState) => Action | Action[];
  /** Refusals that say more than their message: they are reported as they come, past the error policy. */
  answers?: {codes: Codes; store?: (reply: Fields<T>) => Action | Action[]}[];
  /** "report": the server's refusals are shown as they come, none of them ends the session. */
  refusals?: 'policy' | 'report';
  /** The operation's own texts for requests that got no answer. They are shown as they come, and the session goes on. */
  problems?: Partial<Record<string, LocaleKey>>;
  /** Missing where nobody waits for the result. */
  success?: () => Action;
  error: (message?: string, code?: string) => Action | Action[];
  /** What a successful reply must tell. Without one of these the request has failed. */
  needs?: readonly (keyof T)[];
  /** The reply fields that arrive encrypted, for `store` to have them in clear. Without one the request has failed. */
  open?: readonly TextField<T>[];
  /** The same for fields that not every reply has: one that cannot be opened is missing. */
  openIfAny?: readonly TextField<T>[];
  /** Nobody waits for the answer, so no busy overlay covers the screen. */
  quiet?: boolean;
}

interface Plain<T> extends Common<T> {
  sealed?: false;
  send: (state: RootState) => Promise<ApiResponse<T>> | SagaGenerator<ApiResponse<T>>;
}

interface Sealed<T> extends Common<T> {
  /** The request carries encrypted fields. */
  sealed: true;
  send: (state: RootState, envelope: Envelope) => Promise<ApiResponse<T>>;
}

export type Operation<T> = Plain<T> | Sealed<T>;

const generalText = () => translate(LocaleKeys.error.api.app.server_error);

/**
 * The frame of every worker that asks the server: busy overlay, encryption, response codes, error policy, and the
 * slice's success or error action. Whatever happens inside, the overlay comes down and the request has one outcome.
 */
export function* worker<T>(action: Action, operation: Operation<T>): SagaGenerator<Outcome> {
  // A newer request ends this generator where it waits; then this is what remains.
  let outcome: Outcome = {kind: 'replaced'};
  try {
    // What is sent is what the store held when the user asked, whatever happens while keys are exchanged.
    const state = yield* select((root: RootState) => root);
    yield* cover(operation, ProgressActions.progressStart(action.type));
    // Whoever leaves the page ends the waiting alone: what the server has told is stored as a whole.
    const {answer} = yield* race({answer: call(ask<T>, operation, state), left: take(isLeaving(action))});
    yield* cover(operation, ProgressActions.progressStop(action.type));
    if (answer) outcome = yield* judge(operation, answer, action.type);
  } catch (fault) {
    explain(action.type, fault);
    yield* cover(operation, ProgressActions.progressStop(action.type));
    outcome = yield* fail(operation, generalText());
  } finally {
    settle(action, outcome);
  }
  return outcome;
}

interface Answer<T> {
  response: ApiResponse<T>;
  /** The server could not even be asked: this is its answer to the exchange of keys. */
  isForKeys: boolean;
}

function* cover<T>({quiet}: Operation<T>, change: Action) {
  if (!quiet) yield* put(change);
}

const usesKeys = <T>({sealed, open, openIfAny}: Operation<T>) => sealed || open || openIfAny;

function* ask<T>(operation: Operation<T>, state: RootState): SagaGenerator<Answer<T>> {
  const noKey = usesKeys(operation) ? yield* ensureServerKey() : undefined;
  return noKey ? {response: noKey, isForKeys: true} : {response: yield* send(operation, state), isForKeys: false};
}

function* judge<T>(operation: Operation<T>, {response, isForKeys}: Answer<T>, type: string): SagaGenerator<Outcome> {
  if (!response.ok) {
    if (response.problem === PROBLEM.sessionEnded) return {kind: 'replaced'};
    const ownText = operation.problems?.[response.problem];
    // Screens would take the code for an ended session.
    if (ownText) return yield* fail(operation, translate(ownText));
    const {text, known} = problemText(response.problem);
    const message = known ? yield* handleError(text, response.problem) : text;
    return yield* fail(operation, message, response.problem);
  }

  const {res_code, res_desc} = response.data;
  if (!res_code) explain(type, isForKeys ? 'The server has told no key' : 'The reply lacks res_code');
  if (isForKeys || !res_code) return yield* refuse(operation, res_desc, isForKeys ? res_code : undefined);
  if ((operation.accept ?? isSuccess)(res_code)) {
    const reply = yield* openFields(operation, response.data);
    if (!reply || operation.needs?.some(name => isNull(reply[name]))) {
      const missing = reply ? operation.needs?.filter(name => isNull(reply[name])) : operation.open;
      explain(type, `The reply lacks ${missing?.join(' or ')}${reply ? '' : ', encrypted as agreed'}`);
      return yield* fail(operation, generalText());
    }
    return yield* succeed(operation, operation.store?.(reply, yield* select((state: RootState) => state)));
  }

  const answer = operation.answers?.find(({codes}) => codes(res_code));
  if (answer) {
    yield* putAll(answer.store?.(response.data));
    return yield* fail(operation, res_desc || generalText(), res_code);
  }
  return yield* refuse(operation, res_desc, res_code);
}

function* send<T>(operation: Operation<T>, state: RootState): SagaGenerator<ApiResponse<T>> {
  const envelope = operation.sealed ? yield* makeEnvelope() : undefined;
  const sent = operation.sealed && envelope ? operation.send(state, envelope) : (operation as Plain<T>).send(state);
  return 'then' in sent ? yield* call(() => sent) : yield* sent;
}

/** Gives the reply with its encrypted fields in clear, or nothing when one that it must have cannot be opened. */
function* openFields<T>(operation: Operation<T>, reply: Fields<T>): SagaGenerator<Fields<T> | undefined> {
  const {open = [], openIfAny = []} = operation;
  if (open.length + openIfAny.length === 0) return reply;
  const opener = yield* replyOpener(reply.key);
  const opened = {...reply};
  for (const field of [...open, ...openIfAny]) {
    const value = opener(reply[field] as string | undefined);
    if (value) Object.assign(opened, {[field]: oneLine(value)});
    else if (open.includes(field)) return undefined;
    else delete opened[field];
  }
  return opened;
}

function* refuse<T>(operation: Operation<T>, description: string | undefined, code: string | undefined) {
  // The server may have forgotten the keys while the user was at the PIN pad or a form: the next try agrees on new ones.
  // In a session they stay, since another answer may still have to be opened.
  if (isServerError(code) && usesKeys(operation) && !hasSession())
    yield* put(CryptoActions.CryptoStorePublicServer(''));
  const text = description || generalText();
  const message = operation.refusals === 'report' ? text : yield* handleError(text, code);
  return yield* fail(operation, message, code);
}

function* succeed<T>(operation: Operation<T>, results: Action | Action[] | undefined): SagaGenerator<Outcome> {
  yield* putAll(results);
  if (operation.success) yield* put(operation.success());
  return {kind: 'done'};
}

function* fail<T>(operation: Operation<T>, message: string | undefined, code?: string): SagaGenerator<Outcome> {
  yield* putAll(operation.error(message, code));
  return message === undefined ? {kind: 'handled', code} : {kind: 'failed', message, code};
}

function* putAll(actions: Action | Action[] = []) {
  for (const action of [actions].flat()) yield* put(action);
}
