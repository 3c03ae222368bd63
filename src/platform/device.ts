/*
 * Tells about the phone through Expo's modules. Names that the device leaves out become empty
 * text, while a missing identifier makes `uniqueId` reject.
 */
import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import {Platform} from 'react-native';
import type {Device} from './device.types';

export const device: Device = {
  uniqueId: async () => {
    // iOS gives an identifier per vendor, and may give null; Android answers without a wait.
    const id = Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();
    if (!id) throw new Error('The device has no identifier');
    return id;
  },
  model: () => ExpoDevice.modelName ?? '',
  systemName: () => ExpoDevice.osName ?? '',
  systemVersion: () => ExpoDevice.osVersion ?? '',
  isTablet: () => ExpoDevice.deviceType === ExpoDevice.DeviceType.TABLET,
};
