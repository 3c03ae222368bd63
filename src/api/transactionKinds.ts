// The server's vocabulary of money movements. Codes are compared as they stand: "0105" is neither 105 nor "105". Odd
// spellings are part of the vocabulary.

export const TransactionStatusType = {
  Approve: 'APPROVE',
  Void: 'VOID',
} as const;

/**
 * These digits reappear in the four-digit codes below: "0105" is CASHIN "01" followed by WALLET
 * "05", and "0206" is CASHOUT with PROMPTPAY. The second half cannot always be looked up here,
 * though: "0415" is PAYMENT_MEA while "15" alone is ADJUST, and "17" has no entry. Compare the
 * whole code instead of taking it apart.
 */
export const TransactionTypeId = {
  CASHIN: '01',
  CASHOUT: '02',
  TOPUP: '03',
  PAYMENT: '04',
  WALLET: '05',
  PROMPTPAY: '06',
  ATM: '12',
  DISBURST: '13',
  MEA: '14',
  ADJUST: '15',
} as const;

/** The first two digits are the group (cash in, cash out, top-up, payment), the last two the channel within it. */
export const TransactionSubTypeId = {
  CREATE_REQUEST_TO_PAY: 'CREATE_REQUEST_TO_PAY',
  CASH_IN_WALLET: '0105',
  CASH_IN_PROMPTPAY: '0106',
  CASH_IN_ATM: '0112',
  CASH_IN_DISBURST: '0113',
  CASH_IN_ADJUST_IN: '0115',
  CASH_IN_ADJUST_COLLATERAL: '0116',
  CASH_IN_PROMPTPAY_TAG30: '0117',
  CASH_IN_MERCHANT_SETTLEMENT: '0119',
  CASH_IN_ADJUST_POINT: '0123',
  ADJUST_WALLET_IN_CANCEL_MEA: '0124',
  CASH_OUT_WALLET: '0205',
  CASH_OUT_PROMPTPAY: '0206',
  CASH_OUT_LOAN_DISBUTSEMENT_BRAVIK: '0207',
  CASH_OUT_FEE_CASH_CARD: '0210',
  CASH_OUT_CASH_CARD: '0211',
  CASH_OUT_ADJUST_WELLAET: '0215',
  CASH_OUT_ADJUST_COLLATERAL: '0216',
  CASH_OUT_SETTLE_LOAN: '0217',
  CASH_OUT_SETTLE_PROMPTPAY: '0218',
  CASH_OUT_BULK_PAYMENT: '0219',
  CASH_OUT_PROMPTPAY_TAG30_ON_US: '0221',
  CASH_OUT_LOAN_REVIVING_BRAVIK: '0222',
  CASH_OUT_REQUEST_TO_PAY: '0224',
  CASH_OUT_PROMPTPAY_TAG30_OF_US: '0225',
  CASH_OUT_RTP_WALLET: '0228',
  CASH_OUT_RTP_BRAVIK_LOAN: '0229',
  CASH_OUT_ADJUST_POINT: '0232',
  TOP_UP_WALLET: '0305',
  TOP_UP_PROMPTPAY: '0306',
  TOP_UP_LOAN_DISBUTSEMENT_BRAVIK: '0307',
  TOP_UP_ATM_OR_BANK_AHOTHER: '0308',
  TOP_UP_COUNTER_SERVICE_OR_MERCHANT_AHOTHER: '0309',
  TOP_UP_LOAN_REVIVING_BRAVIK: '0310',
  TOP_UP_ATM: '0312',
  CASH_BACK: '0314',
  TOP_UP_BILLPAY_AIS: '0317',
  TOP_UP_BILLPAY_DTAC: '0318',
  TOP_UP_BILLPAY_TRUEMOVE: '0319',
  LAK_LUN_RUB: '0323',
  PAYMENT_WALLET: '0405',
  PAYMENT_PROMPTPAY: '0406',
  PAYMENT_PEA: '0414',
  PAYMENT_MEA: '0415',
  PAYMENT_PACKAGE_AIS: '0418',
  PAYMENT_BILLPAYMENT_AIS: '0419',
  PAYMENT_FIBER_AIS: '0420',
  PAYMENT_PACKAGE_TRUEMOVE: '0421',
  PAYMENT_BILLPAY_AIS: '0426',
  PAYMENT_BILLPAY_DTAC: '0427',
  PAYMENT_BILLPAY_TRUEMOVE: '0428',
} as const;

/**
 * Kinds known by a word instead of digits. Key and value may differ, as with TOPUP and "TOP_UP",
 * so compare with the value. PAYMENT here is "PAYMENT", whereas TransactionTypeId.PAYMENT is "04".
 */
export const TransactionTypes = {
  REDEEM: 'REDEEM',
  PAYMENT: 'PAYMENT',
  CASH_IN: 'CASH_IN',
  TRANSFER: 'TRANSFER',
  EWALLET: 'EWALLET',
  PROMPTPAY: 'PROMPTPAY',
  PROMPTPAY_TAG30: 'PROMPTPAY_TAG30',
  TOPUP: 'TOP_UP',
  USE_CREDIT: 'USE_CREDIT',
  LOAN_REPAYMENT: 'LOAN_REPAYMENT',
  REDEEM_POINT: 'REDEEM_POINT',
} as const;

/**
 * The union of a table's values. It depends on the tables' "as const": without it the values would
 * widen to string, and SlipType would accept any text. As it is, "0105" and "TOP_UP" are slip
 * types, while "05" and "TOPUP" are rejected.
 */
type ValueOf<Table> = Table[keyof Table];

/** The kind of a receipt, which decides its title and rows. */
export type SlipType = ValueOf<typeof TransactionSubTypeId> | ValueOf<typeof TransactionTypes>;

/**
 * Each entry ties a numeric id to its wording; the two must be changed together.
 */
export const FavoriteTypeMaster = {
  ORVANE: {id: 1, type: 'Orvane'},
  PROMPT_PAY: {id: 2, type: 'Prompt Pay'},
  BILL_PAYMENT: {id: 3, type: 'Bravik Bill Payment'},
  BULK_PAYMENT: {id: 4, type: 'Bulk Payment'},
  BILL_PAYMENT_PHONE_NO: {id: 5, type: 'Mobile Bill Payment'},
  BILL_PAYMENT_FIBER: {id: 6, type: 'AIS Fiber Bill Payment'},
} as const;

/**
 * TRUE_MOVE is the text "true", not a boolean, so a strict comparison with true fails.
 */
export const MobileBillTypeMaster = {AIS: 'ais', DTAC: 'dtac', TRUE_MOVE: 'true'} as const;
