/*
 * Runs sample values through the rule lists and expects the text key of the first rule that fails,
 * or undefined. The e-mail pattern and the gathering of field values are tested on their own.
 */
import {expect, it} from 'vitest';
import {setState, ValidatorInputs, ValidatorRegex, validate} from './validation';

const passes = undefined;

// The patterns test form, not the calendar: 31/02/1990 passes, since day and month are each in
// range. The pipe in 0|12345678 must not count as one of the digits allowed in second place.
it.each<[keyof typeof ValidatorInputs, string | undefined, string | undefined]>([
  ['mobileNumber', '0612345678', passes],
  ['mobileNumber', '0712345678', 'input.mobile_number.error.regex'],
  ['mobileNumber', '0|12345678', 'input.mobile_number.error.regex'],
  ['mobileNumber', '081234567', 'input.mobile_number.error.regex'],
  ['mobileNumber', undefined, 'input.mobile_number.error.empty'],
  ['citizenId', '1234567890121', passes],
  ['citizenId', '1234567890122', 'input.citizen_id.error.checksum'],
  ['citizenId', '123456789012', 'input.citizen_id.error.regex'],
  ['citizenId', '๑๒๓๔๕๖๗๘๙๐๑๒๑', 'input.citizen_id.error.regex'],
  ['amount', '0.01', passes],
  ['amount', '30,000.01', passes],
  ['amount', '0.00', 'input.amount.error.range'],
  ['amount', 'NaN', 'input.amount.error.range'],
  ['amount', '', 'input.amount.error.empty'],
  ['creditCardExpirationDate', '1225', passes],
  ['creditCardExpirationDate', '12/25', passes],
  ['creditCardExpirationDate', '13/25', 'input.credit_card_expiration_date.error.regex'],
  ['creditCardExpirationDate', '12/05', 'input.credit_card_expiration_date.error.regex'],
  ['birthdayDate', '31/02/1990', passes],
  ['birthdayDate', '32/01/1990', 'input.birthday_date.error.regex'],
  ['ref_no_1', 'A-1', passes],
  ['ref_no_1', 'A 1', 'input.ref_no_1.error.regex'],
  ['ref_no_1', '1'.repeat(21), 'input.ref_no_1.error.regex'],
  ['ref_no_1', '', 'input.ref_no.error.empty'],
  ['firstNameEN', '', passes],
  ['note', '', passes],
])('%s: %j gives %s', (list, value, error) => {
  expect(validate(ValidatorInputs[list], value)).toBe(error);
});

// The domain needs at least two labels, none starting with a hyphen, or an address in brackets
// whose four numbers go up to 255.
it.each([
  ['somchai.jaidee+1@example.co.th', true],
  ['"a b\\""@example.com', true],
  ['somchai@[192.168.0.1]', true],
  ['somchai@example', false],
  ['somchai..j@example.com', false],
  ['somchai@-example.com', false],
  ['somchai@[192.168.0.256]', false],
])('knows whether %s is an e-mail address', (address, isOne) => {
  expect(ValidatorRegex.email.test(address)).toBe(isOne);
});

it('keeps the shown texts of fields, or the new values that differ from theirs', () => {
  const field = (value: string, cleanValue: string) => ({value: () => value, cleanValue: () => cleanValue});
  const fields = {amount: field('1,234.50', '1234.50'), note: field('hello', 'hello'), name: field('A', 'A')};
  expect(setState(fields)).toEqual({amount: '1,234.50', note: 'hello', name: 'A'});
  // The amount equals the field's clean value and is left out, the empty note falls back to the
  // field's own text, and the name is kept because it differs.
  expect(setState(fields, {amount: '1234.50', note: '', name: 'B'})).toEqual({note: 'hello', name: 'B'});
});
