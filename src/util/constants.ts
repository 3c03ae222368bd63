/**
 * Holds fixed values: input limits, option lists, kinds of input, and patterns for text and time.
 * `as const` keeps them literal, so the union types are derived from the objects and follow when
 * an entry is added. Some values depend on each other: a length with separators must equal the
 * length of its pattern in TextFormats, as a citizenId of 13 digits and 4 dashes makes 17.
 */
export const Constants = {
  input: {
    // "WithDash" and "WithSlash" count the separators that TextFormats inserts.
    maxLength: {
      mobileNo: 10,
      mobileNoWithDash: 12,
      pin: 6,
      citizenId: 13,
      citizenIdWithDash: 17,
      creditCardCardNo: 16,
      creditCardCardNoWithDash: 19,
      creditCardCvv: 3,
      creditCardExpirationDateWithSlash: 5,
      birthdayDateWithSlash: 10,
      bankAccountNo: 14,
      bankAccountNoWithDash: 18,
      laserCode: 12,
      laserCodeWithDash: 14,
      walletNumber: 15,
      ref1: 20,
    },
    amount: {limit: 10000000},
  },
  duration: {short: 300, normal: 500},
  amount: {min: 0, max: 30000},
} as const;

/** Which screen the host wants after login. */
export const StartupType = {
  APP: '001',
  AUTHEN: '002',
  BANK_ACCOUNT: '003',
  CHANGE_PIN: '004',
  FINGERPRINT: '005',
} as const;
/**
 * The union of the codes, '001' to '005', not of the names. The two differ here, so `keyof` would
 * give a type that none of the codes fits.
 */
export type StartupType = (typeof StartupType)[keyof typeof StartupType];
export const defaultStartupType = StartupType.APP;

export const CurrencyType = {thb: 'thb', usd: 'usd'} as const;
/**
 * Made from the keys, which works as long as each key equals its value; a pair such as `thb:
 * 'THB'` would make the constant fail its own type.
 */
export type CurrencyType = keyof typeof CurrencyType;
/**
 * Written by hand in a set order, so a currency added to CurrencyType has to be added here as
 * well.
 */
export const CurrencyList = [CurrencyType.thb, CurrencyType.usd] as const;
export const defaultCurrency = CurrencyType.thb;

export const BankType = {kbank: 'kbank', ktb: 'ktb', bay: 'bay'} as const;
export type BankType = keyof typeof BankType;
/**
 * A bank left out of this list is still a valid BankType, and the compiler does not object.
 */
export const BankList = [BankType.kbank, BankType.ktb, BankType.bay] as const;

/** Kinds of validated input. Length, keyboard, pattern, rules and label of a field follow from its kind. */
export const InputType = {
  mobile_number: 'mobile_number',
  wallet_number: 'wallet_number',
  mobile_transfer: 'mobile_transfer',
  mobile_number_or_citizen_id: 'mobile_number_or_citizen_id',
  citizen_id: 'citizen_id',
  citizen_id_or_tax_identification_number: 'citizen_id_or_tax_identification_number',
  name: 'name',
  payto: 'payto',
  ref_no: 'ref_no',
  ref_no_1: 'ref_no_1',
  ref_no_2: 'ref_no_2',
  electricity: 'electricity',
  mobile_number_or_wallet_number: 'mobile_number_or_wallet_number',
  prompt_pay_number: 'prompt_pay_number',
  first_name: 'first_name',
  last_name: 'last_name',
  notes: 'notes',
  first_nameTH: 'first_nameTH',
  last_nameTH: 'last_nameTH',
  first_nameEN: 'first_nameEN',
  last_nameEN: 'last_nameEN',
  email: 'email',
  pin: 'pin',
  note: 'note',
  amount: 'amount',
  merchant: 'merchant',
  branch: 'branch',
  address: 'address',
  credit_card_name: 'credit_card_name',
  credit_card_no: 'credit_card_no',
  credit_card_cvv: 'credit_card_cvv',
  credit_card_expiration_date: 'credit_card_expiration_date',
  birthday_date: 'birthday_date',
  bank_account_no: 'bank_account_no',
  bank_account_name: 'bank_account_name',
  bank_account_type: 'bank_account_type',
  loyalty_card_no: 'loyalty_card_no',
  loyalty_card_name: 'loyalty_card_name',
  loyalty_card_expiration_date: 'loyalty_card_expiration_date',
  laser_code: 'laser_code',
  road: 'road',
  subDistrict: 'subDistrict',
  district: 'district',
  alley: 'alley',
  province: 'province',
  zipCode: 'zipCode',
  homeNo: 'homeNo',
  membership_number: 'membership_number',
  pelora_member_no: 'pelora_member_no',
  rop_member_no: 'rop_member_no',
  pelora_points_to_convert: 'pelora_points_to_convert',
  passport_id: 'passport_id',
  cashcard_number: 'cashcard_number',
  exp_date: 'exp_date',
  reference_number: 'reference_number',
  activation_number: 'activation_number',
  lost_day: 'lost_day',
  lost_tel: 'lost_tel',
  workName: 'workName',
  workNo: 'workNo',
  workProvince: 'workProvince',
  biller_name: 'biller_name',
  biller_ac: 'biller_ac',
  payer_wallet: 'payer_wallet',
  payment_date: 'payment_date',
  payer: 'payer',
  payee_request: 'payee_request',
  empty: 'empty',
  merchant_id: 'merchant_id',
  transaction_id: 'transaction_id',
  bill_pay: 'bill_pay',
  pea_account: 'pea_account',
  account: 'account',
  source_of_income: 'source_of_income',
} as const;
export type InputType = keyof typeof InputType;

export const TransactionType = {
  history: 'history',
  topup: 'topup',
  transfer: 'transfer',
  merchant: 'merchant',
  withdraw: 'withdraw',
} as const;

/**
 * The names are in the keys and the values are plain flags, so unlike in TransactionType the
 * members cannot be told apart by value.
 */
export const FunctionType = {
  payment_to_merchant: true,
  withdraw: true,
  top_up: true,
  transfer: true,
  setting: true,
} as const;

/**
 * dates.ts takes `format` from here and replaces the tokens YYYY, YY, MMMM, MMM, MM, DD, HH, mm
 * and ss; other characters are copied. `month` and `year` must stay plain figures, since writeFor
 * turns them back into numbers to find the Thai month and to add the years of the era. `dates`
 * puts the year first so that days compare correctly as texts. Changing `timezone` does not move
 * the times made there, which use offsets worked out in code.
 */
export const DatetimeFormats = {
  timezone: {server: 'Europe/London', local: 'Asia/Bangkok'},
  format: {
    home: {date: 'DD MMM YY', time: 'HH:mm:ss'},
    datetime: 'DD/MM/YYYY | HH:mm',
    file: 'DD-MM-YYYY-HH-mm',
    date: 'DD MMMM YYYY',
    time: 'HH:mm:ss',
    day: 'DD',
    month: 'MM',
    year: 'YYYY',
    dates: 'YYYY-MM-DD',
  },
} as const;

/** Patterns for `format`: "#" takes the next character, all others are inserted. */
export const TextFormats = {
  mobileNumber: '###-###-####',
  citizenId: '#-####-#####-##-#',
  creditCardCardNo: '####-####-####-####',
  creditCardExpirationDate: '##/##',
  birthdayDate: '##/##/####',
  dateDefault: '####/##/##',
  dateException: '####-##-##',
  bankAccountNo: '###-#-#####-####-#',
  laserCode: '###-#######-##',
  mobileNoProfile: '### ### ####',
} as const;

/** Patterns for `format` with the character that hides one of the input. */
export const Masks = {
  mobileNo: {pattern: '###-###-xxxx', mask: 'x'},
  creditCardNo: {pattern: '####-xxxx-xxxx-####', mask: 'x'},
  bankAccountNo: {pattern: 'xxx-#-#####-x', mask: 'x'},
} as const;

/** Names under which slip pictures are saved. */
export const Files = {
  image: {
    album: {name: 'Orvane'},
    name: {prefix: 'Orvane', suffix: 'png'},
  },
} as const;
