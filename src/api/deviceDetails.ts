import {DeviceInfo} from '@/util/device/deviceInfo';

/** How a registration describes this device. */
export const deviceDetails = () => ({
  device_model: DeviceInfo.getModel(),
  os_version: DeviceInfo.getOSVersion(),
  imsi: DeviceInfo.getSimInfo(),
});
