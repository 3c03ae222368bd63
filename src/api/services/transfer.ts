/*
 * Sends the requests that move money to a wallet, a PromptPay payee, a biller or a bank account.
 * Most routes come in pairs: an information request returns the fee and a reference, then a PIN
 * request sends that kind of reference back and gets the approval code and new balance. The field
 * lists below decide what each information request carries.
 */
import {pick} from '@/state/pick';
import type {Bank, TaxInvoice} from '@/state/records';
import {get, post} from '../client';
import {Paths} from '../paths';
import type {Fields, Parties, Text, Value} from './fields';

type Inquiry = Parties & {
  amount: string;
  note: string;
  fee: string;
  transaction_id: string;
  transaction_datetime: string;
  reference: string;
};

/** The reply of a request that has moved money. */
type Confirmation = Inquiry & {approval_code: string; balance: string | number};

/** Replies of the older pair of requests. */
type Detail = Omit<Inquiry, 'reference'> & {
  payee_phone: string;
  reference_no: string;
  id: string;
  createAt: string;
  approval_code: string;
  balanced: string;
};
type Receipt = Confirmation & {payee_phone: string; create_date: string; net: string; total: string};

/**
 * The base of the lists below. outside adds three fields to these six, and toBiller four more, so
 * a biller's order has thirteen; a name added here reaches the wallet, PromptPay and biller
 * requests together.
 */
const toAnyone = ['payer_wallet', 'payee_wallet', 'amount', 'note', 'currency_code', 'sub_type'] as const;
const outside = [...toAnyone, 'payee_type', 'channel', 'sender_type'] as const;
const toWallet = [...toAnyone, 'key'] as const;
const toPromptPay = [...outside, 'key'] as const;
const toBiller = [...outside, 'ref1', 'ref2', 'terminal_id', 'key'] as const;
/**
 * Stands apart from the others: without currency_code it does not fit filledIn, so a bank order's
 * note goes out exactly as given.
 */
const toBank = ['wallet_id', 'bank_code', 'payee_wallet', 'payee_name', 'amount', 'note', 'key'] as const;

/** An empty note goes out as a blank, a missing currency as baht. */
const filledIn = <Order extends {note: Text; currency_code: Text}>(order: Order) => ({
  ...order,
  note: order.note || ' ',
  currency_code: order.currency_code || 'thb',
});

export const transferApi = {
  // Fills an empty note by itself, since its body has no currency for filledIn to complete. Any
  // field of the reply's detail may be missing.
  transfer: (phone_no: Text, amount: Value, note: Text) =>
    post<{transaction_detail: Partial<Detail>}>(Paths.transactions.transfer, {phone_no, amount, note: note || ' '}),

  verify: (id: Value, reference_no: Text, pin_code: Text) =>
    post<Receipt>(Paths.transactions.transferConfirm, {id, reference_no, pin_code}),

  // Picks first and fills in afterwards, so an order without note and currency still leaves with "
  // " and "thb".
  transferTest: (order: Fields<typeof toWallet>) =>
    post<Inquiry>(Paths.transactions.transferTest, filledIn(pick(order, ...toWallet))),

  transferPin: (pin_code: Text, reference: Text, key: Text) =>
    post<Confirmation>(Paths.transactions.transferPin, {pin_code, reference, key}),

  transferInfoPromptPay: (order: Fields<typeof toPromptPay>) =>
    post<Inquiry>(Paths.transactions.transferInfoPromptPay, filledIn(pick(order, ...toPromptPay))),

  transferInfoPromptPayBillPayment: (order: Fields<typeof toBiller>) =>
    post<Inquiry>(Paths.transactions.transferInfoPromptPayTag30, filledIn(pick(order, ...toBiller))),

  // Unlike transferPin, this also names the sender_type, which the PromptPay information request
  // carries too.
  transferPromptPayPin: (pin_code: Text, reference: Text, sender_type: Text, key: Text) =>
    post<Confirmation>(Paths.transactions.transferPromptPayPin, {pin_code, reference, sender_type, key}),

  transferPromptPayTag30Pin: (pin_code: Text, reference: Text, sender_type: Text, key: Text) =>
    post<Confirmation>(Paths.transactions.transferPromptPayPinTag30, {pin_code, reference, sender_type, key}),

  transferBulkPaymentListBank: (wallet_id: Text) => post<{listbank: Bank[]}>(Paths.bulkpayment.listBank, {wallet_id}),

  transferBulkPaymenInfo: (order: Fields<typeof toBank>) =>
    post<Inquiry & {approval_code: string; total: string}>(Paths.bulkpayment.info, pick(order, ...toBank)),

  // The wallet is named again beside the reference, and the reply adds the tax invoice to the
  // usual confirmation.
  transferBulkPaymenConfirm: (wallet_id: Text, reference: Text, pin_code: Text, key: Text) =>
    post<Confirmation & {net: string; total: string; tax_invoice: TaxInvoice}>(Paths.bulkpayment.confirm, {
      wallet_id,
      reference,
      pin_code,
      key,
    }),

  getPrefixes: () => get<{prefixes: string}>(Paths.transactions.getPrefixes),

  checkSanctions: (payee_name: Text) =>
    post<{is_sanction: boolean; allow_to_process: boolean}>(Paths.bulkpayment.checkSanctions, {payee_name}),
};
