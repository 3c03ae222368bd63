/*
 * Pins that confirmation amounts get two decimals, that a missing fee reads 0.00, and that
 * unlisted fields are dropped.
 */
import {expect, test} from 'vitest';
import {pickTransactionConfirm} from './pickers';

test('a payment is confirmed by amounts that people can read', () => {
  const body = {res_code: '0000', payer_name: 'Somchai', payer_balance: '1,234.5', net: '20', reference: 'R1'};
  expect(pickTransactionConfirm(body)).toEqual({
    payer_name: 'Somchai',
    payer_balance: '1,234.50',
    net: '20.00',
    fee: '0.00',
  });
});
