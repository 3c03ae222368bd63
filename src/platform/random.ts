import {getRandomBytes} from 'expo-crypto';
import type {Random} from './random.types';

export const random: Random = {randomBytes: getRandomBytes};
