import type {TextInputProps} from 'react-native';
import {Constants, type InputType, TextFormats} from '@/util/constants';
import {clean, cleanComma, cleanDash, format, formatAmount, formatZipcode, toText} from '@/util/formatter';
import {ValidatorInputs, type ValidatorRule} from '@/util/validation';
import {amountField} from './amountField';
import {changeOf} from './fieldChange';

/**
 * Gives the text to show after `typed` has taken the place of the text shown before. `inserted` is the new part of it, as
 * far as the platform tells.
 */
type Entry = (typed: string, before?: string, inserted?: string, maxLength?: number) => string;

interface InputKind {
  /** Settings of the platform's input. */
  input?: Pick<TextInputProps, 'keyboardType' | 'maxLength' | 'secureTextEntry' | 'multiline'> & {height?: number};
  /** What a full entry must satisfy; nothing when absent. */
  rules?: readonly ValidatorRule[];
  /** Takes out what `format` put in. */
  clean?: (text: string) => string;
  /** The text to show for a cleaned one, given the text shown before. */
  format?: (text: string, before: string) => string;
  /** How many characters `format` puts into a full entry. */
  separators?: number;
  /** In place of `format` where it also counts what was typed before. */
  entry?: () => Entry;
  /** The last touch to the plain value that a screen gets. */
  finish?: (text: string) => string;
}

const {maxLength} = Constants.input;
const keyboardType = 'numeric';
const numeric = {input: {keyboardType}} as const;
// Only 0 to 9 are digits: other scripts have some of their own, which the server would not take.
export const digits = (text: string) => clean(text, /[^0-9]/g);
/** Phones keep their contacts with the country's code. */
export const mobileDigits = (text: string) => digits(text).replace(/^66(?=\d{9}$)/, '0');
const pattern = (places: string) => ({
  clean: digits,
  format: (text: string) => format(text, places),
  separators: places.replaceAll('#', '').length,
});

const mobileNumber: InputKind = {
  input: {keyboardType, maxLength: maxLength.mobileNoWithDash},
  rules: ValidatorInputs.mobileNumber,
  ...pattern(TextFormats.mobileNumber),
  clean: mobileDigits,
};
const citizenId: InputKind = {
  input: {keyboardType, maxLength: maxLength.citizenIdWithDash},
  rules: ValidatorInputs.citizenId,
  ...pattern(TextFormats.citizenId),
};
const walletNumber: InputKind = {
  ...numeric,
  rules: ValidatorInputs.walletNumber,
  // Without the plus it may be a wallet whose own number begins with 66.
  clean: text => (text.includes('+') ? mobileDigits(text) : digits(text)),
};
const reference: InputKind = {
  input: {keyboardType, maxLength: maxLength.ref1},
  rules: ValidatorInputs.ref_no_1,
  clean: cleanDash,
};

/** How a field of each kind behaves. */
export const inputKinds: Readonly<Record<InputType, InputKind>> = {
  amount: {
    // The digits of an iPhone's browser come without a point.
    input: {keyboardType: 'decimal-pad'},
    rules: ValidatorInputs.amount,
    clean: cleanComma,
    entry: amountField,
    finish: formatAmount,
  },
  mobile_number: mobileNumber,
  mobile_transfer: mobileNumber,
  citizen_id: citizenId,
  citizen_id_or_tax_identification_number: citizenId,
  prompt_pay_number: walletNumber,
  mobile_number_or_citizen_id: walletNumber,
  wallet_number: walletNumber,
  mobile_number_or_wallet_number: walletNumber,
  pin: {
    input: {keyboardType, maxLength: maxLength.pin, secureTextEntry: true},
    rules: ValidatorInputs.pin,
    clean: digits,
  },
  bank_account_no: {
    input: {keyboardType, maxLength: maxLength.bankAccountNoWithDash},
    rules: ValidatorInputs.bankAccountNo,
    ...pattern(TextFormats.bankAccountNo),
  },
  credit_card_no: {
    input: {keyboardType, maxLength: maxLength.creditCardCardNoWithDash},
    rules: ValidatorInputs.creditCardNo,
    ...pattern(TextFormats.creditCardCardNo),
  },
  credit_card_cvv: {
    input: {keyboardType, maxLength: maxLength.creditCardCvv, secureTextEntry: true},
    rules: ValidatorInputs.creditCardCvv,
    clean: digits,
  },
  credit_card_expiration_date: {
    input: {keyboardType, maxLength: maxLength.creditCardExpirationDateWithSlash},
    rules: ValidatorInputs.creditCardExpirationDate,
    ...pattern(TextFormats.creditCardExpirationDate),
  },
  birthday_date: {
    input: {keyboardType, maxLength: maxLength.birthdayDateWithSlash},
    rules: ValidatorInputs.birthdayDate,
    ...pattern(TextFormats.birthdayDate),
  },
  laser_code: {
    input: {keyboardType, maxLength: maxLength.laserCodeWithDash},
    rules: ValidatorInputs.laserCode,
    ...pattern(TextFormats.laserCode),
  },
  email: {input: {keyboardType: 'email-address'}, rules: ValidatorInputs.email},
  note: {input: {multiline: true, height: 100}},
  zipCode: {rules: ValidatorInputs.zipCode, format: formatZipcode},

  merchant_id: reference,
  ref_no_1: reference,
  ref_no_2: {...numeric, clean: cleanDash},
  transaction_id: {...numeric, clean: cleanDash},
  payer_wallet: {...walletNumber, rules: ValidatorInputs.payer_wallet},
  payment_date: {...numeric, rules: ValidatorInputs.payer_wallet},
  cashcard_number: {...numeric, rules: ValidatorInputs.cashcard_number, clean: digits},
  exp_date: {...numeric, rules: ValidatorInputs.exp_date},
  reference_number: {...numeric, rules: ValidatorInputs.reference_number},
  pea_account: {...numeric, rules: ValidatorInputs.pea_account},
  account: numeric,

  name: {rules: ValidatorInputs.name},
  first_name: {rules: ValidatorInputs.firstName},
  last_name: {rules: ValidatorInputs.lastName},
  first_nameEN: {rules: ValidatorInputs.firstNameEN},
  last_nameEN: {rules: ValidatorInputs.lastNameEN},
  bank_account_name: {rules: ValidatorInputs.bankAccountName},
  bank_account_type: {rules: ValidatorInputs.bankAccountType},
  credit_card_name: {rules: ValidatorInputs.creditCardName},
  address: {rules: ValidatorInputs.address},
  branch: {rules: ValidatorInputs.branch},
  payto: {rules: ValidatorInputs.payto},
  merchant: {rules: ValidatorInputs.merchant},
  subDistrict: {rules: ValidatorInputs.subDistrict},
  district: {rules: ValidatorInputs.district},
  province: {rules: ValidatorInputs.province},
  homeNo: {rules: ValidatorInputs.homeNo},
  membership_number: {rules: ValidatorInputs.membership_number},
  pelora_member_no: {rules: ValidatorInputs.pelora_member_no},
  rop_member_no: {rules: ValidatorInputs.rop_member_no},
  pelora_points_to_convert: {rules: ValidatorInputs.pelora_points_to_convert},
  passport_id: {rules: ValidatorInputs.passport_id},
  activation_number: {rules: ValidatorInputs.activation_number},
  lost_day: {rules: ValidatorInputs.lost_day},
  lost_tel: {rules: ValidatorInputs.lost_tel, clean: digits},
  workName: {rules: ValidatorInputs.workName},
  workNo: {rules: ValidatorInputs.workNo},
  biller_name: {rules: ValidatorInputs.biller_name},
  biller_ac: {rules: ValidatorInputs.biller_ac},
  source_of_income: {rules: ValidatorInputs.source_of_income},

  notes: {},
  ref_no: {},
  electricity: {},
  first_nameTH: {},
  last_nameTH: {},
  loyalty_card_no: {},
  loyalty_card_name: {},
  loyalty_card_expiration_date: {},
  road: {},
  alley: {},
  workProvince: {},
  payer: {},
  payee_request: {},
  empty: {},
  bill_pay: {},
};

const asIs = (text: string) => text;

/**
 * What one field of the kind does with what is put in. What does not count is taken out first. A full field takes no
 * further key. A longer number that comes at once stays whole, for the rules to refuse it: cut short, it may be somebody
 * else's.
 */
export const fieldEntry = (kind: InputKind): Entry => {
  const {clean = asIs, format = asIs, separators = 0, entry} = kind;
  if (entry) return entry();
  return (typed, before = '', inserted, maxLength = Number.POSITIVE_INFINITY) => {
    const text = clean(toText(typed));
    const {isKey} = changeOf(before, typed, inserted);
    if (text.length > maxLength - separators) return isKey ? before : text;
    // Where there is room for a key too many, that leaves no number that may be somebody else's.
    const shown = format(text, before);
    return shown === '' && separators > 0 && !isKey ? text : shown;
  };
};

/** How many characters the text has beyond a full entry of the kind: below 0 while there is room. */
export const excess = (
  {clean = asIs, input, separators = 0}: InputKind,
  shown: string,
  limit = Number.POSITIVE_INFINITY,
) => clean(shown).length + separators - Math.min(limit, input?.maxLength ?? limit);

/** Whether a text may be cut to its limit. Of a number, what is left would be another one. */
export const canBeCut = ({clean, input}: InputKind) => !clean && input?.keyboardType !== keyboardType;

/** Where the caret belongs in the shown text, so that what stood behind it in the typed text still does. */
export const caretIn = ({clean = asIs}: InputKind, shown: string, typed: string, caret: number) => {
  const behind = clean(typed.slice(caret)).length;
  let place = shown.length;
  while (place > 0 && clean(shown.slice(place)).length < behind) place -= 1;
  // In front of a separator, where the delete key meets a digit.
  while (place > 0 && clean(shown.charAt(place - 1)) === '') place -= 1;
  return place;
};

/** The plain value of a shown text, as requests carry it. */
export const plainValue = ({clean = asIs, finish = asIs}: InputKind, shown: string) => finish(clean(shown));
