import {DeviceInfo} from '@/util/device/deviceInfo';
import {post} from '../client';
import {deviceDetails} from '../deviceDetails';
import {Paths} from '../paths';
import type {DeviceToken, ForcedUpdate, Text} from './fields';

export const deviceApi = {
  register: (citizen_id: Text, phone_no: Text, notification_token: Text) =>
    post<DeviceToken>(Paths.devices.register, {phone_no, citizen_id, ...deviceDetails(), notification_token}),

  verify: (otp: Text, phone_no: Text, verify_token: Text, reference: Text, notification_token: Text) =>
    post<{tel: string}>(Paths.devices.verify, {
      phone_no,
      verify_token,
      reference,
      otp,
      notification_token,
      device_model: DeviceInfo.getModel(),
    }),

  verifyNew: (otp: Text, user_id: Text, verify_token: Text, reference: Text, notification_token: Text) =>
    post<{tel: string}>(Paths.devices.verify, {
      user_id,
      verify_token,
      reference,
      ...deviceDetails(),
      otp,
      notification_token,
    }),

  checkChangeDevice: (phone_no: Text) =>
    post<DeviceToken & ForcedUpdate & {tel: string}>(Paths.devices.checkChangeDevice, {
      phone_no,
      device_model: DeviceInfo.getModel(),
      version: DeviceInfo.getVersion(),
    }),

  checkChangeDeviceNoOTP: (phone_no: Text) =>
    post<DeviceToken & ForcedUpdate & {tel: string}>(Paths.devices.checkChangeDeviceNoOTP, {
      phone_no,
      device_model: DeviceInfo.getModel(),
    }),

  checkAppVersion: () => post<ForcedUpdate>(Paths.users.checkVersion, {version: DeviceInfo.getVersion()}),
};
