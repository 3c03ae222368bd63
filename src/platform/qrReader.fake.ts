import type {ScannedCode} from './codes';
import type {QrReader} from './qrReader.types';

export const qrReaderFake = {
  /** Undefined stands for a picture without a readable code. */
  code: undefined as ScannedCode | undefined,
};

export const qrReader: QrReader = {
  read: async () => {
    if (qrReaderFake.code === undefined) throw new Error('The picture holds no code');
    return qrReaderFake.code;
  },
};
