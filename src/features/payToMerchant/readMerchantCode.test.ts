/*
 * Encodes payment codes with the app's own helpers and checks what readMerchantCode makes of them.
 */
import {expect, test} from 'vitest';
import {encode} from '@/util/qrCode';
import {ValidateDataQrcode} from '@/util/qrPayment';
import {readMerchantCode} from './readMerchantCode';

const codeOf = (wallet: string, amount: string) => {
  const payload = ValidateDataQrcode(wallet, amount, {merchant_name: 'Shop'});
  return payload ? encode(payload).data : '';
};

// The mobile number comes back with 0066 for its leading 0, and an amount of 0 as an empty one.
// The damaged code has a digit changed after encoding.
test.each([
  ['a wallet, with an amount', codeOf('999000666666666', '1250.5'), {payee: '999000666666666', amount: '1250.50'}],
  ['a mobile number, without one', codeOf('0866666666', '0'), {payee: '0066866666666', amount: ''}],
  ['no payment code', 'https://shop.example/?pay=1', undefined],
  ['a damaged code', codeOf('999000666666666', '1').replace('999', '998'), undefined],
])('reads %s', (_, text, read) => {
  expect(readMerchantCode(text)).toEqual(read);
});
