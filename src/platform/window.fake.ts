/*
 * Describes an unframed window of 360 by 640 that never changes, so listeners are dropped.
 */
import type {ClientWindow} from './window.types';

export const window: ClientWindow = {
  size: () => ({width: 360, height: 640}),
  isFramed: () => false,
  coveredBelow: () => 0,
  subscribe: () => () => {},
  textScale: () => 1,
  enlarged: letters => letters,
  hairline: 0.5,
  isNotchedIPhone: false,
};
