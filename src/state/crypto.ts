/*
 * Keeps this device's key pair and the server's public key, each stored by its own action, and
 * hands them out through the selectors below. CryptoClear drops the keys, whereas CryptoRequest
 * and CryptoClearSuccess forget only the outcome.
 */
import {defineSlice, noResult, type Result, reset, store} from './defineSlice';
import type {RootState} from './root';

/** The keys of the field encryption, in hexadecimal digits. They live no longer than the run. */
interface CryptoState extends Result {
  privateMobileKey: string;
  publicMobileKey: string;
  /** The server's. */
  public_key: string;
}

export const {
  initial: INITIAL_STATE,
  types: CryptoTypes,
  actions: CryptoActions,
  reducer: CryptoReducer,
} = defineSlice<CryptoState>()({
  initial: {...noResult, privateMobileKey: '', publicMobileKey: '', public_key: ''},
  rows: {
    CryptoStorePrivateMobile: [['privateMobileKey'], store],
    CryptoStorePublicMobile: [['publicMobileKey'], store],
    CryptoStorePublicServer: [['public_key'], store],
    CryptoSuccess: [[], {success: true}],
    CryptoError: [['error_message', 'error_code'], store],
    CryptoClear: [[], reset],
    CryptoRequest: [[], noResult],
    CryptoClearSuccess: [[], noResult],
    TestRequest: [[], noResult],
  },
});

/**
 * Gives '' until the key has been stored, and again after CryptoClear, so check for that before
 * using it.
 */
export const getPrivateMobileKey = (state: RootState) => state.crypto.privateMobileKey;
export const getPublicMobileKey = (state: RootState) => state.crypto.publicMobileKey;
export const getPublicServerKey = (state: RootState) => state.crypto.public_key;
