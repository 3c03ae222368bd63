import {cleanComma, formatAmount, type Value} from './formatter';
import {isEmpty} from './objectUtils';

/** An amount in plain digits, whoever wrote it: commas are taken out. Absent when the value is none, such as "1e3". */
const readAmount = (value: Value) => {
  // What is left of a sum that comes to nothing would be written "5.6e-17".
  const text = typeof value === 'number' && Math.abs(value) < 1e-6 ? '0' : cleanComma(value).trim();
  return /^-?(\d+\.?\d*|\.\d+)$/.test(text) ? text : undefined;
};

export const isAmount = (value: Value) => readAmount(value) !== undefined;

/**
 * The amount as requests carry it: no commas, no trailing point. Absent when the value is no amount in whole satang.
 */
export const cleanAmount = (value: Value) => {
  const amount = readAmount(value);
  return amount !== undefined && /^[^.]*(\.\d{0,2}0*)?$/.test(amount) ? amount.replace(/\.$/, '') : undefined;
};

/** A sum that the service has not rounded, such as 10.700000000000001, counts as it is shown. */
const toSatang = (value: Value) => {
  const amount = cleanAmount(value) ?? (isAmount(value) ? cleanAmount(showAmount(value)) : undefined);
  if (amount === undefined) return undefined;
  const [baht = '', decimals = ''] = amount.split('.');
  return BigInt(baht + decimals.slice(0, 2).padEnd(2, '0'));
};

/** Below, at or above 0 as the first amount is less than, equal to or more than the second. Absent when one is none. */
export const compareAmounts = (first: Value, second: Value) => {
  const [a, b] = [toSatang(first), toSatang(second)];
  if (a === undefined || b === undefined) return undefined;
  return a < b ? -1 : Number(a > b);
};

/** The exact sum with two decimals, "1234.50". Absent when one of the values is no amount. */
export const addAmounts = (...values: Value[]) => {
  let sum = 0n;
  for (const value of values) {
    const satang = toSatang(value);
    if (satang === undefined) return undefined;
    sum += satang;
  }
  const digits = String(sum < 0n ? -sum : sum).padStart(3, '0');
  return `${sum < 0n ? '-' : ''}${digits.slice(0, -2)}.${digits.slice(-2)}`;
};

/** The service's amount as it is written, or rounded where it is in no whole satang. Absent when it is none. */
export const roundAmount = (value: Value) => (cleanAmount(String(value)) === undefined ? addAmounts(value) : value);

/** As `formatAmount`, for amounts as the server writes them: commas do no harm, and what is no amount shows nothing. */
export const showAmount = (value: Value) => {
  const amount = isEmpty(value) ? '0' : readAmount(value);
  return amount === undefined ? '' : formatAmount(amount);
};
