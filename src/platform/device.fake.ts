import type {Device} from './device.types';

export const deviceFake = {
  /** Undefined makes the query fail. */
  uniqueId: 'a1b2c3d4e5f60718' as string | undefined,
};

export const device: Device = {
  uniqueId: async () => {
    if (deviceFake.uniqueId === undefined) throw new Error('The device has no identifier');
    return deviceFake.uniqueId;
  },
  model: () => 'Test phone',
  systemName: () => 'Android',
  systemVersion: () => '14',
  isTablet: () => false,
};
