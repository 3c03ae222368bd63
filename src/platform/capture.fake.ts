/*
 * Gives the text that `captureFake.picture` holds at the time of the call, whatever view is
 * passed.
 */
import type {Capture} from './capture.types';

export const captureFake = {
  /** Undefined makes the capture fail. */
  picture: 'iVBORw0KGgo=' as string | undefined,
};

export const capture: Capture = {
  prepare: () => {},
  view: async () => {
    if (captureFake.picture === undefined) throw new Error('Not captured');
    return captureFake.picture;
  },
};
