import type {ScannedCode} from '@/platform/codes';

const linesOf = (text: string) => text.split(/\r\n|\r|\n/);
const isNumber = (text: string) => /^[0-9]+$/.test(text);

/** The code on a bill of the bank: "|" and the biller, two references, and one more line. Absent when it is none. */
export const readBankBill = (text: string) => {
  const [first = '', ref_no1, ref_no2, fix] = linesOf(text);
  if (!first.startsWith('|') || ref_no1 === undefined || ref_no2 === undefined || fix === undefined) return undefined;
  return {biller_id: first.slice(1, 16), ref_no1, ref_no2, fix};
};

const isQR = (type: string) => type === 'QR_CODE' || type === 'org.iso.QRCode';

/** The customer's number in the code on an electricity bill, or what kind of code has none. */
export const readElectricityBill = (
  {data, type}: ScannedCode,
  authority: {digits: number; cutsQR: boolean},
): {number: string} | {invalid: 'qr_code' | 'bar_code'} => {
  const {digits, cutsQR} = authority;
  if (isQR(type)) {
    const line = linesOf(data)[1] ?? '';
    const number = cutsQR ? line.slice(0, digits) : line;
    return isNumber(number) ? {number} : {invalid: 'qr_code'};
  }
  return isNumber(data) ? {number: data.slice(0, digits)} : {invalid: 'bar_code'};
};
