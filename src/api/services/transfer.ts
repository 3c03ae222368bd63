import type {Bank, TaxInvoice} from '@/state/records';
import {get, post} from '../client';
import {Paths} from '../paths';
import type {Parties, Text, Value} from './fields';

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

export const transferApi = {
  transfer: (phone_no: Text, amount: Value, note: Text) =>
    post<{transaction_detail: Partial<Detail>}>(Paths.transactions.transfer, {phone_no, amount, note: note || ' '}),

  verify: (id: Value, reference_no: Text, pin_code: Text) =>
    post<Receipt>(Paths.transactions.transferConfirm, {id, reference_no, pin_code}),

  transferTest: (
    payer_wallet: Text,
    payee_wallet: Text,
    amount: Value,
    note: Text,
    currency_code: Text,
    sub_type: Text,
    key: Text,
  ) =>
    post<Inquiry>(Paths.transactions.transferTest, {
      payer_wallet,
      payee_wallet,
      amount,
      note: note || ' ',
      currency_code: currency_code || 'thb',
      sub_type,
      key,
    }),

  transferPin: (pin_code: Text, reference: Text, key: Text) =>
    post<Confirmation>(Paths.transactions.transferPin, {pin_code, reference, key}),

  transferInfoPromptPay: (
    payer_wallet: Text,
    payee_wallet: Text,
    amount: Value,
    note: Text,
    currency_code: Text,
    sub_type: Text,
    payee_type: Text,
    channel: Text,
    sender_type: Text,
    key: Text,
  ) =>
    post<Inquiry>(Paths.transactions.transferInfoPromptPay, {
      payer_wallet,
      payee_wallet,
      amount,
      note: note || ' ',
      currency_code: currency_code || 'thb',
      sub_type,
      payee_type,
      channel,
      sender_type,
      key,
    }),

  transferInfoPromptPayBillPayment: (
    payer_wallet: Text,
    payee_wallet: Text,
    amount: Value,
    note: Text,
    currency_code: Text,
    sub_type: Text,
    payee_type: Text,
    channel: Text,
    sender_type: Text,
    ref1: Text,
    ref2: Text,
    terminal_id: Text,
    key: Text,
  ) =>
    post<Inquiry>(Paths.transactions.transferInfoPromptPayTag30, {
      payer_wallet,
      payee_wallet,
      amount,
      note: note || ' ',
      currency_code: currency_code || 'thb',
      sub_type,
      payee_type,
      channel,
      sender_type,
      ref1,
      ref2,
      terminal_id,
      key,
    }),

  transferPromptPayPin: (pin_code: Text, reference: Text, sender_type: Text, key: Text) =>
    post<Confirmation>(Paths.transactions.transferPromptPayPin, {pin_code, reference, sender_type, key}),

  transferPromptPayTag30Pin: (pin_code: Text, reference: Text, sender_type: Text, key: Text) =>
    post<Confirmation>(Paths.transactions.transferPromptPayPinTag30, {pin_code, reference, sender_type, key}),

  transferBulkPaymentListBank: (wallet_id: Text) => post<{listbank: Bank[]}>(Paths.bulkpayment.listBank, {wallet_id}),

  transferBulkPaymenInfo: (
    wallet_id: Text,
    bank_code: Text,
    payee_wallet: Text,
    payee_name: Text,
    amount: Value,
    note: Text,
    key: Text,
  ) =>
    post<Inquiry & {approval_code: string; total: string}>(Paths.bulkpayment.info, {
      wallet_id,
      bank_code,
      payee_wallet,
      payee_name,
      amount,
      note,
      key,
    }),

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
