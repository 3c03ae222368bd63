import {detectCodes} from './barcodes.web';
import type {QrReader} from './qrReader.types';

export const qrReader: QrReader = {
  read: async uri => {
    const picture = await createImageBitmap(await (await fetch(uri)).blob());
    const [code] = await detectCodes(picture, ['qr_code']);
    picture.close();
    if (!code) throw new Error('The picture holds no QR code');
    return code.rawValue;
  },
};
