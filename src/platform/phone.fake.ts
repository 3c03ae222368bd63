/*
 * Swallows the call, so nothing is dialled in tests.
 */
import type {Phone} from './phone.types';

export const phone: Phone = {call: () => {}};
