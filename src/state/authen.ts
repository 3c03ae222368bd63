import {isNotEmpty} from '@/util/objectUtils';
import {defineSlice, reset, store} from './defineSlice';
import type {RootState} from './root';

interface AuthenState {
  /** The number that this device is bound to. */
  mobileNo: string;
  fullName: string;
  email: string;
  user_id: string;
  wallet_id: string;
  notificationToken: string;
  isActivated: boolean;
  /** Lets a fingerprint log in; empty while that is switched off. */
  fingerprintToken: string;
  /** The user has to be signed out as soon as the PIN login is shown. */
  logoutPending: boolean;
  /** The digits that the numbers of this service's wallets begin with. */
  prefixes?: string;
}

export const {
  initial: INITIAL_STATE,
  types: AuthenTypes,
  actions: AuthenActions,
  reducer: AuthenReducer,
} = defineSlice<AuthenState, {firstName?: string; lastName?: string}>()({
  initial: {
    mobileNo: '',
    fullName: '',
    email: '',
    user_id: '',
    wallet_id: '',
    notificationToken: ' ',
    isActivated: false,
    fingerprintToken: '',
    logoutPending: false,
  },
  rows: {
    authenActivate: [['mobileNo'], store, {isActivated: true}],
    authenStoreProfile: [
      ['firstName', 'lastName', 'email'],
      (state, {firstName, lastName, email}) => ({
        ...state,
        fullName: [firstName, lastName].filter(isNotEmpty).join(' '),
        email,
      }),
    ],
    authenStoreUserId: [['user_id'], store],
    authenStoreWalletId: [['wallet_id'], store],
    authenStorePrefixes: [['prefixes'], store],
    authenStoreNotificationToken: [['notificationToken'], store],
    authenStoreFingerprintToken: [['fingerprintToken'], store],
    authenClearFingerprintToken: [[], {fingerprintToken: ''}],
    authenPendingLogout: [[], {logoutPending: true}],
    authenLogout: [[], {logoutPending: false}],
    authenClear: [[], reset],
  },
});

export const isActivated = (authen: AuthenState) => authen.isActivated;
export const hasFingerprintToken = (authen: AuthenState) => isNotEmpty(authen.fingerprintToken);

export const getNotificationToken = (state: RootState) => state.authen.notificationToken || ' ';
export const getMobileNo = (state: RootState) => state.authen.mobileNo;
export const getFingerprintToken = (state: RootState) => state.authen.fingerprintToken;
