import {Refusal} from './reply';

/** Money is held in whole satang and travels as text in baht with two decimals. */
export const baht = (satang: number) => (satang / 100).toFixed(2);

/** As people read it. */
export const written = (satang: number) => (satang / 100).toLocaleString('en-US', {minimumFractionDigits: 2});

/** As a message writes it. */
export const writtenBaht = (satang: number) => `${written(satang)} Baht`;

export const satang = (amount: string) => {
  if (!/^\d{1,9}(\.\d{1,2})?$/.test(amount)) throw new Refusal('9100', 'The amount is not valid', 'จำนวนเงินไม่ถูกต้อง');
  const [whole = '', part = ''] = amount.split('.');
  return Number(whole) * 100 + Number(part.padEnd(2, '0'));
};
