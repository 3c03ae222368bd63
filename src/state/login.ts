import {defineSlice, noResult, type Result, reset, store} from './defineSlice';

interface LoginState extends Result {
  mobileNo: string;
  /** The user came to the PIN login by being signed out. */
  ck_position?: boolean;
}

export const {
  initial: INITIAL_STATE,
  types: LoginTypes,
  actions: LoginActions,
  reducer: LoginReducer,
} = defineSlice<LoginState, {pin: string}>()({
  initial: {...noResult, mobileNo: ''},
  rows: {
    loginRequest: [['mobileNo', 'pin'], reset],
    loginStoreMobileNo: [['mobileNo'], store],
    loginFingerprintAuthenRequest: [[], reset],
    loginFingerprintLoginRequest: [[], reset],
    loginFingerprintDeleteRequest: [[], reset],
    loginSuccess: [[], {success: true}],
    loginOtpRequest: [[], noResult],
    loginError: [['error_message', 'error_code'], store],
    loginClear: [[], reset],
    logOutClear: [[], noResult],
    logOut: [[]],
    loginPosition: [['ck_position'], store],
  },
});
