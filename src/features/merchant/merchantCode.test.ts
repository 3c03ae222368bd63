import {expect, test} from 'vitest';
import {readPayment} from '@/util/qrPayment';
import {merchantCode} from './merchantCode';

const shop = {biller_id: '099400066666666', merchant_id: 'M1', terminal_id: 'T1', amount: ''};

test.each([
  ['', ''],
  ['1.23', '1.23'],
  ['012.', '12'],
])('a code made with the amount "%s" asks its payer for "%s"', (amount, asked) => {
  expect(readPayment(merchantCode({...shop, amount}) ?? '')).toMatchObject({
    amount: asked,
    bill: {billerId: '099400066666666', ref1: 'M1', ref2: 'T1'},
    terminalId: 'T1',
  });
});

test('no code is made while one of the numbers that lead to the shop is missing', () => {
  for (const name of ['biller_id', 'merchant_id', 'terminal_id']) {
    expect(merchantCode({...shop, [name]: ''})).toBeUndefined();
  }
});
