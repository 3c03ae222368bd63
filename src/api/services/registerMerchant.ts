import type {ConsentPage} from '@/state/records';
import {get, post, put} from '../client';
import {Paths} from '../paths';
import type {Text} from './fields';

export const registerMerchantApi = {
  registerMerchantGetTermCon: () => post<{data_consent: ConsentPage[]}>(Paths.registerMerchant.termCon, {}),

  registerMerchantNew: () => post(Paths.registerMerchant.registerMerchant, {}),

  registerMerchantSetProfile: (new_merchant: unknown) => put(Paths.registerMerchant.setProfile, {new_merchant}),

  requestPin: (type: Text, transaction_id: Text, callback_url: Text, sign: Text) =>
    post(Paths.point.requestPin, {type, transaction_id, callback_url, sign}),

  verifyPin: (transaction_id: Text, pin_code: Text, key: Text) =>
    post<{callback_url: string}>(Paths.point.verifyPin, {transaction_id, pin_code, key}),

  refreshToken: (type: Text, request_id: Text, sign: Text) => post(Paths.point.refreshToken, {type, request_id, sign}),

  registerMerchantUpdateStatus: () => put(Paths.registerMerchant.updateStatus, {}),

  getRegisterMerchantUrl: () => get<{url: string}>(Paths.registerMerchant.getRegisterMerchantURL),
};
