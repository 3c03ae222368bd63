import type {BackKey, BackKeyHandler} from './backKey.types';

// The browser's Back stands for the key. The page keeps one history entry ahead: a press leads from "ahead" to
// "behind", which is told to the handlers, and the page steps forward again. It never adds an entry then, because a
// browser skips entries that a page has added without the user's doing, and the next press would leave the page.
const AHEAD = 'ahead';

if (history.state !== AHEAD) {
  history.replaceState('behind', '');
  history.pushState(AHEAD, '');
}

let handlers: readonly BackKeyHandler[] = [];
let dialogs: readonly BackKeyHandler[] = [];

addEventListener('popstate', event => {
  if (event.state === AHEAD) return;
  history.forward();
  const asked = dialogs.length > 0 ? dialogs.slice(0, 1) : handlers;
  asked.some(handler => handler());
});

export const backKey: BackKey = {
  subscribe: handler => {
    const own = () => handler();
    handlers = [own, ...handlers];
    return () => {
      handlers = handlers.filter(each => each !== own);
    };
  },
};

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
