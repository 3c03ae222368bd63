/*
 * Pins down which texts the two readers of bill codes accept and how they cut them, for the bank's
 * bills and for both electricity authorities.
 */
import {expect, test} from 'vitest';
import {readBankBill, readElectricityBill} from './billCodes';

test('a code of the bank names the biller in 15 characters, and two references', () => {
  const bill = {biller_id: '123456789012345', ref_no1: '1234567890122', ref_no2: '77', fix: '0'};
  const lines = ['|123456789012345', '1234567890122', '77', '0'];
  for (const end of ['\n', '\r', '\r\n']) expect(readBankBill(lines.join(end))).toEqual(bill);
  // The biller is cut to the 15 characters after the bar, and a fifth line is ignored.
  expect(readBankBill('|12345678901234567890\n1234567890122\n77\n0\nmore')).toEqual(bill);
  // Three lines are one too few, and below, a bar that is not the very first character makes it no
  // code of the bank.
  expect(readBankBill(lines.slice(0, 3).join('\n'))).toBeUndefined();
  expect(readBankBill(`0${lines.join('\n')}`)).toBeUndefined();
});

// Each row is read with both authorities' rules. A QR code holds the number on its second line:
// PEA takes that line whole, so 13 digits stay 13 and a slash spoils it, while MEA looks at the
// first 9 characters alone. A bar code must be digits throughout before it is cut.
test.each([
  ['QR_CODE', 'bill\n123456789012', '123456789012', '123456789'],
  ['org.iso.QRCode', 'bill\r\n1234567890120\r\nmore', '1234567890120', '123456789'],
  ['QR_CODE', 'bill\n123456789/12', undefined, '123456789'],
  ['QR_CODE', '123456789012', undefined, undefined],
  ['QR_CODE', 'bill\n๑๒๓๔๕๖๗๘๙๐๑๒', undefined, undefined],
  ['CODE_128', '1234567890123456', '123456789012', '123456789'],
  ['org.iso.Code128', '123456789012A', undefined, undefined],
])('%s %j holds the number of a customer: PEA %s, MEA %s', (type, data, pea, mea) => {
  const read = (authority: Parameters<typeof readElectricityBill>[1]) => {
    const bill = readElectricityBill({type, data}, authority);
    return 'number' in bill ? bill.number : undefined;
  };
  expect([read({digits: 12, cutsQR: false}), read({digits: 9, cutsQR: true})]).toEqual([pea, mea]);
});
