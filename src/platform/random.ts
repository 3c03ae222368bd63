import {getRandomValues} from 'expo-crypto';
import type {Random} from './random.types';

// Not the module's `getRandomBytes`: while developing, that takes numbers that can be foretold.
export const random: Random = {randomBytes: count => getRandomValues(new Uint8Array(count))};
