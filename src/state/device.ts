import {getMobileNo} from './authen';
import {defineSlice, noResult, type Result, reset, store} from './defineSlice';
import type {RootState} from './root';

interface DeviceState extends Result {
  mobileNo: string;
  citizenId: string;
  /** As entered at the login, for the verification of a new device that may follow. */
  pin: string;
  user_id: string;
  verify_token: string;
  /** Of the one-time password that was sent. */
  reference: string;
  phone_no?: string;
  is_agent?: boolean;
  is_register: boolean;
  /** The server wants a newer version of the client, to be had at `force_url`. */
  force: boolean;
  force_url: string;
}

export const {
  initial: INITIAL_STATE,
  types: DeviceTypes,
  actions: DeviceActions,
  reducer: DeviceReducer,
} = defineSlice<DeviceState, {phoneNo: string; isCheckOTP?: boolean; otp: string}>()({
  initial: {
    ...noResult,
    mobileNo: '',
    citizenId: '',
    pin: '',
    user_id: '',
    verify_token: '',
    reference: '',
    is_register: false,
    force: false,
    force_url: '',
  },
  rows: {
    deviceStoreMobileNo: [['mobileNo'], store],
    deviceStorePin: [['pin'], store],
    deviceCheckChangeRequest: [['phoneNo', 'isCheckOTP'], noResult],
    deviceRegisterRequest: [['citizenId'], store, noResult],
    deviceStoreDeviceToken: [['phone_no', 'verify_token', 'reference', 'is_agent', 'is_register'], store],
    deviceVerifyRequest: [['otp'], noResult],
    deviceCheckVersion: [[], noResult],
    deviceStoreForceUpdate: [['force', 'force_url'], store],
    deviceClearForceUpdate: [[], {force: false, force_url: ''}],
    deviceClearSuccess: [[], noResult],
    deviceSuccess: [[], {success: true}],
    deviceError: [['error_message', 'error_code'], store],
    deviceClear: [[], reset],
  },
});

export const getDeviceMobileNo = (state: RootState) => state.device.mobileNo;
/** The number that this device logs in with, or is being bound to. */
export const selectMobileNo = (state: RootState) => getMobileNo(state) || getDeviceMobileNo(state);
export const getDeviceVerifyParams = ({device: {phone_no, verify_token, reference}}: RootState) => ({
  phone_no,
  verify_token,
  reference,
});
export const isDeviceSuccess = (state: RootState) => state.device.success;
