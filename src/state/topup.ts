import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';
import {pick} from './pick';
import type {RootState} from './root';

const texts = emptyTexts(
  'amount',
  'note',
  'payer',
  'payee',
  'payee_name',
  'net',
  'id',
  'createAt',
  'otp',
  'terminal_id',
  'wallet_id',
  'local_transaction_date_time',
  'currency_code',
  'payer_name',
  'fee',
  'transaction_id',
  'trans_date',
  'ref_no',
  'reference',
  'verify_token',
  'user_id',
);

interface TopupState extends Result, Record<keyof typeof texts, string> {
  /** Of the wallet, after the top-up. */
  balance: string | number;
  approval_code?: string;
  total?: string;
  transaction_datetime?: string;
  vat?: string;
  payer_wallet?: string;
  topup_by?: string;
  tax?: string;
  /** The bank's own words on a refusal. */
  response_code?: string;
  response_msg?: string;
  success_topup?: boolean;
  title_head?: string;
  payee_id?: string;
}

interface Extra {
  pin_atm: string;
  phone_no: string;
  merchant_id: string;
}

export const {
  initial: INITIAL_STATE,
  types: TopupTypes,
  actions: TopupActions,
  reducer: TopupReducer,
} = defineSlice<TopupState, Extra>()({
  initial: {...noResult, ...texts, balance: ''},
  rows: {
    topupStoreInfo: [['amount', 'note'], store],
    topupRequest: [[], noResult],
    topupStoreResponse: [['fee']],
    topupVerifyRequest: [['pin_atm', 'amount']],
    topupOtpRequest: [['phone_no'], noResult],
    topupOtpVerify: [['otp'], noResult],
    topupOtpResend: [[], noResult],
    topupStoreOtpToken: [['user_id', 'verify_token', 'reference'], store],
    topupStoreVerifyResponse: [
      ['amount', 'approval_code', 'balance', 'reference', 'total', 'transaction_datetime', 'vat'],
      store,
    ],
    topupSuccess: [[], {success: true}],
    topupStoreSuccessInfo: [['ref_no', 'trans_date', 'amount'], store],
    topupError: [['error_message', 'error_code', 'response_code', 'response_msg'], store],
    topupClear: [[], reset],
    topupClearSuccess: [[], noResult],
    topupRequested: [
      [
        'terminal_id',
        'wallet_id',
        'amount',
        'transaction_id',
        'local_transaction_date_time',
        'currency_code',
        'merchant_id',
      ],
    ],
    topupResponse: [
      [
        'payer_name',
        'payer_wallet',
        'topup_by',
        'fee',
        'total',
        'transaction_datetime',
        'balance',
        'reference',
        'approval_code',
        'note',
        'transaction_id',
        'tax',
      ],
      store,
    ],
    topupResponseSuccess: [[], {success_topup: true}],
    topupSetHead: [['title_head', 'payee_id', 'amount'], store],
  },
});

export const getTopupParams = ({topup}: RootState) => pick(topup, 'amount', 'note');
export const getOtpParams = ({topup}: RootState) => pick(topup, 'user_id', 'verify_token', 'reference');
export const getTopupData = ({topup}: RootState) => ({
  ...pick(topup, 'terminal_id', 'wallet_id', 'amount', 'transaction_id', 'local_transaction_date_time'),
  currency_cod: topup.currency_code,
});
