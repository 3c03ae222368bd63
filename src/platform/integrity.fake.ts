/*
 * Answers with the value set in `integrityFake`, and rejects when that is undefined.
 */
import type {Integrity} from './integrity.types';

export const integrityFake = {
  /** Undefined makes the check fail. */
  isRooted: false as boolean | undefined,
};

export const integrity: Integrity = {
  isRooted: async () => {
    if (integrityFake.isRooted === undefined) throw new Error('The device does not tell');
    return integrityFake.isRooted;
  },
};
