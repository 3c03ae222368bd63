import {application} from '@/platform/application';
import {post} from '../client';
import {Paths} from '../paths';
import type {Account, ConsentGroup, DeviceToken, Text} from './fields';

export type Session = Account & {
  user_id: string;
  /** Encrypted. */
  wallet_id: string;
  phone_no: string;
  force_term_cons: ConsentGroup[];
  activation_billpayment: boolean;
  popupBanner: {id?: string; image?: {imagePath?: string; webviewUrl?: string}[]};
};

export const loginApi = {
  login: (phone_no: Text, pin_code: Text, notification_token: Text, key: Text) =>
    post<Session>(Paths.users.login, {phone_no, pin_code, notification_token, version: application.version, key}),

  fingerprintAuthen: () => post<{token_fingerprint: string}>(Paths.fingerprints.authen),

  fingerprintLogin: (token_fingerprint: Text) => post<Session>(Paths.fingerprints.login, {token_fingerprint}),

  fingerprintDelete: (token_fingerprint: Text) => post(Paths.fingerprints.delete, {token_fingerprint}),

  resendOTP: (phone_no: Text, verify_token: Text, reference: Text) =>
    post<DeviceToken>(Paths.users.changeDeivceResendOTP, {phone_no, verify_token, reference}),

  logout: () => post(Paths.users.logout),
};
