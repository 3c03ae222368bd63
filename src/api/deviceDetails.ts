import {device} from '@/platform/device';

/** How a registration describes this device. No SIM data is read; the server expects the word. */
export const deviceDetails = () => ({
  device_model: device.model(),
  os_version: `${device.systemName()} ${device.systemVersion()}`,
  imsi: 'undefined',
});
