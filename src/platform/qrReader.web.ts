import {loadBarcodeDetector} from './barcodes.web';
import {scannedCode} from './codes';
import type {QrReader} from './qrReader.types';

const names = {qr: 'qr_code', code128: 'code_128'} as const;

export const qrReader: QrReader = {
  read: async (uri, formats) => {
    const picture = await createImageBitmap(await (await fetch(uri)).blob());
    const BarcodeDetector = await loadBarcodeDetector();
    const [code] = await new BarcodeDetector({formats: formats.map(format => names[format])}).detect(picture);
    picture.close();
    if (!code) throw new Error('The picture holds no code');
    return scannedCode(code.rawValue, code.format);
  },
};
