/*
 * Feeds bodies to the reply reader and compares all that is left of them: values of the wrong kind
 * disappear, amounts are rounded, and texts lose their line breaks except in messages.
 */
import {expect, test} from 'vitest';
import {readReply} from './reply';

// Rounding touches only sums that need it: 10.700000000000001 becomes "10.70", while 10 stays
// "10". The reference 2 ** 60 is beyond the safe integers and is dropped. "1e3" is a number to
// JavaScript but no amount here. `constructor` and `toString` must not be found in the table of
// shapes through its prototype.
test.each([
  ['lists that are none, and rows that are none', {banner: 'x', listbank: {}, notes: [null, 'a', {}]}, {notes: ['a']}],
  [
    'records where a text or a number belongs',
    {transaction_datetime: {}, payee_name: ['a'], isAgent: false},
    {isAgent: false},
  ],
  ['lists in records', {popupBanner: {id: 5, image: '/a.png'}, tax_invoice: []}, {popupBanner: {id: 5}}],
  [
    'records in lists',
    {cashInDetail: [{total: 5, note: {}, tax_invoice: {total: null}}]},
    {cashInDetail: [{total: 5, tax_invoice: {}}]},
  ],
  [
    'numbers and answers where a text belongs',
    {listbank: [{bankNameEN: 5, url: false, order: 5}]},
    {listbank: [{bankNameEN: '5', order: 5}]},
  ],
  ['amounts that are none', {amount: '', fee: ' ', net: 'NaN', total: '1e3', balance: '1,500.5'}, {balance: '1,500.5'}],
  [
    'sums that nobody has rounded',
    {fee: 10.700000000000001, total: '110.70000000000002', balance: 5.6e-17, rtp_request: [{amount: 0.1 + 0.2}]},
    {fee: '10.70', total: '110.70', balance: '0.00', rtp_request: [{amount: '0.30'}]},
  ],
  ['numbers', {fee: 10, reference: 2 ** 60, approval_code: 123456}, {fee: '10', approval_code: '123456'}],
  ['texts of more than one line', {payee_name: 'A\r\n999-00\u2028B\0\uD83D'}, {payee_name: 'A 999-00 B'}],
  [
    'messages of more than one line',
    {list_notification: [{title: 'A\nB', message: 'One.\nTwo.\0'}]},
    {list_notification: [{title: 'A B', message: 'One.\nTwo.'}]},
  ],
  ['the message for the user', {res_desc: 'One.\nTwo.\0'}, {res_desc: 'One.\nTwo.'}],
  ['tokens that no header carries', {token: 'a\nb', key: 'k'}, {key: 'k'}],
  ['names that every record has', {constructor: 'a', toString: {}}, {constructor: 'a'}],
])('reads %s', (_, body, told) => {
  // JSON.stringify writes a lone surrogate as an escape, so it reaches the reader intact.
  expect(readReply(JSON.stringify(body))).toEqual(told);
});
