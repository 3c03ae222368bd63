import type {BackKey, BackKeyHandler} from './backKey.types';

// The browser's Back stands for the key. The page stands on the last of a few history entries of its own: a press leads
// to an earlier one, which is told to the handlers, and the page steps forward again. It never adds an entry then,
// because a browser skips entries that a page has added without the user's doing, and the next press would leave the
// page.
const LAST = 4;
/** A press that meets a step forward ends every request of the page, so the page steps once the presses are over. */
const QUIET = 250;

if (typeof history.state !== 'number') {
  history.replaceState(0, '');
  for (let entry = 1; entry <= LAST; entry += 1) history.pushState(entry, '');
}

let place: number = history.state;
let step: ReturnType<typeof setTimeout>;
let holds = 0;
let isClearing = false;
let handlers: readonly BackKeyHandler[] = [];
let dialogs: readonly BackKeyHandler[] = [];

const stepForward = () => {
  clearTimeout(step);
  if (place < LAST && holds === 0) step = setTimeout(() => history.go(LAST - place), QUIET);
};

addEventListener('popstate', ({state}) => {
  const isPress = state < place && !isClearing;
  isClearing = false;
  place = state;
  stepForward();
  if (!isPress || holds > 0) return;
  const asked = dialogs.length > 0 ? dialogs.slice(0, 1) : handlers;
  asked.some(handler => handler());
});

const askBeforeClosing = (event: Event) => event.preventDefault();

export const backKey: BackKey = {
  subscribe: handler => {
    const own = () => handler();
    handlers = [own, ...handlers];
    return () => {
      handlers = handlers.filter(each => each !== own);
    };
  },
  hold: () => {
    holds += 1;
    addEventListener('beforeunload', askBeforeClosing);
    return () => {
      holds -= 1;
      if (holds === 0) removeEventListener('beforeunload', askBeforeClosing);
      stepForward();
    };
  },
};

/**
 * Where the pages of a frame have led stays in the history after the frame has gone, and each of those steps would
 * swallow a press. So the page goes back to before them, and steps forward from there.
 */
export function forgetFrame() {
  if (!('navigation' in globalThis) || place < LAST || holds > 0 || isClearing) return;
  const before = navigation.entries()[(navigation.currentEntry?.index ?? 0) - 1];
  if (!before) return;
  // The step tells of itself like a press, in some browsers only after it counts as finished.
  isClearing = true;
  // A press at that very moment ends the step.
  navigation.traverseTo(before.key).finished?.catch(() => {
    isClearing = false;
  });
}

/** While a dialog stands open, the newest one gets the key and nobody else. */
export function subscribeDialog(handler: () => void): () => void {
  const own = () => {
    handler();
    return true;
  };
  dialogs = [own, ...dialogs];
  return () => {
    dialogs = dialogs.filter(each => each !== own);
  };
}
