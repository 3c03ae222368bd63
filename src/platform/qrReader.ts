import {scanFromURLAsync} from 'expo-camera';
import {scannedCode} from './codes';
import type {QrReader} from './qrReader.types';

export const qrReader: QrReader = {
  read: async (uri, formats) => {
    const codes = await scanFromURLAsync(uri, [...formats]);
    if (codes.length === 0) throw new Error('The picture holds no code');
    return codes.map(({data, type}) => scannedCode(data, type));
  },
};
