/*
 * Passes Expo's root check on as it is, so its rejections reach the caller.
 */
import {isRootedExperimentalAsync} from 'expo-device';
import type {Integrity} from './integrity.types';

export const integrity: Integrity = {isRooted: isRootedExperimentalAsync};
