import {detectCodes} from './barcodes.web';
import type {QrReader} from './qrReader.types';

export const qrReader: QrReader = {
  read: async (uri, formats) => {
    const [code] = await detectCodes(await (await fetch(uri)).blob(), formats);
    if (!code) throw new Error('The picture holds no code');
    return code;
  },
};
