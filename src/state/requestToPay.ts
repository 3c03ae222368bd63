import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';

/** One user asks another for money. */
export interface RequestToPayEntry {
  requestId: string;
  createAt: string;
  expiryDate: string;
  amount: string;
  status: string;
  fromName: string;
  fromWalletId: string;
  toName: string;
  toWalletId: string;
  note: string;
  editable: boolean;
  ref1: string;
  ref2: string;
}

const texts = emptyTexts(
  'reference',
  'reference_no',
  'payer_name',
  'payer_wallet',
  'payee_name',
  'payee_wallet',
  'ref1',
  'ref2',
  'amount',
  'note',
  'transaction_datetime',
  'due_date',
);

interface RequestToPayState extends Result, Record<keyof typeof texts, string> {
  /** Made by the user. */
  rtp_request: RequestToPayEntry[];
  /** Addressed to the user. */
  rtp_payment: RequestToPayEntry[];
  /** Whoever pays may change the amount. */
  editable: boolean;
  fee?: string;
}

/** What the inquiry tells of a payment, and the confirmation once more. */
const movement = [
  'reference_no',
  'payer_name',
  'payer_wallet',
  'payee_name',
  'payee_wallet',
  'fee',
  'amount',
  'ref1',
  'ref2',
  'note',
] as const;

export const {
  initial: INITIAL_STATE,
  types: RequestToPayTypes,
  actions: RequestToPayActions,
  reducer: RequestToPayReducer,
} = defineSlice<RequestToPayState, {pin?: string; transaction_id: string}>()({
  initial: {...noResult, ...texts, rtp_request: [], rtp_payment: [], editable: false},
  rows: {
    requestToPayGetList: [[], noResult],
    requestToPayStoreList: [['rtp_request', 'rtp_payment'], store],
    requestToPayGetPayer: [['payer_wallet'], noResult],
    requestToPayStorePayer: [['payer_name', 'payer_wallet'], store],
    requestToPayCreate: [['payer_wallet', 'amount', 'due_date', 'note', 'editable', 'pin'], noResult],
    requestToPayStoreCreate: [
      [
        'reference_no',
        'payer_name',
        'payer_wallet',
        'payee_name',
        'payee_wallet',
        'amount',
        'note',
        'transaction_datetime',
        'due_date',
        'editable',
      ],
      store,
    ],
    requestToPayTransactionInquiry: [['transaction_id', 'payee_wallet', 'amount', 'note'], noResult],
    requestToPayStoreTransactionInquiry: [movement, store],
    requestToPayTransactionConfirm: [['pin', 'reference_no'], noResult],
    requestToPayStoreTransactionConfirm: [[...movement, 'transaction_datetime'], store],
    requestToPaySuccess: [[], {success: true}],
    requestToPayClearSuccess: [[], noResult],
    requestToPayError: [['error_message', 'error_code'], store],
    requestToPayClear: [[], reset],
  },
});
