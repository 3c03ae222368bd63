/*
 * Reads the platform and its version once from React Native; anything but iOS counts as Android.
 */
import {Platform} from 'react-native';
import type {System} from './system.types';

const os = Platform.OS === 'ios' ? 'ios' : 'android';

export const system: System = {
  os,
  version: Platform.Version,
  select: choices => choices[os],
};
