/*
 * Ties the request actions of the PIN flows to the workers that serve them. The steps for a
 * forgotten PIN work with forgotPinApi, and the check and change of an old password with
 * profileApi.
 */
import {forgotPinApi} from '@/api/services/forgotPin';
import {profileApi} from '@/api/services/profile';
import {ForgotPinTypes} from '@/state/forgotPin';
import {ProfileTypes} from '@/state/profile';
import {type Watcher, watch} from '@/workflow/watch';
import {profileChangePassword, profileVerifyOldPassword} from './changePinWorkers';
import {forgot, forgotPinResendOTP, forgotPinVerify, setNewPin} from './forgotPinWorkers';

/**
 * Worker and API in an entry belong together: exchange one and the other must fit it.
 */
export const watchers: Watcher[] = [
  watch(ForgotPinTypes.FORGOT_PIN_REQUEST, forgot, forgotPinApi),
  watch(ForgotPinTypes.FORGOT_PIN_VERIFY_REQUEST, forgotPinVerify, forgotPinApi),
  watch(ForgotPinTypes.FORGOT_PIN_SET_PIN_REQUEST, setNewPin, forgotPinApi),
  watch(ForgotPinTypes.FORGOT_PIN_OTP_REQUEST, forgotPinResendOTP, forgotPinApi),
  watch(ProfileTypes.PROFILE_VERIFY_OLD_PASSWORD, profileVerifyOldPassword, profileApi),
  watch(ProfileTypes.PROFILE_CHANGE_PASSWORD_REQUEST, profileChangePassword, profileApi),
];
