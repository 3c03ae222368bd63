import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';
import {pick} from './pick';
import type {RootState} from './root';

const payment = emptyTexts(
  'amount',
  'note',
  'payer_name',
  'payer_wallet',
  'payer_balance',
  'payee_name',
  'payee_wallet',
  'net',
  'fee',
  'reference',
  'transaction_id',
  'approval_code',
  'pin_code',
  'currency_code',
  'transaction_datetime',
  'title_head',
);

/** Nothing fills these. */
const unfilled = emptyTexts(
  'vat',
  'tax',
  'point',
  'stamp',
  'totaled',
  'balance',
  'total',
  'create_date',
  'payerId',
  'payeeId',
  'payer',
  'payerName',
  'payee',
  'payeeName',
  'id',
  'createAt',
  'date',
  'time',
  'transactionID',
  'refCode',
  'name',
  'referenceNo',
  'mobileNo',
  'currencyCode',
  'transactionTypeId',
  'reference_no',
  'balanced',
  'type',
  'payee_phone',
  'payee_number',
  'payer_phone',
  'payer_number',
  'HistoryId',
  'Acquirer',
  'ApprovalCode',
  'timeAt',
  'channel',
  'CreateDate',
  'transactionDate',
  'PayeewalletId',
  'PayerwalletId',
  'key',
  'ReferenceNo',
  'refNo',
  'transactionSubTypeName',
  'Payee',
  'Payer',
  'ProxyType',
  'sub_type',
  'transactionTime',
  'TransactionType',
);

type Texts = typeof payment & typeof unfilled;

interface PayToMerchantState extends Result, Texts {
  success_payment: boolean;
  Total: number;
}

export const {
  initial: INITIAL_STATE,
  types: PayToMerchantTypes,
  actions: PayToMerchantActions,
  reducer: PayToMerchantReducer,
} = defineSlice<PayToMerchantState, {qrcode: string; wallet_id: string}>()({
  initial: {...noResult, ...payment, ...unfilled, success_payment: false, Total: 0},
  rows: {
    payToMerchantStoreInfo: [['amount', 'note'], store],
    payToMerchantRequest: [['qrcode'], noResult],
    payToMerchantStoreResponse: [
      [
        'payer_name',
        'payer_wallet',
        'payer_balance',
        'payee_name',
        'payee_wallet',
        'net',
        'fee',
        'transaction_id',
        'approval_code',
      ],
      store,
    ],
    payToMerchantVerifyRequest: [[], noResult],
    payToMerchantStoreVerifyResponse: [
      [
        'pin_code',
        'transaction_id',
        'reference',
        'payer_wallet',
        'payee_wallet',
        'amount',
        'note',
        'currency_code',
        'payer_name',
        'payee_name',
        'transaction_datetime',
        'approval_code',
      ],
      store,
    ],
    payToMerchantSuccess: [[], {success: true}],
    // A success has stored the reply, which brings no PIN, over the one that was sent.
    payToMerchantError: [['error_message', 'error_code'], store, {pin_code: ''}],
    payToMerchantClear: [[], reset],
    paymentRequest: [
      ['payer_name', 'payer_wallet', 'payee_name', 'payee_wallet', 'amount', 'transaction_id', 'reference', 'note'],
    ],
    paymentResponse: [
      ['payer_name', 'payer_wallet', 'payee_name', 'payee_wallet', 'amount', 'transaction_id', 'reference', 'note'],
      (state, {note, ...paid}) => ({...state, ...paid}),
    ],
    paymentSuccess: [[], {success_payment: true}],
    paymentSetHead: [['title_head', 'payee_wallet', 'amount'], store],
    paymentWallet: [['wallet_id']],
    paymentClearSuccess: [[], noResult],
  },
});

export const getPayToMerchantVerifyParams = ({payToMerchant}: RootState) =>
  pick(payToMerchant, 'pin_code', 'transaction_id', 'reference', 'payer_wallet', 'payee_wallet', 'amount', 'note');
