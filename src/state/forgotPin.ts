import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';
import {pick} from './pick';
import type {RootState} from './root';

const texts = emptyTexts(
  'mobileNo',
  'citizenId',
  'phone_no',
  'pin',
  'user_id',
  'verify_token',
  'reference',
  'token_reset_pin',
);

type ForgotPinState = Result & typeof texts;

export const {
  initial: INITIAL_STATE,
  types: ForgotPinTypes,
  actions: ForgotPinActions,
  reducer: ForgotPinReducer,
} = defineSlice<ForgotPinState, {otp: string; pin_code: string}>()({
  initial: {...noResult, ...texts},
  rows: {
    forgotPinRequest: [['mobileNo', 'citizenId'], store, noResult],
    forgotPinStorePin: [['pin'], store],
    forgotPinStoreToken: [['phone_no', 'verify_token', 'reference'], store],
    forgotPinVerifyRequest: [['otp'], noResult],
    forgotPinStoreTokenResetPin: [['token_reset_pin'], store],
    forgotPinSetPinRequest: [['pin_code'], noResult],
    forgotPinOtpRequest: [[], noResult],
    forgotPinSuccess: [[], {success: true}],
    forgotPinError: [['error_message', 'error_code'], store],
    forgotPinClear: [[], reset],
  },
});

export const getDeviceMobileNo = ({device}: RootState) => device.mobileNo;
export const getForgotPinVerifyParams = ({forgotPin}: RootState) =>
  pick(forgotPin, 'phone_no', 'verify_token', 'reference');
export const getSetPinParams = ({forgotPin}: RootState) => pick(forgotPin, 'token_reset_pin', 'user_id');
export const getRequestOTPParams = ({forgotPin}: RootState) => ({
  mobileNos: forgotPin.mobileNo,
  citizenIds: forgotPin.citizenId,
});
