import type {QrReader} from './qrReader.types';

export const qrReaderFake = {
  /** Undefined stands for a picture without a readable code. */
  text: undefined as string | undefined,
};

export const qrReader: QrReader = {
  read: async () => {
    if (qrReaderFake.text === undefined) throw new Error('The picture holds no QR code');
    return qrReaderFake.text;
  },
};
