import {pick} from '@/state/pick';
import {post} from '../client';
import {Paths} from '../paths';
import type {Fields, Parties, Text} from './fields';

type Payment = Parties & {amount: string; note: string; transaction_id: string; reference: string};

const prepared = ['payee_wallet', 'payer_wallet', 'amount', 'note'] as const;
const confirmed = [
  'pin_code',
  'transaction_id',
  'reference',
  'payer_wallet',
  'payee_wallet',
  'amount',
  'note',
] as const;

export const payToMerchantApi = {
  payToMerchant: (qrcode: Text) =>
    post<Parties & {payer_balance: string; net: string; fee: string; transaction_id: string; approval_code: string}>(
      Paths.transactions.payToMerchant,
      {qrcode},
    ),

  payToMerchantVerify: (order: Fields<typeof confirmed>) =>
    post<Payment & {transaction_datetime: string; approval_code: string}>(Paths.users.paymentPin, {
      ...pick(order, ...confirmed),
      note: order.note || ' ',
    }),

  paymented: (order: Fields<typeof prepared>) =>
    post<Payment>(Paths.users.payment, {...pick(order, ...prepared), note: order.note || ' '}),
};
