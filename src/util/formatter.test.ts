/*
 * Tests the formatters mainly through one table, where a row names an export, its arguments and
 * the expected result. Reading numbers, currency names and the PIN rule have tests of their own
 * below. The locale is shared state, so it is put back after each test.
 */
import {afterEach, expect, it} from 'vitest';
import {defaultLocale, setLocale} from '@/i18n/locale';
import {Masks, TextFormats} from './constants';
import * as Formatter from './formatter';

afterEach(() => setLocale(defaultLocale));

/** One row for each call: operation, arguments, result. */
const operations = {...Formatter};
/**
 * 1.125 is an exact half in binary and goes up to 1.13, while 1.005 is stored slightly below its
 * half and gives 1.00. Fees differ for negative halves: -0.125 becomes -12.5 hundredths, which
 * Math.round takes to -12, so -0.12. For the check digit, '1234567890122' has the weighted sum
 * 295; 295 % 11 is 9, and 11 - 9 is the final 2. In '0000000000091' the sum is 54, the rest 10 and
 * the digit 1.
 */
const cases: [keyof typeof Formatter, unknown[], unknown][] = [
  ['formatAmount', [1234.5], '1,234.50'],
  ['formatAmount', ['-1234567.891'], '-1,234,567.89'],
  ['formatAmount', [undefined], '0.00'],
  ['formatAmount', [''], '0.00'],
  ['formatAmount', ['1,000'], 'NaN'],
  ['formatAmount', [1.005], '1.00'],
  ['formatAmount', [2.675], '2.67'],
  ['formatAmount', [1.125], '1.13'],
  ['formatAmount', [-1.125], '-1.13'],
  ['formatFullAmount', [true], true],
  ['formatFullAmount', ['12'], '12.00'],
  ['formatFee', [0.125], '0.13'],
  ['formatFee', [-0.125], '-0.12'],
  ['formatFee', [1.005], '1.00'],
  ['formatComma', [''], ''],
  ['formatComma', [1234.5], '1,234.5'],
  ['formatComma', ['1234.5678'], '1,234.5678'],
  ['formatComma', ['abc1234567'], 'abc1,234,567'],
  ['formatCurrencyCode', [5, 'EUR'], 'EUR 5.00'],
  ['formatBalance', ['Balance', '1.00'], 'Balance THB 1.00'],
  ['padLeft', ['abc', 5], '00abc'],
  ['padLeft', [123456, 4], '3456'],
  ['padLeft', ['abc', 0, 'x'], 'abc'],
  ['cleanMobileNo', ['+66 (81) 234-5678'], '0812345678'],
  ['formatWalletID', ['0812345678'], '081-234-5678'],
  ['formatWalletID', ['081234567x'], '081234567x'],
  ['formatWalletID', ['123456789012345'], '123-45-6-78901234-5'],
  ['formatWalletID', ['123456789012'], '123456789012'],
  ['formatNumberMobileFav', ['08123456789'], '081-234-56789'],
  ['formatNumberMobile', ['0812345678'], 'XXX-XXX-5678'],
  ['formatMaskingWalletID', ['123456789012345'], 'XXX-XX-X-XXXX1234-5'],
  ['formatNumberWallet', ['123456789012345'], 'xxxxxxxxxxx2345'],
  ['formatNumberBank', ['abcdefghij'], 'XX-XXefgh-ij'],
  ['formatterMarkCreditCard', ['1234567890123456'], '1234 56XX XXXX 3456'],
  ['formatSizeFavoriteName', ['123456789012345'], '123456789012345'],
  ['formatSizeFavoriteName', ['1234567890123456'], '123456789012345...'],
  ['format', ['081', TextFormats.mobileNumber], '081'],
  ['format', ['0812', TextFormats.mobileNumber], '081-2'],
  ['format', ['08123456789', TextFormats.mobileNumber], ''],
  ['format', ['0812345678', Masks.mobileNo.pattern, Masks.mobileNo.mask], '081-234-xxxx'],
  ['format', ['123', undefined], ''],
  ['formatInputAmount', ['', '5'], ''],
  ['formatInputAmount', ['1234', '123'], '1,234'],
  ['formatInputAmount', ['12.', '12'], '12.'],
  ['formatInputAmount', ['12345678', '1,234,567'], '1,234,567'],
  ['formatInputAmount', ['1234.567', '1,234.56'], '1,234.56'],
  ['formatInputAmount', ['05', '0'], '5'],
  ['formatInputAmount', ['0x', '0'], '0'],
  ['formatInputAmount', ['.'], ''],
  ['formatInputAmount', ['๑', ''], ''],
  ['formatZipcode', ['10110', '1011'], '10110'],
  ['formatZipcode', ['101100', '10110'], '10110'],
  ['formatZipcode', ['10a', '10'], '10'],
  ['formatZipcode', ['a', ''], ''],
  ['format_thai_language', ['ส้มโอ ก.'], true],
  ['format_thai_language', ['ส้ม๑'], false],
  ['format_eng_language', ['J. Doe-Smith'], true],
  ['format_eng_language', [''], false],
  ['validateFormatPhoneNumber', ['0212345678'], true],
  ['validateFormatPhoneNumber', ['02123456789'], false],
  ['validateFormatPhoneNumber', [undefined], false],
  ['check_digit', ['1234567890122'], true],
  ['check_digit', ['1234567890121'], false],
  ['check_digit', ['0000000000000'], true],
  ['check_digit', ['0000000000091'], true],
  ['check_digit', ['123456789012'], false],
  ['subSplitTimes', ['1:05:09'], ['1', '05', '09']],
  ['subSplitTimes', ['1:75'], ['00', '00', '01']],
  ['subSplitTimes', [undefined], ['00', '00', '01']],
  ['secondsToMinutes', [3661], '61:01'],
  ['secondsToMinutes', [-1], '0:00'],
];

it.each(cases)('%s of %j gives %j', (name, args, result) => {
  // The table holds arguments as unknown, so the compiler doesn't check them against the named
  // function. A row with wrong types shows up only when it runs.
  const operation: (...args: never[]) => unknown = operations[name];
  expect(operation(...(args as never[]))).toEqual(result);
});

it('reads numbers', () => {
  // `map` also passes the index and the array, which is harmless because `toNumber` takes a single
  // parameter.
  expect([null, ' ', ' 12.5 ', 7].map(Formatter.toNumber)).toEqual([0, 0, 12.5, 7]);
  // This is why `formatAmount` gives 'NaN' for '1,000' in the table above.
  expect(Formatter.toNumber('1,234')).toBeNaN();
});

// The same call gives two names, because the currency is translated at the time of the call.
it('names the currency in the current language', () => {
  setLocale('EN');
  expect(Formatter.formatCurrency(1500, 'usd')).toBe('USD 1,500.00');
  setLocale('TH');
  expect(Formatter.formatCurrency(1500, 'usd')).toBe('เหรียญสหรัฐ 1,500.00');
});

// Ten PINs repeat one digit, five rise and five fall. A run that wraps around, such as 890123, is
// accepted, since it is no part of '0123456789'.
it('refuses exactly twenty PINs of six digits', () => {
  // Padding keeps the leading zeros; without it 012345 would be tested as the five digits 12345.
  const all = Array.from({length: 1_000_000}, (_, number) => String(number).padStart(6, '0'));
  // `filter` keeps the ascending order of the numbers, so the expected list has to be sorted to
  // match.
  expect(all.filter(pin => !Formatter.checkRegisterPin(pin))).toEqual(
    [...'0123456789']
      .map(digit => digit.repeat(6))
      .concat(['012345', '123456', '234567', '345678', '456789', '543210', '654321', '765432', '876543', '987654'])
      .sort(),
  );
});
