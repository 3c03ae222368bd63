import type {Reducer, Store} from 'redux';
import {setLocale, textsReady} from '@/i18n/locale';
import {storage} from '@/platform/storage';
import type {Action} from '@/state/defineSlice';
import {pick} from '@/state/pick';
import type {RootState} from '@/state/root';
import {StartupActions} from '@/state/startup';
import {fingerprintToken, TOKEN_KEPT} from '@/util/device/fingerprintToken';

/** The form of what is stored; state that was saved in another form is thrown away. */
const VERSION = '1.0';
const VERSION_KEY = 'reducerVersion';
const STATE_KEY = 'primary';

const SLICES = ['authen', 'settings', 'banner'] as const;
type Saved = {[Key in (typeof SLICES)[number]]?: object};
type Restore = Action & {type: 'RESTORE'; saved: Saved};
type ClientStore = Store<RootState, Action>;

/** Lets the root reducer take back the slices that outlive a run. */
export const restorable =
  (reducer: Reducer<RootState, Action>): Reducer<RootState, Action> =>
  (state, action) => {
    if (!state || action.type !== 'RESTORE') return reducer(state, action);
    const {saved} = action as Restore;
    const restored = SLICES.map(key => [key, {...state[key], ...fitting(state[key], saved[key])}]);
    return {...state, ...Object.fromEntries(restored)};
  };

/** The server's identifiers are texts or numbers, whatever a slice begins with. */
const kindOf = (value: unknown) => {
  if (typeof value === 'number') return 'string';
  return Array.isArray(value) ? 'list' : typeof value;
};

/** Of the saved fields, those of the kind that the slice begins with. */
const fitting = (initial: object, saved: object = {}) =>
  Object.fromEntries(
    Object.entries(saved).filter(([field, value]) => {
      const model: unknown = Reflect.get(initial, field);
      return model === undefined || kindOf(value) === kindOf(model);
    }),
  );

/** Brings back the last run's slices, lets the client start, and from then on saves them when they change. */
export async function restore(store: ClientStore) {
  const saved = (await isCurrent()) ? await readSaved() : {};
  const restored: Restore = {type: 'RESTORE', saved};
  store.dispatch(restored);
  saveChanges(store);
  setLocale(store.getState().settings.locale);
  await textsReady();
  store.dispatch(StartupActions.startup());
}

/** Whether what is stored has this client's form. If not, nothing of it is left when this answers. */
async function isCurrent(): Promise<boolean> {
  let version: string | null | undefined;
  try {
    version = await storage.getItem(VERSION_KEY);
  } catch {
    // Not being able to tell is no reason to forget the user.
    version = undefined;
  }
  if (version === VERSION) return true;
  try {
    if (version !== undefined) {
      await storage.removeItem(STATE_KEY);
      await fingerprintToken.forget();
    }
    await storage.setItem(VERSION_KEY, VERSION);
  } catch {
    // The next start tries again; this run goes on with what it has.
  }
  return version === undefined;
}

async function readSaved(): Promise<Saved> {
  let text: string | null;
  try {
    text = await storage.getItem(STATE_KEY);
  } catch {
    // The next start may know the user again, and the finger with them.
    return {};
  }
  const saved = parse(text);
  const authen = record(saved.authen);
  // Earlier clients kept the token beside the rest.
  if (typeof authen.fingerprintToken === 'string' && authen.fingerprintToken) {
    await fingerprintToken.keep(authen.fingerprintToken).catch(() => {});
  }
  // Else it would open the former user's wallet to the next one.
  if (typeof authen.mobileNo !== 'string' || !authen.mobileNo) await fingerprintToken.forget();
  const token = (await fingerprintToken.exists()) ? TOKEN_KEPT : '';
  // No session outlives its run, so none is left to end.
  return {...saved, authen: {...authen, fingerprintToken: token, logoutPending: false}};
}

const record = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? {...value} : {};

function parse(text: string | null): Saved {
  try {
    const saved = record(JSON.parse(text ?? ''));
    return Object.fromEntries(SLICES.map(key => [key, record(saved[key])]));
  } catch {
    return {};
  }
}

/**
 * Saves what this run changes and leaves the rest of what is stored as it is: the client may run in other tabs too, and
 * whoever has changed the user in one of them must not find the former one back.
 */
function saveChanges(store: ClientStore) {
  let last = store.getState();
  let lastSaved = last;
  let isOwner = false;
  let saving = Promise.resolve();

  const save = async () => {
    // What can't be read is not written over: the next change saves this one too.
    const saved = parse(await storage.getItem(STATE_KEY));
    const state = store.getState();
    const {fingerprintToken: _, ...authen} = state.authen;
    const isSameUser = isOwner || (record(saved.authen).mobileNo ?? '') === authen.mobileNo;
    const changed = SLICES.filter(key => state[key] !== lastSaved[key] && (key !== 'authen' || isSameUser));
    await storage.setItem(STATE_KEY, JSON.stringify({...saved, ...pick({...state, authen}, ...changed)}));
    lastSaved = state;
    // The user may have changed since.
    isOwner = state.authen.mobileNo !== last.authen.mobileNo;
  };

  store.subscribe(() => {
    const state = store.getState();
    const before = last;
    last = state;
    if (SLICES.every(key => state[key] === before[key])) return;
    const isOtherUser = state.authen.mobileNo !== before.authen.mobileNo;
    if (isOtherUser) isOwner = true;
    // A token may be there that the start could not tell of.
    if (!state.authen.fingerprintToken && (isOtherUser || before.authen.fingerprintToken)) {
      void fingerprintToken.forget();
    }
    saving = saving.then(save).catch(() => {});
  });
}
