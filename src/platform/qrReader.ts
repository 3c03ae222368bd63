import {scanFromURLAsync} from 'expo-camera';
import type {QrReader} from './qrReader.types';

export const qrReader: QrReader = {
  read: async uri => {
    const [code] = await scanFromURLAsync(uri, ['qr']);
    if (!code) throw new Error('The picture holds no QR code');
    return code.data;
  },
};
