/*
 * Runs the action inside the call, so calling it off afterwards does nothing.
 */
import type {Deferred} from './deferred.types';

export const deferred: Deferred = {
  afterAnimations: action => {
    action();
    return () => {};
  },
};
