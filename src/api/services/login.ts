import type {PopupPicture} from '@/state/banner';
import type {ConsentPage} from '@/state/records';
import {DeviceInfo} from '@/util/device/deviceInfo';
import {post} from '../client';
import {Paths} from '../paths';
import type {Account, DeviceToken, Text} from './fields';

export type Session = Account & {
  user_id: string;
  /** Encrypted. */
  wallet_id: string;
  phone_no: string;
  force_term_cons: ConsentPage[];
  activation_billpayment: boolean;
  popupBanner: {id?: string | number; image?: PopupPicture[]};
};

export const loginApi = {
  login: (phone_no: Text, pin_code: Text, notification_token: Text, key: Text) =>
    post<Session & DeviceToken>(Paths.users.login, {
      phone_no,
      pin_code,
      notification_token,
      version: DeviceInfo.getVersion(),
      key,
    }),

  fingerprintAuthen: () => post<{token_fingerprint: string}>(Paths.fingerprints.authen),

  fingerprintLogin: (token_fingerprint: Text) =>
    post<Session & DeviceToken>(Paths.fingerprints.login, {token_fingerprint}),

  fingerprintDelete: (token_fingerprint: Text) => post(Paths.fingerprints.delete, {token_fingerprint}),

  resendOTP: (phone_no: Text, verify_token: Text, reference: Text) =>
    post<DeviceToken & {tel: string}>(Paths.users.changeDeivceResendOTP, {phone_no, verify_token, reference}),

  logout: () => post(Paths.users.logout),
};
