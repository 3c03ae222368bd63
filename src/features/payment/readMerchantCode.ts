import {cleanAmount} from '@/util/money';
import {decode} from '@/util/qrCode';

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
  // Anything else would end as another amount in the request.
  return {payee, amount: typeof amount === 'string' && /^\d+(\.\d{0,2})?$/.test(amount) ? cleanAmount(amount) : ''};
};
