import type {Reply} from '@/api/reply';
import {pick} from '@/state/pick';
import {formatFromDatetime} from '@/util/dates';
import {showAmount} from '@/util/money';

type Fields<Name extends string> = Partial<Record<Name, string>>;

type Transaction = Fields<
  | 'payer_name'
  | 'payer_wallet'
  | 'payer_phone'
  | 'payer_balance'
  | 'payee_name'
  | 'payee_wallet'
  | 'payee_phone'
  | 'net'
  | 'fee'
  | 'note'
>;

/** How the server answered, without the operation's own fields. */
export const pickApi = (body: Reply) => pick(body, 'res_code', 'res_desc');

/** What a payment is confirmed by, its amounts written for people. */
export const pickTransactionConfirm = (body: Transaction) => ({
  ...pick(body, 'payer_name', 'payer_wallet', 'payer_phone', 'payee_name', 'payee_wallet', 'payee_phone', 'note'),
  payer_balance: showAmount(body.payer_balance),
  net: showAmount(body.net),
  fee: showAmount(body.fee),
});

/** What the slip of a payment shows. */
export const pickTransactionSlip = (body: Transaction & Fields<'create_date' | 'reference'>) => ({
  ...pickTransactionConfirm(body),
  create_date: formatFromDatetime(body.create_date),
  reference: body.reference,
});
