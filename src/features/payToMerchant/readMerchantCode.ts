import {decode} from '@/util/qrCode';
import {askedAmount} from '@/util/qrPayment';

/**
 * Whom a merchant's code names, and how much it asks for, if anything. Merchants have accounts of many schemes, so the
 * payee is what stands second in the first account, whatever its tag.
 */
export const readMerchantCode = (text: string) => {
  const entries = decode(text);
  if (entries.status === 0) return undefined;
  const first = (description: string) => entries.find(({tagDesc}) => tagDesc === description)?.value;
  const account = first('Merchant Account Information');
  const payee = typeof account === 'object' ? account[1]?.value : undefined;
  if (typeof payee !== 'string' || !/^\d+$/.test(payee)) return undefined;
  const amount = first('Transaction Amount');
  return {payee, amount: askedAmount(typeof amount === 'string' ? amount : '')};
};
