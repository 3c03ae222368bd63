/*
 * Checks the rows of the confirmation panel as plain data, without drawing anything. The locale is
 * set before each test because the captions are compared as English texts.
 */
import {beforeEach, expect, test} from 'vitest';
import {setLocale} from '@/i18n/locale';
import {confirmRows} from './confirmRows';

beforeEach(() => setLocale('EN'));

const detail = {payer_name: 'SOMCHAI JAIDEE', payer_wallet: '999000123456789', payee_name: 'MALEE DEE'};

// The wallet numbers come both ungrouped and grouped, and the total with a separator but one
// decimal; all must end in the same form.
test('a transfer is checked with names, grouped numbers and the amount', () => {
  const rows = confirmRows({...detail, type: 'EWALLET', payee_wallet: '999-00-0-00000001-7', total: '1,234.5'});
  expect(rows).toEqual([
    {row: 'party', caption: 'from Wallet', name: 'SOMCHAI JAIDEE', id: '999-00-0-12345678-9'},
    {row: 'party', caption: 'transfer to Wallet', name: 'MALEE DEE', id: '999-00-0-00000001-7', prominent: true},
    {row: 'amounts', total: {caption: 'Total', value: '1,234.50 Baht'}},
  ]);
});

// The second reference is always given, so the first alone decides whether the row appears.
test.each([
  ['', 0],
  ['A-100', 1],
])('a request with the first reference "%s" has %i rows of references', (ref_no1, count) => {
  const rows = confirmRows({...detail, type: 'REQUEST_TO_PAY_TRANSACTION', ref_no1, ref_no2: 'B-7'});
  expect(rows.filter(({row}) => row === 'lines')).toHaveLength(count);
});
