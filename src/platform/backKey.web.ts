import type {BackKey, BackKeyHandler} from './backKey.types';
import {isWebKit} from './engine.web';

// The browser's Back stands for the key. The page stands on the last of several history entries of its own: a press leads
// to an earlier one, which is told to the handlers, and the page steps forward again. It adds no entry then, because a
// browser skips what a page has added since the last press without the user's doing, and the next one would leave the
// page.

/** More presses in a row than anybody makes. */
const DEPTH = 9;
/** A press that meets a step forward ends every request of the page, so the page steps once the presses are over. */
const QUIET = 250;

const isNew = typeof history.state !== 'number';
if (isNew) history.replaceState(0, '');

let place: number = history.state;
/** Where the page stands once the presses are over. */
let home = place;
let step: ReturnType<typeof setTimeout>;
/** The key of the entry that the page itself is going back to. */
let before: string | undefined;
let holds = 0;
let handlers: readonly BackKeyHandler[] = [];
let dialogs: readonly {press: () => void; isPanel: boolean}[] = [];

/** What WebKit tells of them can't be relied on yet. */
const tellsEntries = 'navigation' in globalThis && !isWebKit;
/** Without being told, the page trusts only the entries from this one on: before it may lie the steps of a frame. */
let base = place;
/** The page's own entries that the browser still has before the shown one. */
const entriesBefore = () =>
  navigation
    .entries()
    .slice(0, navigation.currentEntry?.index)
    .filter(({sameDocument}) => sameDocument);

/** Adds the entries that are missing before the page. */
const deepen = () => {
  const missing = DEPTH - (tellsEntries ? entriesBefore().length : place - base);
  if (missing <= 0) return;
  clearTimeout(step);
  home = place + missing;
  while (place < home) {
    place += 1;
    history.pushState(place, '');
  }
};
// WebKit goes on skipping what was added before the first touch.
if (isNew && !isWebKit) deepen();
// A browser keeps a limited number of entries, and first gives up those of a page that nobody has touched yet.
// The pressing down of a key won't do: Alt alone, on the way to Back, is no touch for it.
const touches = ['click', 'keypress'];
for (const touch of touches) addEventListener(touch, deepen, {capture: true});

/** Firefox skips every entry on which nobody has touched the page, so each touch leaves its own one behind. */
const leaveTouched = () => {
  if (place !== home || place - base >= 2 * DEPTH) return;
  home = place += 1;
  history.pushState(place, '');
};
if ('mozInnerScreenX' in globalThis)
  for (const touch of touches) addEventListener(touch, leaveTouched, {capture: true});

const returnHome = () => {
  if (!tellsEntries) {
    // Forward to where a frame has led on, WebKit loads the whole client anew.
    if (frames.length > 0) home = place;
    else history.go(home - place);
    return;
  }
  const last = navigation.entries().findLast(({sameDocument}) => sameDocument);
  if (navigation.canGoForward && last) navigation.traverseTo(last.key).committed?.catch(stepForward);
  // A page in a frame has led on meanwhile, which has taken the way forward: here is as good a place.
  else home = place;
};

const stepForward = () => {
  clearTimeout(step);
  if (place < home && holds === 0) step = setTimeout(returnHome, QUIET);
};

addEventListener('popstate', ({state}) => {
  const isOwnStep = tellsEntries && navigation.currentEntry?.key === before;
  if (isOwnStep) before = undefined;
  const isPress = state < place && !isOwnStep;
  place = state;
  stepForward();
  if (!isPress || holds > 0) return;
  // An alert stands above every panel, also above one that has come later.
  const topmost = dialogs.find(({isPanel}) => !isPanel) ?? dialogs[0];
  if (topmost) topmost.press();
  else handlers.some(handler => handler());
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
  if (!tellsEntries) {
    clearTimeout(step);
    base = home = place;
    // Entries count that a touch has led to. Without one, the next touch adds them.
    if (navigator.userActivation?.isActive) setTimeout(deepen);
    return;
  }
  if (before || holds > 0) return;
  before = entriesBefore().at(-1)?.key;
  // After many steps the browser has given up what was before them.
  if (!before) return deepen();
  // The step tells of itself like a press, in some browsers only after it counts as finished. A press at that very
  // moment ends it.
  navigation.traverseTo(before).committed?.catch(() => {
    before = undefined;
  });
}

/** While a dialog stands open, the topmost one gets the key and nobody else. */
export function subscribeDialog(press: () => void, isPanel = false): () => void {
  const own = {press, isPanel};
  dialogs = [own, ...dialogs];
  return () => {
    dialogs = dialogs.filter(each => each !== own);
  };
}
