import type {Random} from './random.types';

export const randomFake = {
  /** Given out first, one entry for each call. */
  next: [] as Uint8Array[],
};

export const random: Random = {
  randomBytes: count => randomFake.next.shift() ?? crypto.getRandomValues(new Uint8Array(count)),
};
