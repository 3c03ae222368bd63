import {scanFromURLAsync} from 'expo-camera';
import {scannedCode} from './codes';
import type {QrReader} from './qrReader.types';

export const qrReader: QrReader = {
  read: async (uri, formats) => {
    const [code] = await scanFromURLAsync(uri, [...formats]);
    if (!code) throw new Error('The picture holds no code');
    return scannedCode(code.data, code.type);
  },
};
