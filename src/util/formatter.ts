import {translate} from '@/i18n/locale';
import {mapCurrencyType} from '@/i18n/localeKeys';
import {window} from '@/platform/window';
import {CurrencyType} from './constants';
import {isEmpty, isNull} from './objectUtils';

/** What screens and replies hold where a text or a number is meant. */
export type Value = string | number | null | undefined;

export const toText = (value: Value): string => (isEmpty(value) ? '' : String(value));

/** Absent and blank count as 0, any other text that is no number as NaN. Commas are not accepted. */
export const toNumber = (value: Value): number => Number(toText(value));

export const clean = (value: Value, unwanted: RegExp) => toText(value).replace(unwanted, '');
export const cleanDash = (value: Value) => clean(value, /-/g);
export const cleanComma = (value: Value) => clean(value, /,/g);
export const cleanSlash = (value: Value) => clean(value, /\//g);
export const formatNoComma = cleanComma;

/** "+66 81-234-5678" to "0812345678". */
export const cleanMobileNo = (value: Value) => clean(value, /[()+\-\s]/g).replace(/^66/, '0');

const groupThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ',');

/** Puts commas into the whole part as it stands; decimals stay as they are. */
export const formatComma = (value: Value) =>
  toText(value).replace(/\.?\d+/g, digits => (digits.startsWith('.') ? digits : groupThousands(digits)));

/** Rounds to two decimals. Exact halves go away from zero, which not every engine's `toFixed` does by itself. */
const toHundredths = (number: number) => {
  // Only odd eighths are exact halves of a hundredth, and for them the product below is exact.
  const isHalf = Math.abs((number * 8) % 2) === 1;
  return (isHalf ? (Math.sign(number) * Math.round(Math.abs(number) * 100)) / 100 : number).toFixed(2);
};

/** Two decimals and commas. Gives "NaN" for a text that is no number, one with commas included: see `showAmount`. */
export const formatAmount = (value: Value) => formatComma(toHundredths(toNumber(value)));

/** As `formatAmount`, but what is neither text nor number stays as it is. */
export const formatFullAmount = <T>(value: T) => {
  const given: unknown = value;
  return isNull(given) || typeof given === 'string' || typeof given === 'number' ? formatAmount(given) : value;
};

/** Fees are rounded at the hundredth, halves up. */
export const formatFee = (value: Value) => formatAmount(Math.round(toNumber(value) * 100) / 100);

export const formatCurrencyCode = (amount: Value, code: string) => `${code} ${formatAmount(amount)}`;

const isCurrency = (code: string): code is CurrencyType => Object.hasOwn(CurrencyType, code);

export const formatCurrency = (amount: Value, currency: string) =>
  formatCurrencyCode(amount, isCurrency(currency) ? translate(mapCurrencyType(currency)) : currency);

export const formatBalance = (label: string, balance: string) => `${label} THB ${balance}`;

/** Fills up to the width; a longer value loses its beginning. */
export const padLeft = (value: Value, width: number, fill?: string) =>
  ((fill || '0').repeat(width) + toText(value)).slice(-width);

/** The number of a wallet (15 characters) or of a phone (10 digits), in groups. */
export const formatWalletID = (value: Value) =>
  toText(value)
    .replace(/^(\d{3})(\d{3})(\d{4})$/, '$1-$2-$3')
    .replace(/^(\w{3})(\w{2})(\w)(\w{8})(\w)$/, '$1-$2-$3-$4-$5');

export const formatNumberMobileFav = (value: Value) => toText(value).replace(/(\d{3})(\d{3})(\d{4})/, '$1-$2-$3');

export const formatNumberMobile = (value: Value) => toText(value).replace(/^\d{6}(\d{4})$/, 'XXX-XXX-$1');

export const formatMaskingWalletID = (value: Value) => toText(value).replace(/^.{10}(.{4})(.)$/, 'XXX-XX-X-XXXX$1-$2');

export const formatNumberWallet = (value: Value) =>
  toText(value).replace(/^.{1,11}/, hidden => 'x'.repeat(hidden.length));

export const formatNumberBank = (value: Value) => toText(value).replace(/^.{4}(.{4})/, 'XX-XX$1-');

export const formatterMarkCreditCard = (value: Value) =>
  toText(value)
    .replace(/^(.{6})(.{1,6})/, (_, shown: string, hidden: string) => shown + 'X'.repeat(hidden.length))
    .replace(/(\w{4})(\w{4})(\w{4})(\w{4})/, '$1 $2 $3 $4');

/**
 * Writes the value into a pattern such as "###-####", up to the value's last character.
 * Where the pattern has the `keep` character, that one stands in place of the value's own.
 * Gives "" when the value is longer than the pattern.
 */
export const format = (value: Value, pattern: string | null | undefined, keep?: string) => {
  const text = toText(value);
  let position = 0;
  let written = '';
  for (const place of text === '' ? '' : (pattern ?? '')) {
    written += place === '#' ? text.charAt(position) : place;
    if (place === '#' || place === keep) position += 1;
    if (position === text.length) return written;
  }
  return '';
};

/** The next text of an amount field: at most seven digits and two decimals, else the keystroke is refused. */
export const formatInputAmount = (next: Value, previous: Value = '') => {
  const text = toText(next);
  if (text === '') return '';
  if (/^(0|[1-9]\d{0,6})(\.\d{0,2})?$/.test(text)) return formatComma(text);
  if (previous !== '0') return formatComma(cleanComma(previous));
  return /^.(\d)/.exec(text)?.[1] ?? '0';
};

/** The next text of a postcode field: at most five characters, and no keystroke that ends in a non-digit. */
export const formatZipcode = (next: string, previous = '') => {
  if (next.length > 5) return previous;
  if (/\d$/.test(next)) return next;
  return next.length < 2 ? '' : previous;
};

export const format_thai_language = (text: string) => /^[\u0E01-\u0E4F.\-\s]+$/.test(text);
export const format_eng_language = (text: string) => /^[A-Za-z.\-\s]+$/.test(text);
export const validateFormatPhoneNumber = (text: Value) => /^0\d{9}$/.test(toText(text));

/** Whether the last of the 13 digits of a loan reference fits the others. */
export const check_digit = (reference: string) => {
  if (!/^\d{13}$/.test(reference)) return false;
  const weights = [5, 3, 1, 2, 4, 6, 8, 8, 9, 7, 4, 6];
  const rest = weights.reduce((sum, weight, index) => sum + weight * Number(reference[index]), 0) % 11;
  return Number(reference[12]) === (rest === 0 ? 0 : (11 - rest) % 10);
};

/** Refuses a new PIN of equal digits, or of six that rise or fall by one. */
export const checkRegisterPin = (pin: string) => {
  const isRun = pin.length === 6 && ('0123456789'.includes(pin) || '9876543210'.includes(pin));
  return pin !== '' && !isRun && pin !== pin.charAt(0).repeat(pin.length);
};

/** "1:05:09" to its parts; any other text counts as one second. */
export const subSplitTimes = (text: Value) => {
  const time = toText(text);
  return /^\d+(:[0-5]\d){1,2}$/.test(time) ? time.split(':') : ['00', '00', '01'];
};

export const secondsToMinutes = (seconds: number) => {
  const left = Math.max(0, Math.floor(seconds) || 0);
  return `${Math.floor(left / 60)}:${padLeft(left % 60, 2)}`;
};

/** Cuts a long name; notched iPhones have less room. */
export const formatSizeFavoriteName = (name: Value) => {
  const limit = window.isNotchedIPhone ? 13 : 15;
  const text = toText(name);
  return text.length > limit ? `${text.slice(0, limit)}...` : text;
};
