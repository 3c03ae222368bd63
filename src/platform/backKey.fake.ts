/*
 * Keeps the handlers newest first; a press asks them in turn until one returns true.
 */
import type {BackKey, BackKeyHandler} from './backKey.types';

let handlers: readonly BackKeyHandler[] = [];

export const backKeyFake = {
  /** Says whether a handler took the press. */
  press: () => handlers.some(handler => handler()),
};

export const backKey: BackKey = {
  subscribe: handler => {
    // A function of its own for each subscription, so unsubscribing removes just that one.
    const own = () => handler();
    handlers = [own, ...handlers];
    return () => {
      handlers = handlers.filter(each => each !== own);
    };
  },
  hold: () => backKey.subscribe(() => true),
};
