/*
 * Answers with fixed values that describe an Android phone, whatever machine the code runs on.
 */
import type {Device} from './device.types';

export const device: Device = {
  uniqueId: async () => 'a1b2c3d4e5f60718',
  model: () => 'Test phone',
  systemName: () => 'Android',
  systemVersion: () => '14',
  isTablet: () => false,
};
