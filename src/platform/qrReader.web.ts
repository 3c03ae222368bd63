import {detectCodes} from './barcodes.web';
import type {QrReader} from './qrReader.types';

export const qrReader: QrReader = {
  read: async (uri, formats) => {
    const codes = await detectCodes(await (await fetch(uri)).blob(), formats);
    if (codes.length === 0) throw new Error('The picture holds no code');
    return codes;
  },
};
