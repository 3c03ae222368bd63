import type {PromptPayPayeeType} from '@/util/qrPayment';
import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';
import {pick} from './pick';
import type {Bank, TaxInvoice} from './records';
import type {RootState} from './root';

const chosenBank = emptyTexts('bulkBankNameTH', 'bulkBankNameEN', 'bulkBankURL', 'bulkBankCode');

/** What belongs to one movement of money and is emptied before the next is entered. */
const entry = emptyTexts(
  'mobileNo',
  'mobile',
  'amount',
  'note',
  'name',
  'total',
  'pin',
  'transferFrom',
  'fee',
  'referenceNo',
  'id',
  'createAt',
  'date',
  'reference_no',
  'pin_code',
  'data_barcode',
  'amount_barcode',
  'payer_wallet',
  'payee_name',
  'payee_phone',
  'payee_wallet',
  'approval_code',
  'net',
);

/** What the inquiry gives and the confirmation needs. */
const inquiry = emptyTexts('balanced', 'transaction_id', 'reference', 'transaction_datetime');

/** The PIN is held no longer than its request runs, however that ends. */
const noPin = {pin_code: ''};

type Texts = typeof chosenBank & typeof entry & typeof inquiry;

/** Whether the payee was typed in or scanned. */
type PromptPaySenderType = 'E' | 'S';
type ScanPayeeKind = 'WALLET' | 'PROMPTPAY';

interface TransferState extends Result, Texts {
  payer_name?: string;
  create_date?: string;
  balance?: string | number;
  currency_code?: string;
  sub_type?: string;
  payee_type?: PromptPayPayeeType | '';
  channel?: string;
  /** The confirmation panel is open. */
  showmodal: boolean;
  /** The money of a scanned code or a PromptPay transfer is on its way. */
  scanSuccess: boolean;
  openTermCon: boolean;
  listBank: Bank[];
  /** Ask the form behind to empty its payee field. */
  clearEwallet: boolean;
  clearPromptPay: boolean;
  sender_type: PromptPaySenderType | '';
  /** Of the payee that was scanned last. */
  typeScan: ScanPayeeKind | '';
  typePromptPay: PromptPayPayeeType | '';
  tax_invoice: TaxInvoice;
  checkSanctionSuccess: boolean;
  is_sanction?: boolean;
  allow_to_process?: boolean;
}

/** What inquiry and confirmation tell of a movement. */
const movement = [
  'payer_wallet',
  'payee_wallet',
  'amount',
  'note',
  'payer_name',
  'payee_name',
  'transaction_id',
  'reference',
  'transaction_datetime',
  'approval_code',
] as const;

export const {
  initial: INITIAL_STATE,
  types: TransferTypes,
  actions: TransferActions,
  reducer: TransferReducer,
} = defineSlice<TransferState, {typeQr: string; typebarcode: string}>()({
  initial: {
    ...noResult,
    ...entry,
    ...inquiry,
    ...chosenBank,
    showmodal: false,
    scanSuccess: false,
    openTermCon: false,
    listBank: [],
    clearEwallet: false,
    clearPromptPay: false,
    sender_type: '',
    typeScan: '',
    typePromptPay: '',
    tax_invoice: {},
    checkSanctionSuccess: false,
  },
  rows: {
    transferStoreInfo: [['mobileNo', 'amount', 'note'], store],
    transferInfoQrcode: [
      ['mobileNo', 'amount', 'typeQr'],
      (state, {mobileNo, amount}) => ({...state, mobileNo, amount}),
    ],
    transferStoreTotal: [['total'], store],
    transferRequest: [['mobileNo', 'amount', 'note'], noResult],
    transferStoreDetail: [
      [
        'payee_name',
        'payee_phone',
        'amount',
        'note',
        'fee',
        'reference_no',
        'id',
        'createAt',
        'approval_code',
        'payer_wallet',
        'payee_wallet',
        'balanced',
      ],
      store,
    ],
    transferStoreSuccess: [
      [
        'payer_name',
        'payer_wallet',
        'payee_name',
        'payee_wallet',
        'payee_phone',
        'note',
        'approval_code',
        'create_date',
        'net',
        'fee',
        'total',
        'balance',
      ],
      store,
    ],
    transferPin: [['pin_code', 'amount'], store],
    transferPromptPayPin: [['pin_code', 'amount'], store],
    transferVerifyRequest: [['id', 'reference_no'], noResult],
    transferBarcode: [['data_barcode', 'amount_barcode', 'typebarcode']],
    transferSuccess: [[], {success: true}, noPin],
    transferError: [['error_message', 'error_code'], store, noPin],
    transferClear: [[], reset],
    transferClearRequest: [
      [],
      noResult,
      entry,
      chosenBank,
      {payer_name: '', showmodal: false, openTermCon: false, checkSanctionSuccess: false, listBank: []},
    ],
    showmodalTransfer: [['showmodal'], store],
    transferTestInfo: [['payer_wallet', 'payee_wallet', 'amount', 'note', 'currency_code', 'sub_type'], store],
    transferInfoPromptpay: [
      ['payer_wallet', 'payee_wallet', 'amount', 'note', 'currency_code', 'sub_type', 'payee_type', 'channel'],
      store,
    ],
    transferName: [movement, store],
    transferInfoPromptPayName: [[...movement, 'fee'], store],
    transferClearSuccess: [
      [],
      noResult,
      {scanSuccess: false, checkSanctionSuccess: false, is_sanction: false, allow_to_process: false},
    ],
    transferScanSetData: [['payee_wallet', 'amount'], store],
    transferScanSuccess: [[], {scanSuccess: true}, noPin],
    transferScanError: [['error_message', 'error_code'], store],
    transferScanPin: [['pin_code'], store],
    transferBulkPaymentSaveBank: [['bulkBankNameTH', 'bulkBankNameEN', 'bulkBankCode', 'bulkBankURL'], store],
    transferBulkPaymentClear: [[], chosenBank],
    transferBulkPaymentOpenTermCon: [['openTermCon'], store],
    transferBulkPaymentListBank: [[]],
    transferBulkPaymentStoreListBank: [['listBank'], store],
    transferBulkPaymentRequest: [['payer_wallet', 'bulkBankCode', 'payee_wallet', 'payee_name', 'amount', 'note']],
    transferBulkPaymentStoreRequest: [
      [
        'payer_wallet',
        'payee_wallet',
        'amount',
        'note',
        'payer_name',
        'payee_name',
        'fee',
        'net',
        'total',
        'transaction_id',
        'reference',
        'transaction_datetime',
        'approval_code',
      ],
      store,
    ],
    transferBulkPaymentConfirmPinRequest: [['payer_wallet', 'pin_code', 'reference']],
    transferBulkPaymentStoreReference: [['reference'], store],
    transferEwalletClear: [['clearEwallet'], store],
    transferPromptPayClear: [['clearPromptPay'], store],
    transferPromptPaySetSenderType: [['sender_type'], store],
    transferScanSetTypeScan: [['typeScan'], store],
    transferScanSetTypePromptPay: [['typePromptPay'], store],
    transferRequestGetPrefixes: [[]],
    transferTaxInvoiceStore: [['tax_invoice'], store],
    transferTaxInvoiceClear: [[], {tax_invoice: {}}],
    checkSanctionsRequest: [['payee_name'], store],
    checkSanctionsStoreRequest: [['is_sanction', 'allow_to_process'], store],
    checkSanctionsSuccess: [[], {checkSanctionSuccess: true}],
  },
});

export const gettransferPin = ({transfer}: RootState) => pick(transfer, 'pin_code', 'reference');
export const getWalletId = ({authen}: RootState) => pick(authen, 'wallet_id');
export const getNewFlag = ({transfer}: RootState) => pick(transfer, 'sender_type');
export const getPromptPayType = ({transfer}: RootState) => transfer.payee_type;
