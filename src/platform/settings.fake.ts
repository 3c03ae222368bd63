import type {Settings} from './settings.types';

export const settings: Settings = {
  serverUrl: 'https://wallet.test/service',
  basicCredential: 'dGVzdDp0ZXN0LXBhc3M=',
  platform: 'android',
  pageOrigins: ['https://points.test'],
  bookkeepingUrl: 'https://wallet.test/bookkeeping',
  formHost: 'form.test',
  bankPage: 'www.bank.test',
  map: {tiles: '', credit: '', centre: {latitude: 13.75, longitude: 100.5}},
  frameHost: '',
  testHooks: false,
  simulatedFingerprint: false,
  loanPage: 'https://bravik.test/loan',
  companyAddress: {english: ['Zendra Co.,Ltd', '1 Test Road'], thai: ['บริษัท Zendra จำกัด', '1 ถนนทดสอบ']},
};
