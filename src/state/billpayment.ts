/*
 * Holds what a bill payment or phone top-up gathers between the form or scan and the receipt.
 * Inquiry and confirm requests only wipe earlier outcomes here, since their arguments are for
 * workers; the matching store rows then write the reply into fields that the billers share. An
 * inquiry thus leaves a reference in the slice, and the confirm actions take a reference together
 * with the PIN. Because the fields are shared, a new bill overwrites the one before it, and
 * BillpaymentClear empties the bill while the last result, the activation, the invoice and the
 * price and package lists stay.
 */
import {defineSlice, emptyTexts, noResult, type Result, store} from './defineSlice';
import {pick} from './pick';
import type {TaxInvoice} from './records';
import type {RootState} from './root';

/** Someone whose bills can be paid. */
export interface BillpayChannel {
  /** For example "AIS", "PEA" or "LOAN". */
  code: string;
  isActive: boolean;
  /** Why it is closed. */
  reasonTH: string;
  reasonEN: string;
  service: {key: string; nameTH: string; nameEN: string; status: boolean}[];
}

/** One line of a bill: a debt to an electricity authority, or a package of a mobile operator. */
export interface BillLine {
  /** "FA" a month's electricity, "FC" and "F1" what a disconnection costs. */
  debt_type?: string;
  /** Year of the Buddhist era and month in six digits. */
  bill_period?: string;
  /**
   * May be text, so convert it before adding: '100' + 20 gives '10020', not 120.
   */
  total_pay?: string | number;
  total_interest_amount?: string | number;
  package?: {package_name?: string};
}

/** The amounts that a number can be topped up with, in baht. */
export interface TopupPriceList {
  /** Those that most people take. */
  hotkeys?: number[];
  prices?: number[];
}

/** Its numbers go back to the server as they came. */
export interface InternetPackage {
  package_id: string | number;
  name: string;
  short_desc: string;
  /** Days. */
  validity: number;
  total_pay: string | number;
  vat: string | number;
}

export interface PackageCategory {
  name: string;
  packages: InternetPackage[];
}

/**
 * Each name becomes a field that starts as '' and, through the keys of this record, a string in
 * the state type, so a new text needs no second declaration. No row writes pin_code, although it
 * has a field: the rows that take a PIN leave it in the action.
 */
const texts = emptyTexts(
  'message',
  'biller_id',
  'loan_biller_id',
  'billerType',
  'biller_name',
  'biller_ac',
  'ref_no1',
  'ref_no2',
  'input_amount',
  'terminal_id',
  'fix',
  'amount',
  'note',
  'currency_code',
  'payer_name',
  'payer_wallet',
  'payee_name',
  'payee_wallet',
  'fee',
  'total',
  'reference',
  'pin_code',
  'transaction_datetime',
  'customer_id',
  'customer_name',
  'customer_address',
  'bill_status',
  'input_customer_id_pea',
  'input_customer_id_mea',
  'warning_message_th',
  'warning_message_en',
  // Nothing fills or reads what follows.
  'Billpayment_wallet',
  'Billpayment_name',
  'wallet_id',
  'Billpayment_type',
  'Billpayment_id',
  'idInfo',
  'nameInfo',
  'numberInfo',
  'typeInfo',
  'typeID',
  'idInfoPP',
  'nameInfoPP',
  'numberInfoPP',
  'typeInfoPP',
  'typeIDPP',
);

/**
 * The text fields come from the keys of texts. Amount is taken out and declared anew because it
 * starts as '' but may also be stored as a number.
 */
interface BillpaymentState extends Result, Omit<Record<keyof typeof texts, string>, 'amount'> {
  amount: string | number;
  list_channel_billpay: BillpayChannel[];
  /** The user may pay bills. Missing while it is asked for. */
  activation_billpayment?: boolean;
  /**
   * Starts as '' but is removed by BillpaymentRequest, so readers meet both '' and undefined.
   */
  selectType?: string;
  /**
   * An empty record means that there is no invoice. It outlives BillpaymentClear and goes with the
   * next request that applies noInvoice, or with billpaymentTaxInvoiceClear.
   */
  tax_invoice: TaxInvoice;
  /** The confirmation panel is open. */
  showmodal: boolean;
  /** Scanned references, or a scanned customer number, wait to be taken into the form. */
  checkScan: boolean;
  /**
   * Goes back to false in the same step that empties input_customer_id_pea. The MEA pair has its
   * own fields, so clearing one form leaves the other alone.
   */
  action_pea: boolean;
  action_mea: boolean;
  /** Asks the form to empty itself. */
  clear: boolean;
  details: BillLine[];
  notes: string[];
  /**
   * Starts as {}, so both of its lists can be missing until prices are stored, and
   * BillpaymentClear keeps it.
   */
  list_prices: TopupPriceList;
  list_package: PackageCategory[];
}

/**
 * Arguments that the state has no field for. A row that names one cannot use store, which the
 * types refuse; BillpaymentRequest therefore takes bill_type out before it spreads the rest into
 * the state.
 */
interface Extra {
  bill_type: string;
  phone_no: string;
  type_action: string;
  package_id: string | number;
  trans_fee: string | number;
}

/**
 * As an effect this is spread over the state: the last outcome and invoice go, so an earlier
 * payment's invoice cannot appear beside the new one, and other fields stay.
 */
const noInvoice = {...noResult, tax_invoice: {}};
/**
 * Starts an electricity inquiry. With the reference emptied, a failed inquiry leaves no earlier
 * bill's reference behind to be confirmed. The invoice stays until the confirm request drops it.
 */
const noInquiry = {...noResult, reference: '', warning_message_th: '', warning_message_en: ''};

/**
 * Creators take arguments by position, so the order counts: in BillpaymentStore these are the
 * third to sixth. Swapping two would mix up payer and payee without a type error, as they are all
 * strings. The const assertion keeps the literal names that the rows are checked against.
 */
const parties = ['payer_name', 'payer_wallet', 'payee_name', 'payee_wallet'] as const;
const customer = ['customer_id', 'customer_name', 'customer_address', 'bill_status', 'details', 'notes'] as const;
/**
 * When stored through from, a name that the reply lacks gets its initial value: without notes the
 * field becomes [], not the notes of the previous bill.
 */
const electricityBill = ['reference', ...parties, 'fee', 'amount', 'total', ...customer] as const;
/**
 * Total is left out, so the one from the inquiry survives the confirmation; if it were named, a
 * reply without it would put '' back through from. Later positions shift by one: customer_id is
 * ninth in electricityBill but eighth here.
 */
const electricityReceipt = ['reference', ...parties, 'fee', 'amount', ...customer, 'transaction_datetime'] as const;
/**
 * Customer name and address are not named, so storing an operator's bill does not touch those
 * fields.
 */
const operatorBill = [
  'reference',
  ...parties,
  'fee',
  'amount',
  'total',
  'customer_id',
  'bill_status',
  'details',
  'notes',
] as const;
/**
 * Names total, unlike the electricity receipt, so the confirmation replaces it too. The first
 * twelve arguments match operatorBill, and the time comes thirteenth.
 */
const operatorReceipt = [...operatorBill, 'transaction_datetime'] as const;

/**
 * Action types are the row names in capitals, so two rows that differ only in the case of their
 * first letter would share a type, and the later would win. BillpaymentScanSetData drops
 * billerType and BillpaymentRequest drops biller_id before spreading, so those fields keep their
 * values. BillpaymentClear keeps success and the error; BillpaymentClearSuccess is what forgets
 * them.
 */
export const {
  initial: INITIAL_STATE,
  types: BillpaymentTypes,
  actions: BillpaymentActions,
  reducer: BillpaymentReducer,
} = defineSlice<BillpaymentState, Extra>()({
  initial: {
    ...noResult,
    ...texts,
    list_channel_billpay: [],
    activation_billpayment: false,
    selectType: '',
    tax_invoice: {},
    showmodal: false,
    checkScan: false,
    action_pea: false,
    action_mea: false,
    clear: false,
    details: [],
    notes: [],
    list_prices: {},
    list_package: [],
  },
  rows: {
    BillpaymentScanSetDataForQrPromptpay: [
      ['billerType', 'biller_name', 'biller_ac', 'ref_no1', 'ref_no2', 'input_amount', 'terminal_id'],
      store,
    ],
    BillpaymentScanSetData: [
      ['billerType', 'biller_id', 'ref_no1', 'ref_no2', 'fix'],
      (state, {billerType, ...bill}) => ({...state, ...bill}),
    ],
    BillpaymentRequest: [
      ['bill_type', 'biller_id', 'ref_no1', 'ref_no2', 'amount', 'note', 'currency_code'],
      (state, {bill_type, biller_id, ...bill}) => ({...state, ...bill}),
      noResult,
      {selectType: undefined},
    ],
    BillpaymentStore: [['amount', 'biller_id', ...parties, 'ref_no1', 'ref_no2', 'fee', 'reference'], store],
    showmodalBillpayment: [['showmodal'], store],
    BillpaymentPin: [['pin_code', 'reference'], (state, {reference}) => ({...state, reference})],
    BillpaymentSetType: [['selectType'], store],
    BillpaymentStoreSuccess: [
      [...parties, 'fee', 'ref_no1', 'ref_no2', 'reference', 'total', 'amount', 'transaction_datetime', 'biller_id'],
      store,
    ],
    // A scanned bill may put another biller into `biller_id`.
    BillpaymentStoreBillerId: [
      ['biller_id'],
      (state, {biller_id}) => ({...state, biller_id, loan_biller_id: biller_id}),
    ],
    BillpaymentStoreBillerIdRequest: [['billerType'], store],
    BillpaymentSuccess: [[], {success: true}],
    BillpaymentError: [['error_message', 'error_code'], store],
    BillpaymentClear: [
      [],
      (state, _given, initial) => ({
        ...initial,
        ...pick(
          state,
          'success',
          'error_message',
          'error_code',
          'activation_billpayment',
          'tax_invoice',
          'list_prices',
          'list_package',
        ),
      }),
    ],
    BillpaymentClearSuccess: [[], noResult],
    BillpaymentCheckScan: [['checkScan'], store],
    BillpaymentClearData: [['clear'], store],
    BillpaymentStoreReference: [['reference'], store],
    BillpaymentStoreReferenceNumber: [['ref_no1', 'ref_no2'], store],
    billpaymentSetActivationBillpayment: [['activation_billpayment'], store],
    billpaymentGetActivationRequest: [[], {activation_billpayment: undefined}],
    billpaymentWarningMessage: [['warning_message_th', 'warning_message_en'], store],
    billpaymentGetChannelListRequest: [[], noInvoice],
    billpaymentGetChannelListStore: [['list_channel_billpay', 'message'], store],

    billpaymentInputActionCustomerIdPEA: [['action_pea'], store],
    billpaymentInputStoreCustomerIdPEA: [['input_customer_id_pea'], store],
    billpaymentInputClearCustomerIdPEA: [[], {action_pea: false, input_customer_id_pea: ''}],
    billpaymentRequestInquiryPEA: [['customer_id'], noInquiry],
    billpaymentStoreInquiryPEA: [electricityBill, store],
    billpaymentRequestConfirmPEA: [['reference', 'pin_code'], noInvoice],
    billpaymentStoreConfirmPEA: [electricityReceipt, store],

    billpaymentInputActionCustomerIdMEA: [['action_mea'], store],
    billpaymentInputStoreCustomerIdMEA: [['input_customer_id_mea'], store],
    billpaymentInputClearCustomerIdMEA: [[], {action_mea: false, input_customer_id_mea: ''}],
    billpaymentRequestInquiryMEA: [['customer_id'], noInquiry],
    billpaymentStoreInquiryMEA: [electricityBill, store],
    billpaymentRequestConfirmMEA: [['reference', 'pin_code'], noInvoice],
    billpaymentStoreConfirmMEA: [electricityReceipt, store],

    billpaymentTaxInvoiceStore: [['tax_invoice'], store],
    billpaymentTaxInvoiceClear: [[], {tax_invoice: {}}],

    billpaymentGetPriceRequest: [['phone_no', 'type_action'], noInvoice],
    billpaymentGetPriceStore: [['list_prices'], store],

    billpaymentAisTopupInquiryRequest: [['phone_no', 'amount'], noInvoice],
    billpaymentAisTopupInquiryStore: [operatorBill, store],
    billpaymentAisTopupConfirmRequest: [['reference', 'pin_code'], noInvoice],
    billpaymentAisTopupConfirmStore: [operatorReceipt, store],

    billpaymentAisGetPackageRequest: [['phone_no'], noInvoice],
    billpaymentAisGetPackageStore: [['list_package'], store],
    billpaymentAisPackageInquiryRequest: [['phone_no', 'amount', 'package_id', 'trans_fee'], noInvoice],
    billpaymentAisPackageInquiryStore: [operatorBill, store],
    billpaymentAisPackageConfirmRequest: [['reference', 'pin_code'], noInvoice],
    billpaymentAisPackageConfirmStore: [operatorReceipt, store],

    billpaymentAisIntenetInquiryRequest: [['phone_no'], noInvoice],
    billpaymentAisIntenetInquiryStore: [operatorBill, store],
    billpaymentAisIntenetConfirmRequest: [['reference', 'pin_code'], noInvoice],
    billpaymentAisIntenetConfirmStore: [operatorReceipt, store],

    billpaymentAisBillerInquiryRequest: [['phone_no'], noInvoice],
    billpaymentAisBillerInquiryStore: [operatorBill, store],
    billpaymentAisBillerConfirmRequest: [['reference', 'pin_code'], noInvoice],
    billpaymentAisBillerConfirmStore: [operatorReceipt, store],

    billpaymentTrueMoveTopupInquiryRequest: [['phone_no', 'amount'], noInvoice],
    billpaymentTrueMoveTopupInquiryStore: [operatorBill, store],
    billpaymentTrueMoveTopupConfirmRequest: [['reference', 'pin_code'], noInvoice],
    billpaymentTrueMoveTopupConfirmStore: [operatorReceipt, store],

    billpaymentTrueMoveGetPackageRequest: [['phone_no'], noInvoice],
    billpaymentTrueMoveGetPackageStore: [['list_package'], store],
    billpaymentTrueMovePackageInquiryRequest: [['phone_no', 'amount', 'package_id', 'trans_fee'], noInvoice],
    billpaymentTrueMovePackageInquiryStore: [operatorBill, store],
    billpaymentTrueMovePackageConfirmRequest: [['reference', 'pin_code'], noInvoice],
    billpaymentTrueMovePackageConfirmStore: [operatorReceipt, store],

    billpaymentDtacTopupInquiryRequest: [['phone_no', 'amount'], noInvoice],
    billpaymentDtacTopupInquiryStore: [operatorBill, store],
    billpaymentDtacTopupConfirmRequest: [['reference', 'pin_code'], noInvoice],
    billpaymentDtacTopupConfirmStore: [operatorReceipt, store],
  },
});

/**
 * Reads the wallet from the authen slice, because the wallet_id of this slice stays ''.
 */
export const getWalletId = ({authen}: RootState) => pick(authen, 'wallet_id');
/**
 * Gives billerType, not biller_id, which comes from getBillerRedux.
 */
export const getBillerIdForRedux = ({billpayment}: RootState) => pick(billpayment, 'billerType');
export const getListChannalbillPayforRedux = ({billpayment}: RootState) => pick(billpayment, 'list_channel_billpay');
export const getBillerRedux = ({billpayment}: RootState) => pick(billpayment, 'ref_no1', 'ref_no2', 'biller_id');
export const getTerminalId = ({billpayment}: RootState) => billpayment.terminal_id;
