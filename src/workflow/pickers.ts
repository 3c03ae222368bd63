/*
 * Cuts a transaction down to what its confirmation shows: names, wallets, phones and note go
 * through as they are, while the amounts pass `showAmount`, where a missing one becomes 0.00.
 */
import {pick} from '@/state/pick';
import {showAmount} from '@/util/money';

type Transaction = Partial<
  Record<
    | 'payer_name'
    | 'payer_wallet'
    | 'payer_phone'
    | 'payer_balance'
    | 'payee_name'
    | 'payee_wallet'
    | 'payee_phone'
    | 'net'
    | 'fee'
    | 'note',
    string
  >
>;

/** What a payment is confirmed by, its amounts written for people. */
export const pickTransactionConfirm = (body: Transaction) => ({
  ...pick(body, 'payer_name', 'payer_wallet', 'payer_phone', 'payee_name', 'payee_wallet', 'payee_phone', 'note'),
  payer_balance: showAmount(body.payer_balance),
  net: showAmount(body.net),
  fee: showAmount(body.fee),
});
