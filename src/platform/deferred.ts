import type {Deferred} from './deferred.types';

// A timer, since animation frames and idle time may never come while the client is in the background.
const TWO_FRAMES = 34;

export const deferred: Deferred = {
  afterAnimations: action => {
    const timer = setTimeout(action, TWO_FRAMES);
    return () => clearTimeout(timer);
  },
};
