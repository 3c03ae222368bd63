import {pageOrigin} from './pageOrigin';
import {serverAddress} from './serverAddress';
import type {Settings} from './settings.types';

const testHooks = process.env.EXPO_PUBLIC_TEST_HOOKS === '1';

const serverUrl = serverAddress(process.env.EXPO_PUBLIC_SERVER_URL || '/service', pageOrigin, testHooks);
const [latitude = 0, longitude = 0] = (process.env.EXPO_PUBLIC_MAP_CENTRE || '13.7466,100.5393').split(',').map(Number);

/**
 * What is chosen when the client is built. The compiler replaces each `process.env.NAME` by its value, so the names
 * have to stand here in full. Whatever is compiled in can be read by anyone who has the client.
 */
export const settings: Settings = {
  serverUrl,
  basicCredential: process.env.EXPO_PUBLIC_BASIC_CREDENTIAL || '',
  platform: process.env.EXPO_PUBLIC_PLATFORM === 'ios' ? 'ios' : 'android',
  pageOrigins: (process.env.EXPO_PUBLIC_PAGE_ORIGINS || '').split(',').filter(Boolean),
  bookkeepingUrl: new URL(process.env.EXPO_PUBLIC_BOOKKEEPING_URL || '/bookkeeping', serverUrl).href,
  formHost: process.env.EXPO_PUBLIC_FORM_HOST || '',
  bankPage: process.env.EXPO_PUBLIC_BANK_PAGE || '',
  map: {
    tiles: process.env.EXPO_PUBLIC_MAP_TILES || '',
    credit: process.env.EXPO_PUBLIC_MAP_CREDIT || '',
    centre: {latitude, longitude},
  },
  frameHost: process.env.EXPO_PUBLIC_FRAME_HOST || '',
  testHooks,
  simulatedFingerprint: process.env.EXPO_PUBLIC_SIMULATED_FINGERPRINT === '1',
  loanPage: process.env.EXPO_PUBLIC_LOAN_PAGE || '',
  companyAddress: {
    english: (process.env.EXPO_PUBLIC_COMPANY_ADDRESS || 'Zendra Co.,Ltd').split('|'),
    thai: (process.env.EXPO_PUBLIC_COMPANY_ADDRESS_TH || 'บริษัท Zendra จำกัด').split('|'),
  },
};
