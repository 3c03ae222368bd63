import {system} from './system';

/** The kinds of codes that the client reads, as the device modules call them. */
export type CodeFormat = 'qr' | 'code128';

export interface ScannedCode {
  data: string;
  /** "QR_CODE" or "CODE_128" on Android, "org.iso.QRCode" or "org.iso.Code128" on iOS. */
  type: string;
}

const typeNames = system.select({
  android: {qr: 'QR_CODE', code128: 'CODE_128'},
  ios: {qr: 'org.iso.QRCode', code128: 'org.iso.Code128'},
});

/** A code with the name of its kind that the screens know, whichever reader has found it. */
export const scannedCode = (data: string, readersName: string): ScannedCode => ({
  data,
  type: readersName.includes('128') ? typeNames.code128 : typeNames.qr,
});
