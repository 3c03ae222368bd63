import {oneLine, printable} from '@/util/displayText';
import type {Value} from '@/util/formatter';
import {isAmount, roundAmount} from '@/util/money';
import {isEmpty, isNull} from '@/util/objectUtils';

/** What every reply of the server may carry beside the operation's own fields. */
export type Reply = {
  res_code?: string;
  /** The server's message for the code, shown to the user as it comes. */
  res_desc?: string;
  /** A new access token. */
  token?: string;
  /** The wrapped key that opens the encrypted fields of this reply. */
  key?: string;
};

type Scalar = string | number | boolean;
type Shape = 'any' | readonly [Shape | 'scalar'] | {readonly [field: string]: Shape};

const row = {} as const;
const tax_invoice = {tax_invoice_detail: [row]} as const;
const transactions = [{tax_invoice, notes: 'any', detail: 'any'}] as const;
const places = [row] as const;

/**
 * The fields of replies that hold lists and records, and where there are more of them inside. All others are texts,
 * numbers and answers. What comes in another form says nothing: a screen that goes through a list gets a list.
 */
const shapes = {
  account: ['any'],
  bankList: [row],
  banner: [row],
  cash_in_detail: [row],
  cashInDetail: transactions,
  cashOutDetail: transactions,
  data_consent: [row],
  data_consent_detail: row,
  details: [{package: row}],
  districts: places,
  favoriteDetail: [row],
  favoriteType: [row],
  force_term_cons: [row],
  force_term_cons_loan: [row],
  history_point: [row],
  list_billpay: [{service: [row]}],
  list_campaign: [row],
  list_loan_account_approved: [row],
  list_loan_account_new: [row],
  list_merchant_notification: [row],
  list_notification: [row],
  list_occupation: [row],
  list_package: [{packages: [row]}],
  list_prices: {hotkeys: ['scalar'], prices: ['scalar']},
  list_type: [row],
  listbank: [row],
  location: [row],
  merchant_detail: row,
  notes: ['scalar'],
  popupBanner: {image: [row]},
  provinces: places,
  rtp_payment: [row],
  rtp_request: [row],
  subdistricts: places,
  sumStatement: [row],
  tax_invoice,
  term_con: {term_app: row, term_user: row, term_promptpay: row, term_cashcard: row, term_product_development: row},
  term_loan: row,
  term_loan_consent: row,
  transaction_detail: row,
  view: {tax_invoice},
} as const satisfies Record<string, Shape>;

/** The fields of a reply, or none where the table above doesn't know them: the client would never see what they hold. */
export type Told<T, Known = typeof shapes> = {
  [Name in keyof T]: Name extends keyof Known ? Fitting<T[Name], Known[Name]> : Scalar | undefined;
};
type Fitting<Value, Form> = Form extends readonly [infer Item]
  ? Value extends readonly (infer Row)[] | undefined
    ? readonly Fitting<Row, Item>[] | undefined
    : never
  : Form extends object
    ? Told<Value, Form>
    : unknown;

/** Amounts stand under these names in all replies. One that can't be read is not told. */
const amounts = new Set([
  'amount',
  'balance',
  'balance_merchant',
  'balanced',
  'fee',
  'fee_amount',
  'maximum_amount',
  'minimum_amount',
  'net',
  'payer_balance',
  'sumCashIn',
  'sumCashOut',
  'total',
  'weekly_amount',
]);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A long number has lost its last digits on its way: it is not the one that the server meant. */
const scalar = (value: unknown) => {
  if (typeof value === 'string') return oneLine(value);
  if (typeof value === 'number' && Number.isInteger(value) && !Number.isSafeInteger(value)) return undefined;
  return typeof value === 'object' ? undefined : value;
};

/** Under these names stand texts in every record, and screens take them apart: a number is its digits there. */
const isText = (name: string) =>
  /([Ii]mage|[Uu]rl|URL|Path|[Nn]ame|Number|[Tt]itle|[Ll]abel|[Mm]essage|TH|EN)$/.test(name);

const sum = (value: unknown) => {
  const told = scalar(value);
  return roundAmount(told as Value) ?? told;
};

const text = (value: unknown) => {
  const told = scalar(value);
  return typeof told === 'boolean' || told === undefined ? undefined : String(told);
};

const read = (value: unknown, shape: Shape | 'scalar' | undefined): unknown => {
  if (shape === 'any') return value;
  if (shape === undefined || shape === 'scalar') return scalar(value);
  if (!isList(shape)) return isRecord(value) ? readFields(value, shape) : undefined;
  return Array.isArray(value) ? value.map(item => read(item, shape[0])).filter(item => !isNull(item)) : undefined;
};
const isList = (shape: Shape): shape is readonly [Shape | 'scalar'] => Array.isArray(shape);

const readFields = (record: Record<string, unknown>, known: {readonly [field: string]: Shape}) =>
  Object.fromEntries(
    Object.entries(record)
      .map(([name, value]) => {
        if (Object.hasOwn(known, name)) return [name, read(value, known[name])];
        if (amounts.has(name)) return [name, sum(value)];
        if (name === 'message' && typeof value === 'string') return [name, printable(value)];
        return [name, isText(name) ? text(value) : scalar(value)];
      })
      .filter(([, value]) => !isNull(value)),
  );

/** Whether a header can carry the text as it is: blanks only within. */
export const isToken = (text: string) => /^[\x21-\x7E]+( +[\x21-\x7E]+)*$/.test(text);

/**
 * Reads the body of a reply. What it gives says something: fields that are empty or of another kind than theirs are
 * left out, numbers are texts, and every text keeps to its line; only messages have several.
 */
export const readReply = (body: string): Reply => {
  let reply: unknown;
  try {
    reply = JSON.parse(body);
  } catch {
    return {};
  }
  if (!isRecord(reply)) return {};
  const {res_code, res_desc, token, key, ...rest} = reply;
  const fields = Object.entries(readFields(rest, shapes))
    .map(([name, value]) => [name, typeof value === 'number' ? String(value) : value] as const)
    .filter(([name, value]) => !isEmpty(value) && (!amounts.has(name) || isAmount(value as string)));
  return {
    ...Object.fromEntries(fields),
    ...(typeof res_code === 'string' && {res_code}),
    ...(typeof res_desc === 'string' && {res_desc: printable(res_desc)}),
    // Any other would stop every later request.
    ...(typeof token === 'string' && isToken(token) && {token}),
    ...(typeof key === 'string' && {key}),
  };
};
