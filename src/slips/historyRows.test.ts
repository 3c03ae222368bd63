/*
 * Checks the receipts of the history from the server's record to the finished rows, passing
 * through historySlip and historyRows together. Each test changes a few fields of one sample
 * transaction and compares rows as plain data. The labels and titles of the kinds are checked side
 * by side at the end.
 */
import {beforeEach, expect, test} from 'vitest';
import {TransactionSubTypeId} from '@/api/transactionKinds';
import {setLocale} from '@/i18n/locale';
import type {HistoryTransaction} from '@/state/history';
import {historyLabel} from './historyLabels';
import {historyRows, historyTitle} from './historyRows';
import {historySlip} from './historySlip';

beforeEach(() => setLocale('EN'));

/**
 * The three amounts differ, 1224.5 + 10 = 1234.5, so a row that took the wrong one would show it.
 */
const paid = {
  createAt: '2024-06-30T17:30:00',
  transactionSubTypeId: '0205',
  total: '1234.5',
  fee: '10',
  net: '1224.5',
  payerName: 'SOMCHAI JAIDEE',
  PayerwalletId: '999000123456789',
  payeeName: 'MALEE DEE',
  PayeewalletId: '0898765432',
  ref_no1: 'A1',
  ref_no2: 'B2',
} as HistoryTransaction;
/**
 * Fields given here replace those of the sample; the rest stay as they are.
 */
const rowsOf = (given: object) => historyRows(historySlip({...paid, ...given}));

test('a past transfer shows the time in Thailand, both sides, the amount and its references', () => {
  expect(rowsOf({TransactionStatus: 'VOID'})).toEqual([
    {row: 'pair', start: {caption: 'Date', value: '30 June 2024'}, end: {caption: 'Time', value: '23:30:00'}},
    {row: 'party', caption: 'From Wallet', name: 'SOMCHAI JAIDEE', id: '999-00-0-12345678-9'},
    {row: 'party', caption: 'Transfer to Wallet', name: 'MALEE DEE', id: '089-876-5432', prominent: true},
    {row: 'amounts', total: {caption: 'Total', value: '1,234.50 Baht'}},
    {row: 'lines', lines: [{text: 'A1'}, {text: 'B2'}]},
    {row: 'void'},
  ]);
  // Date, both sides and the amount remain. Without a first reference the second is dropped too,
  // and without the status there is no "void" row.
  expect(rowsOf({ref_no1: ''})).toHaveLength(4);
});

// The net amount keeps its single decimal, while fee and total are written with two.
test('a past transfer to a bank account shows its amount as the server sent it', () => {
  expect(rowsOf({transactionSubTypeId: '0219'})).toContainEqual({
    row: 'amounts',
    above: {caption: 'Amount', value: '1224.5 Baht'},
    start: {caption: 'Fee', value: '10.00 Baht'},
    total: {caption: 'Total', value: '1,234.50 Baht'},
  });
});

// Runs over the whole vocabulary, so a kind added there is tested at once, whether it has its own
// layout or falls back on the usual one.
test.each(Object.values(TransactionSubTypeId))('the receipt of kind %s tells the amount', transactionSubTypeId => {
  expect(JSON.stringify(rowsOf({transactionSubTypeId}))).toContain('1,234.50 Baht');
});

// The bill may arrive as a list or as JSON text. The period "256809" counts years in the Buddhist
// era: 2568 - 543 = 2025, hence "09/2025". In the second case the null and the empty object must
// add no line beside "10 GB".
test.each([
  ['a list', [{debt_type: 'FA', bill_period: '256809', total_pay: 100}], '0414', 'Bill Period 09/2025'],
  ['text', '[{"package": {"package_name": "10 GB"}}, null, {}]', '0418', '10 GB'],
])('a bill is made of what comes as %s', (_, detail, transactionSubTypeId, text) => {
  expect(rowsOf({detail, transactionSubTypeId})).toContainEqual(
    expect.objectContaining({row: 'lines', lines: [expect.objectContaining({text})]}),
  );
  // Text that cannot be parsed must not break the receipt, and a note that is not text is passed
  // over.
  const rows = rowsOf({detail: '{', notes: [{}, 'Pay before noon'], transactionSubTypeId});
  expect(rows).toContainEqual({row: 'lines', caption: 'Note', lines: [{text: 'Pay before noon'}]});
  // Notes that are no list at all must still leave the rest of the receipt standing.
  expect(rowsOf({notes: {}, transactionSubTypeId}).length).toBeGreaterThan(3);
});

test('a card keeps its middle digits to itself, and an unknown payer is a dash', () => {
  const card = {transactionSubTypeId: '0312', PayerwalletId: '4000120045678901'};
  // The paying side is at index 1, since date and time come first.
  expect(rowsOf(card)[1]).toMatchObject({field: {value: '4000 12XX XXXX 8901'}});
  expect(rowsOf({PayerwalletId: '', payerId: ''})[1]).toMatchObject({id: '-'});
  // With no wallet number the payer's other id is used, and it is grouped in the same way.
  const payment = {transactionSubTypeId: '0405', PayerwalletId: '', payerId: '999000123456789'};
  expect(rowsOf(payment)[1]).toMatchObject({id: '999-00-0-12345678-9'});
});

// The last two kinds are in no table: one is the name of an inherited object member, the other a
// number instead of text. Both must end with no label and the ordinary title.
test.each([
  ['0117', 'PromptPay', undefined, 'Transfer Complete'],
  ['0215', undefined, 'Adjust Wallet', 'Transfer Adjust Complete'],
  ['0314', 'Cashback', undefined, 'Cashback Complete'],
  ['0310', 'Bravik loan utilization', undefined, 'Transfer Complete'],
  ['constructor', undefined, undefined, 'Transfer Complete'],
  [205, undefined, undefined, 'Transfer Complete'],
])('kind %s is "%s" among money in and "%s" among money out', (kind, cashIn, cashOut, title) => {
  expect([historyLabel('in', kind), historyLabel('out', kind), historyTitle({type: kind})]).toEqual([
    cashIn,
    cashOut,
    title,
  ]);
});
