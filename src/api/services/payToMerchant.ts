import {post} from '../client';
import {Paths} from '../paths';
import type {Parties, Text, Value} from './fields';

type Payment = Parties & {amount: string; note: string; transaction_id: string; reference: string};

export const payToMerchantApi = {
  payToMerchant: (qrcode: Text) =>
    post<Parties & {payer_balance: string; net: string; fee: string; transaction_id: string; approval_code: string}>(
      Paths.transactions.payToMerchant,
      {qrcode},
    ),

  payToMerchantVerify: (
    pin_code: Text,
    transaction_id: Text,
    reference: Text,
    payer_wallet: Text,
    payee_wallet: Text,
    amount: Value,
    note: Text,
  ) =>
    post<Payment & {transaction_datetime: string; approval_code: string}>(Paths.users.paymentPin, {
      pin_code,
      transaction_id,
      reference,
      payer_wallet,
      payee_wallet,
      amount,
      note: note || ' ',
    }),

  paymented: (payee_wallet: Text, payer_wallet: Text, amount: Value, note: Text) =>
    post<Payment>(Paths.users.payment, {payee_wallet, payer_wallet, amount, note: note || ' '}),
};
