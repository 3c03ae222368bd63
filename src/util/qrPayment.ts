import {displayText} from './displayText';
import {cleanComma, cleanDash, formatAmount, type Value} from './formatter';
import {cleanAmount} from './money';
import {BAHT, decode, type QrEntry, type ThaiQrPayload} from './qrCode';

/** What the number of a PromptPay payee is: of a phone, a person, a wallet or a biller. */
export type PromptPayPayeeType = 'MSISDN' | 'NATID' | 'EWALLETID' | 'BILLERID';

/** Whom a scanned code names, and what it already says about the payment. Texts that it lacks are empty. */
export interface ScannedPayment {
  payee?: {type: PromptPayPayeeType; id: string};
  bill?: {billerId: string; ref1: string; ref2: string};
  merchantName: string;
  amount: string;
  terminalId: string;
}

/** The first text under the tag. */
const textOf = (entries: readonly QrEntry[], tag: string) => {
  const value = entries.find(entry => entry.tag === tag)?.value;
  return typeof value === 'string' ? value : '';
};

const templates = (entries: readonly QrEntry[], tag: string) =>
  entries.flatMap(({tag: found, value}) => (found === tag && typeof value !== 'string' ? [value] : []));

const payeeTypes = {'01': 'MSISDN', '02': 'NATID', '03': 'EWALLETID', '04': 'BILLERID'} as const;
const isPayeeTag = (tag: string): tag is keyof typeof payeeTypes => Object.hasOwn(payeeTypes, tag);

/** The amount that a code asks for, or none: any other text would end as another amount in the request. */
export const askedAmount = (text: string) => (/^\d+(\.\d{0,2})?$/.test(text) && cleanAmount(text)) || '';

/** Reads a Thai payment code for paying it. Absent when it cannot be read, or names its payee in no known way. */
export const readPayment = (text: string): ScannedPayment | undefined => {
  const entries = decode(text);
  if (entries.status === 0) return undefined;
  const payment: ScannedPayment = {
    merchantName: displayText(textOf(entries, '59')),
    amount: askedAmount(textOf(entries, '54')),
    terminalId: textOf(templates(entries, '62').flat(), '07'),
  };
  const bill = templates(entries, '30').find(template => textOf(template, '01') !== '');
  if (bill) {
    const [billerId, ref1, ref2] = [textOf(bill, '01'), textOf(bill, '02'), textOf(bill, '03')];
    if (!/^\d+$/.test(billerId)) return undefined;
    payment.bill = {billerId, ref1, ref2};
  }
  for (const {tag, value} of templates(entries, '29').flat()) {
    if (!isPayeeTag(tag)) continue;
    const id = String(value);
    if (!(tag === '01' ? /^0066\d{9}$/ : /^\d+$/).test(id)) return undefined;
    payment.payee = {type: payeeTypes[tag], id: tag === '01' ? id.replace('0066', '0') : id};
    break;
  }
  return payment;
};

/** "11" for a code that is shown again and again, "12" for one made for one payment. */
export const checkQRCode = (isStatic: boolean) => (isStatic ? '11' : '12');

const accountOf = (identifier: string): ThaiQrPayload['merchantAccPromptpay'] | undefined => {
  if (!/^\d+$/.test(identifier)) return undefined;
  if (identifier.length === 13) return {nationalId: identifier};
  if (identifier.length >= 15) return {ewalletId: identifier};
  return identifier.length === 10 ? {mobileNumber: `0066${identifier.slice(1)}`} : undefined;
};

/** What the user's own code says. Absent when nobody could pay it: no known identifier, or no amount. */
export const ValidateDataQrcode = (
  identifier: string,
  amount: Value,
  merchant: {merchant_name?: string; merchant_city?: string},
): ThaiQrPayload | undefined => {
  const account = accountOf(cleanDash(identifier));
  const transactionAmount = cleanComma(formatAmount(cleanComma(amount)));
  if (!account || !/^\d+\.\d\d$/.test(transactionAmount)) return undefined;
  return {
    pointOfInitiation: '11',
    paymentInnovation: {},
    merchantAccPromptpay: account,
    promptPayBillPayment: {},
    merchant: {
      mcc: '5651',
      countryCode: 'TH',
      merchantName: (merchant.merchant_name ?? '').trim(),
      merchantCity: merchant.merchant_city ?? '',
    },
    transaction: {transactionAmount, transactionCurrency: BAHT},
    additionalData: {},
    unreserved: {},
  };
};
