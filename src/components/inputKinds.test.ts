/*
 * Plays typing, pasting and caret moves through `inputKinds` without drawing a field. The first
 * table types key by key, each shown text being the text before for the next key. The second puts
 * one whole text over another within the kind's length limit, and the third checks where the caret
 * lands. What was inserted is never passed on, as on phones.
 */
import {expect, it} from 'vitest';
import type {InputType} from '@/util/constants';
import {validate} from '@/util/validation';
import {caretIn, fieldEntry, inputKinds, plainValue} from './inputKinds';

/** Types the characters one after another; "<" deletes the last. */
const type = (kind: InputType, keys: string) => {
  // Made once for the whole run, since a kind with an `entry` of its own gets a new function from
  // each call.
  const enter = fieldEntry(inputKinds[kind]);
  return [...keys].reduce((shown, key) => enter(key === '<' ? shown.slice(0, -1) : shown + key, shown), '');
};

// No limit is passed here, so the eleventh digit of a mobile number reaches `format`, whose empty
// result is shown because it came by a key.
it.each<[InputType, string, string, string]>([
  ['mobile_number', '0812345678', '081-234-5678', '0812345678'],
  ['mobile_number', '0812<', '081', '081'],
  ['mobile_number', '08๑a-12', '081-2', '0812'],
  ['mobile_number', '08123456789', '', ''],
  ['citizen_id', '1234567890121', '1-2345-67890-12-1', '1234567890121'],
  ['bank_account_no', '1234567890', '123-4-56789-0', '1234567890'],
  ['credit_card_expiration_date', '1225', '12/25', '1225'],
  ['birthday_date', '31121990', '31/12/1990', '31121990'],
  ['laser_code', '123456789012', '123-4567890-12', '123456789012'],
  ['amount', '1234567', '1,234,567', '1,234,567.00'],
  ['amount', '12345678', '1,234,567', '1,234,567.00'],
  ['amount', '1234.567', '1,234.56', '1,234.56'],
  ['amount', '05', '5', '5.00'],
  ['amount', '0.5', '0.5', '0.50'],
  ['amount', '5<', '', '0.00'],
  ['zipCode', '10a1105', '10110', '10110'],
  ['ref_no_1', 'A-12', 'A12', 'A12'],
  ['note', 'ส้ม 1-2', 'ส้ม 1-2', 'ส้ม 1-2'],
])('%s: typing %s shows %j and stands for %j', (kind, keys, shown, value) => {
  expect(type(kind, keys)).toBe(shown);
  expect(plainValue(inputKinds[kind], shown)).toBe(value);
});

// An empty amount is finished to 0.00 before the rules see it, so the range refuses it.
it('tells an empty amount from a missing one by its range', () => {
  const {rules = []} = inputKinds.amount;
  expect(validate(rules, plainValue(inputKinds.amount, ''))).toBe('input.amount.error.range');
});

// Eleven digits pasted into an empty mobile field stay whole and without dashes, while a single
// key into a full one changes nothing.
it.each<[InputType, string, string, string]>([
  ['mobile_number', '', '\u202a081-234-5678\u202c', '081-234-5678'],
  ['mobile_number', '', '+66 81 234 5678', '081-234-5678'],
  ['mobile_number', '', '081-234-5678 #9', '08123456789'],
  ['wallet_number', '', '+66 81 234 5678', '0812345678'],
  ['wallet_number', '6681234567', '66812345678', '66812345678'],
  ['bank_account_no', '123-4-56789-0123-4', '1234567890 0812345678', '12345678900812345678'],
  ['credit_card_no', '', '1234 5678 1234 5678 12/25', '12345678123456781225'],
  ['mobile_number', '081-234-5678', '081-2394-5678', '081-234-5678'],
  ['mobile_number', '081-234-5678', '099-999-9999', '099-999-9999'],
  ['pin', '123456', '1234569', '123456'],
])('%s: over %j, %j gives %j in the room that there is', (kind, before, typed, shown) => {
  expect(fieldEntry(inputKinds[kind])(typed, before, undefined, inputKinds[kind].input?.maxLength)).toBe(shown);
});

// The caret is drawn as a bar.
it.each<[InputType, string, string, string]>([
  ['amount', '1,500', '2|,500', '2|,500'],
  ['amount', '500', '2|500', '2|,500'],
  ['amount', '1,500', '1|500', '1|,500'],
  ['amount', '1,234,567', '1,239|4,567', '1,23|4,567'],
  ['amount', '100', '1005|', '1,005|'],
  ['mobile_number', '081-234', '0819|-234', '081-9|23-4'],
])('%s: over %s, %s shows %s', (kind, before, typed, expected) => {
  // Taking out the bar leaves its index as the caret's place. In '0819|-234' three digits stand
  // behind it, and so they do in '081-9|23-4'.
  const text = typed.replace('|', '');
  const shown = fieldEntry(inputKinds[kind])(text, before);
  const caret = caretIn(inputKinds[kind], shown, text, typed.indexOf('|'));
  expect(`${shown.slice(0, caret)}|${shown.slice(caret)}`).toBe(expected);
});
