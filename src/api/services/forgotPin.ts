import {post} from '../client';
import {Paths} from '../paths';
import type {Text} from './fields';

export const forgotPinApi = {
  forgot: (phone_no: Text, citizen_or_passport: Text) =>
    post<{phone_no: string; verify_token: string; reference: string}>(Paths.users.forgotPin, {
      phone_no,
      citizen_or_passport,
    }),

  verify: (verify_token: Text, reference: Text, otp: Text) =>
    post<{tel: string}>(Paths.users.forgotPin, {verify_token, reference, otp}),

  setPin: (verify_token: Text, reference: Text, new_pin: Text, key: Text) =>
    post(Paths.users.forgotSetNewPin, {verify_token, reference, new_pin, key}),

  resendOTP: (verify_token: Text, reference: Text) =>
    post<{phone_no: string; verify_token: string; reference: string; tel: string}>(Paths.users.forgotPinResendOTP, {
      verify_token,
      reference,
    }),
};
