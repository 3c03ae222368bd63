import {expect, test} from 'vitest';
import {pickTransactionConfirm, pickTransactionSlip} from './pickers';

const body = {
  res_code: '0000',
  payer_name: 'Somchai',
  payer_balance: '1,234.5',
  net: '20',
  reference: 'R1',
  create_date: '2024-01-05T10:00:00',
};

test('a payment is confirmed and receipted by amounts and times that people can read', () => {
  const confirmed = {payer_name: 'Somchai', payer_balance: '1,234.50', net: '20.00', fee: '0.00'};
  expect(pickTransactionConfirm(body)).toEqual(confirmed);
  expect(pickTransactionSlip(body)).toEqual({...confirmed, reference: 'R1', create_date: '05/01/2024 | 17:00'});
});
