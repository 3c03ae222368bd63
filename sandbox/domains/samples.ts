/*
 * Builds POST operations from a table of paths and reply fields, each for a logged-in member and
 * without reading the request.
 */
import {serverTime} from '../clock';
import {member, type Operations, ok} from '../service';

/**
 * Spread into the transfer reply beside its own id and reference_no, and used whole as the reply
 * of its confirmation.
 */
const somebody = {
  payer_name: 'SOMCHAI JAIDEE',
  payer_wallet: '999000123456789',
  payee_name: 'TEST SHOP',
  payee_wallet: '010000000000009',
  amount: '100.00',
  fee: '0.00',
  note: '',
  transaction_id: 'T1',
  reference: '100001',
  approval_code: '123456',
};
const code = {user_id: 'U812345678', verify_token: 'V1', reference: '1234'};

/** Operations that nothing in the client leads to: they answer always the same and move no money. */
const samples: Record<string, object> = {
  '/api/v1/wallet/transactions/transfer': {transaction_detail: {id: '1', reference_no: '100001', ...somebody}},
  '/api/v1/wallet/transactions/transfer/confirm': somebody,
  '/api/v1/wallet/transactions/cash_out_withdraw': {},
  '/api/v1/wallet/transactions/cash_out_withdraw/otp': {...code, historyid: '1', referenceNo: '100001'},
  '/api/v1/wallet/transactions/cash_out_withdraw/confirm': {
    reference: '100001',
    create_date: serverTime(),
    fee: '0.00',
    balance: '5000.00',
  },
  '/api/v1/wallet/topup/register': {debitUrl: '/mobile/terms/debit'},
};

/**
 * The table is filled once, when the module loads, so create_date in it is the time of loading and
 * not of the request.
 */
export const sampleReplies: Operations = Object.fromEntries(
  Object.entries(samples).map(([path, fields]) => [`POST ${path}`, member(() => ok(fields))]),
);
