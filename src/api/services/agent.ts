import {post} from '../client';
import {Paths} from '../paths';
import type {Account, DeviceToken, Text} from './fields';

export const AgentApi = {
  verify: (verify_token: Text, reference: Text, otp: Text) => post(Paths.agent.verify, {verify_token, reference, otp}),

  createPin: (phone_no: Text, pin_code: Text) =>
    post<Account & {wallet_id: string}>(Paths.agent.createPin, {phone_no, pin_code}),

  resendOTP: (verify_token: Text, reference: Text) =>
    post<DeviceToken>(Paths.agent.resendOTP, {verify_token, reference}),
};
