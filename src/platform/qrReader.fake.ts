import type {QrReader} from './qrReader.types';

export const qrReader: QrReader = {
  read: async () => {
    throw new Error('The picture holds no code');
  },
};
