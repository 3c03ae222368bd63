/*
 * Checks the rows that `receiptRows` builds, as plain objects and without drawing anything. A
 * single wallet transfer serves as the base, and the tests spread another kind, amounts or lists
 * over it, so what differs is what is under test. Time, grouping of numbers, debts, notes and
 * packages are covered, and so are lists that hold null.
 */
import {beforeEach, expect, test} from 'vitest';
import {setLocale} from '@/i18n/locale';
import {receiptRows} from './receiptRows';
import {type SlipDetail, slipTime} from './slipDetail';

// The locale is shared state and one test below switches to Thai, while the other expected
// captions are English.
beforeEach(() => setLocale('EN'));

/**
 * The payee's name begins with a right-to-left override, which must not reach the receipt, and the
 * note is a mere space, which must give no row.
 */
const transfer: SlipDetail = {
  type: '0205',
  payerName: 'SOMCHAI JAIDEE',
  payerId: '999000123456789',
  payeeName: '\u202eMALEE DEE',
  payeeId: '0898765432',
  total: '1,234.5',
  note: ' ',
};

test('a transfer shows its time in Thailand, both sides and the amount', () => {
  const payer = {row: 'party', caption: 'From Wallet', name: 'SOMCHAI JAIDEE', id: '999-00-0-12345678-9'};
  const payee = {row: 'party', caption: 'Transfer to Wallet', name: 'MALEE DEE', id: '089-876-5432', prominent: true};
  // 10:00 without a zone is read as UTC, so Thailand, seven hours ahead, shows 17:00.
  expect(receiptRows({...transfer, ...slipTime('2024-01-05T10:00:00')})).toEqual([
    {row: 'pair', start: {caption: 'Date', value: '05 January 2024'}, end: {caption: 'Time', value: '17:00:00'}},
    payer,
    payee,
    {row: 'amounts', total: {caption: 'Total', value: '1,234.50 Baht'}},
    {row: 'favorite'},
  ]);
  expect(slipTime('soon')).toEqual({transactionDate: '', transactionTime: ''});
  // The slice skips date and time and takes the two parties, whose numbers this kind leaves
  // ungrouped.
  expect(receiptRows({...transfer, type: '0206'}).slice(1, 3)).toEqual([
    {...payer, id: '999000123456789'},
    {...payee, caption: 'Transfer to PromptPay', id: '0898765432'},
  ]);
});

test('a transfer to a bank account shows fee and amount as the server sent them', () => {
  // Net and fee keep the server's writing, while the total '1000' is rewritten with comma and
  // decimals.
  expect(receiptRows({...transfer, type: '0219', net: '1,000', fee: '0', total: '1000'})).toContainEqual({
    row: 'amounts',
    above: {caption: 'Amount', value: '1,000 Baht'},
    start: {caption: 'Fee', value: '0 Baht'},
    total: {caption: 'Total', value: '1,000.00 Baht'},
  });
});

/**
 * Numbers and texts are mixed on purpose. The interest of 12.5 adds a line, '0' and a missing one
 * do not, so five debts make six lines.
 */
const details = [
  {debt_type: 'FA', bill_period: '256309', total_pay: '1234.5', total_interest_amount: '12.5'},
  {debt_type: 'FC', total_pay: 107, total_interest_amount: '0'},
  {debt_type: 'FC', total_pay: 107},
  {debt_type: 'F1', total_pay: '107'},
  {debt_type: 'FA', total_pay: 50},
];

test.each([
  ['EN', 'Detail', 'Note', ['Bill Period 09/2020', 'Fine', 'Expenses wait deactivation electric at 2', 'Bill Period']],
  ['TH', 'รายละเอียด', 'หมายเหตุ', ['รอบบิล 09/2563', 'ค่าปรับ', 'ค่าผ่อนผันการงดจ่ายไฟ ครั้งที่ 2', 'รอบบิล']],
])('an electricity bill lists its debts in %s', (locale, caption, remarks, names) => {
  setLocale(locale);
  const rows = receiptRows({...transfer, type: '0414', details, notes: ['Pay before noon']});
  const debts = rows.find(row => row.row === 'lines' && row.caption === caption);
  expect(debts).toMatchObject({
    lines: [
      {text: names[0], amount: '1,234.50'},
      {text: names[1], amount: '12.50'},
      {text: names[2], amount: '107.00'},
      {text: expect.stringMatching(/ 3$/)},
      {amount: '107.00'},
      {text: names[3], amount: '50.00'},
    ],
  });
  expect(rows).toContainEqual({row: 'lines', caption: remarks, lines: [{text: 'Pay before noon'}]});
});

test('a package without a name is left out, and a broken list keeps no receipt from being shown', () => {
  const bill: SlipDetail = {...transfer, type: '0418', details: [{package: {package_name: '10 GB'}}, {}]};
  expect(receiptRows(bill)).toContainEqual({row: 'lines', caption: 'Package', lines: [{text: '10 GB'}]});
  // As a server may send it, whatever the types say.
  const broken = JSON.parse('{"details": [null, {"package": null}], "notes": null}');
  // The null lists are spread last and so replace those of the bill.
  expect(receiptRows({...bill, ...broken})).toContainEqual({row: 'favorite'});
  // Six rows: date and time, payer, payee, customer, debts and price. The entry without a debt
  // type still counts as a debt.
  expect(receiptRows({...bill, ...broken, type: '0415'})).toHaveLength(6);
});
