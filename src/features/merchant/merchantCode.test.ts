/*
 * Makes codes with merchantCode and reads them back with readPayment, so the tests check what a
 * payer would be asked for and not the raw text of the code.
 */
import {expect, test} from 'vitest';
import {readPayment} from '@/util/qrPayment';
import {merchantCode} from './merchantCode';

const shop = {biller_id: '099400066666666', merchant_id: 'M1', terminal_id: 'T1', amount: ''};

// The last row shows two things at once: '012.' is read back as '12', and a shop without a
// terminal still gets a code.
test.each([
  ['', '', 'T1'],
  ['1.23', '1.23', 'T1'],
  ['012.', '12', ''],
])('a code made with the amount "%s" asks its payer for "%s", at the till "%s"', (amount, asked, terminal_id) => {
  expect(readPayment(merchantCode({...shop, amount, terminal_id}) ?? '')).toMatchObject({
    amount: asked,
    bill: {billerId: '099400066666666', ref1: 'M1', ref2: terminal_id},
    terminalId: terminal_id,
  });
});

test('no code is made while one of the numbers that lead to the shop is missing', () => {
  // The terminal is not in this list, since a code may lack it.
  for (const name of ['biller_id', 'merchant_id']) {
    expect(merchantCode({...shop, [name]: ''})).toBeUndefined();
  }
});
