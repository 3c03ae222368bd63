import {cleanAmount, compareAmounts} from './money';

/** One data object of a code. A template's value is the list of the objects in it. */
export interface QrEntry {
  tag: string;
  tagDesc: string;
  value: string | QrEntry[];
}

export type ThaiQrDecodeResult = (QrEntry[] & {status: 1}) | {status: 0};

export interface ThaiQrPayload {
  /** "11" for a code that is shown again and again, "12" for one made for this payment. */
  pointOfInitiation: '11' | '12';
  paymentInnovation?: Record<string, never>;
  merchantAccPromptpay: {mobileNumber?: string; nationalId?: string; ewalletId?: string};
  promptPayBillPayment: {billerId?: string; ref1?: string; ref2?: string};
  merchant: {mcc?: string; countryCode: string; merchantName?: string; merchantCity?: string};
  mcc?: string;
  transaction: {transactionAmount: string; transactionCurrency: typeof BAHT; tip?: string};
  additionalData: {
    storeId?: string;
    referenceId?: string;
    customerId?: string;
    terminalId?: string;
    consumerData?: string;
  };
  unreserved?: Record<string, never>;
}

export const BAHT = '764';

const TRANSFER = 'A000000677010111';
const BILL_PAYMENT = 'A000000677010112';

const descriptions: Record<string, string> = {
  '00': 'Payload Format Indicator',
  '01': 'Point of Initiation Method',
  '52': 'Merchant Category Code',
  '53': 'Transaction Currency',
  '54': 'Transaction Amount',
  '55': 'Tip or Convenience Indicator',
  '58': 'Country Code',
  '59': 'Merchant Name',
  '60': 'Merchant City',
  '62': 'Additional Data Field Template',
  '62.05': 'Reference ID',
  '62.07': 'Terminal ID',
  '63': 'CRC',
};

const isAccount = (tag: string) => tag >= '02' && tag <= '51';
const isTemplate = (tag: string) => (tag >= '26' && tag <= '51') || tag === '62' || tag === '64';

const describe = (tag: string, template?: string) => {
  if (template === undefined) return isAccount(tag) ? 'Merchant Account Information' : (descriptions[tag] ?? '');
  if (isAccount(template)) return tag === '00' ? 'Globally Unique Identifier' : 'Merchant Account Information';
  return descriptions[`${template}.${tag}`] ?? '';
};

const asBytes = (text: string) => new TextEncoder().encode(text);

/** As some makers of codes count for the checksum: a letter is one byte of its number. Thai names tell the difference. */
const asLetters = (text: string) => Uint8Array.from(text, letter => letter.charCodeAt(0));

/** CRC-16 with the polynomial 1021, as four hexadecimal digits. */
const checksum = (text: string, count = asBytes) => {
  let crc = 0xffff;
  for (const byte of count(text)) {
    crc ^= byte << 8;
    for (let bit = 0; bit < 8; bit += 1) crc = ((crc << 1) ^ (crc & 0x8000 ? 0x1021 : 0)) & 0xffff;
  }
  return crc.toString(16).toUpperCase().padStart(4, '0');
};

/** Lengths count characters, not bytes: a Thai letter is one. */
const readEntries = (text: string, template?: string): QrEntry[] | undefined => {
  const characters = Array.from(text);
  const entries: QrEntry[] = [];
  for (let start = 0, end = 0; start < characters.length; start = end) {
    const head = characters.slice(start, start + 4).join('');
    if (!/^\d{4}$/.test(head)) return undefined;
    end = start + 4 + Number(head.slice(2));
    if (end > characters.length) return undefined;
    const tag = head.slice(0, 2);
    const content = characters.slice(start + 4, end).join('');
    const value = template === undefined && isTemplate(tag) ? readEntries(content, tag) : content;
    if (value === undefined) return undefined;
    entries.push({tag, tagDesc: describe(tag, template), value});
  }
  return entries;
};

/** Reads a Thai payment code. One that is cut, altered or in another currency is refused as a whole: status 0. */
export const decode = (text: string): ThaiQrDecodeResult => {
  const isWhole =
    /^000201.*6304[\dA-F]{4}$/is.test(text) &&
    [asBytes, asLetters].some(count => checksum(text.slice(0, -4), count) === text.slice(-4).toUpperCase());
  const entries = isWhole ? readEntries(text) : undefined;
  if (entries?.at(-1)?.tag !== '63') return {status: 0};
  if (entries.some(({tag, value}) => tag === '53' && value !== BAHT)) return {status: 0};
  return Object.assign(entries, {status: 1 as const});
};

const writeEntry = (tag: string, value = '') => {
  if (value === '') return '';
  const length = Array.from(value).length;
  if (length > 99) throw new Error(`Too long for a QR code: ${value}`);
  return `${tag}${String(length).padStart(2, '0')}${value}`;
};

const writeEntries = (...entries: [tag: string, value?: string][]) =>
  entries.map(([tag, value]) => writeEntry(tag, value)).join('');

const cut = (text = '', length: number) => Array.from(text).slice(0, length).join('');

/** A code must not name the amount zero: the payer then types one. */
const writeAmount = (amount: string) => {
  if (amount === '') return '';
  const written = cleanAmount(amount);
  const order = compareAmounts(written, 0);
  if (order === undefined || order < 0) throw new Error(`No amount for a QR code: ${amount}`);
  return order === 0 ? '' : written?.replace(/^0+(?=\d)/, '');
};

/** The text of a Thai payment code. Throws when it would name no payee, or something that is no amount. */
export const encode = (payload: ThaiQrPayload) => {
  const {merchantAccPromptpay: account, promptPayBillPayment: bill, merchant, transaction, additionalData} = payload;
  const payee = writeEntries(['01', account.mobileNumber], ['02', account.nationalId], ['03', account.ewalletId]);
  if (!payee && !bill.billerId) throw new Error('A QR code needs a payee');
  const billPayment = writeEntries(['00', BILL_PAYMENT], ['01', bill.billerId], ['02', bill.ref1], ['03', bill.ref2]);
  const more = writeEntries(
    ['03', additionalData.storeId],
    ['05', additionalData.referenceId],
    ['06', additionalData.customerId],
    ['07', additionalData.terminalId],
    ['09', additionalData.consumerData],
  );
  const body = writeEntries(
    ['00', '01'],
    ['01', payload.pointOfInitiation],
    ['29', payee && writeEntry('00', TRANSFER) + payee],
    ['30', bill.billerId && billPayment],
    ['52', merchant.mcc || payload.mcc],
    ['53', transaction.transactionCurrency],
    ['54', writeAmount(transaction.transactionAmount)],
    ['55', transaction.tip],
    ['58', merchant.countryCode],
    ['59', cut(merchant.merchantName, 25)],
    ['60', cut(merchant.merchantCity, 15)],
    ['62', more],
  );
  return {data: `${body}6304${checksum(`${body}6304`)}`};
};
