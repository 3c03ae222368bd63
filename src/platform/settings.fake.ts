import type {Settings} from './settings.types';

export const settings: Settings = {
  serverUrl: 'https://wallet.test/service',
  basicCredential: 'dGVzdDp0ZXN0LXBhc3M=',
  platform: 'android',
  testHooks: false,
  simulatedFingerprint: false,
};
