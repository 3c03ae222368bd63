/*
 * Answers false in every browser, without looking at anything.
 */
import type {Integrity} from './integrity.types';

export const integrity: Integrity = {isRooted: async () => false};
