/*
 * Holds the rules for each kind of input as plain data and finds the first one that a value
 * breaks. A rule's numeric key decides how it is tested, and rules that need a pattern, a function
 * or limits carry them along. The order within a list matters: the test for emptiness stands
 * first, so that a blank field is reported as blank and not as malformed. Apart from the rules, a
 * helper gathers what a screen keeps of its fields.
 */
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {Constants} from './constants';
import {cleanComma, toNumber, toText, type Value} from './formatter';
import {isEmpty, isNotEmpty} from './objectUtils';

/**
 * The numbers must stay distinct, because the switch in passes tells rules apart by them alone.
 * With "as const" each is a literal type, which lets that switch narrow a rule to its variant.
 */
export const ValidatorKey = {
  required: 1000,
  norequired: 1001,
  regex: 2000,
  citizenIdCheckSum: 3001,
  amountRange: 3002,
} as const;

/**
 * A rule may carry an empty text, so a result of validate has to be compared with undefined: a
 * plain truth test would take such a failure for a pass.
 */
type ErrorKey = LocaleKey | '';
type AmountLimits = {min: number; max: number};

/**
 * The key fixes which other parts a rule has, so that a pattern rule without its pattern does not
 * compile.
 */
export type ValidatorRule = {error: ErrorKey} & (
  | {key: typeof ValidatorKey.required | typeof ValidatorKey.norequired}
  | {key: typeof ValidatorKey.regex; regex: RegExp}
  | {key: typeof ValidatorKey.citizenIdCheckSum; func: (value: Value) => boolean}
  | {
      key: typeof ValidatorKey.amountRange;
      func: (amount: AmountLimits & {text: Value}) => boolean;
      params: AmountLimits;
    }
);

/** Zero and blanks count as filled in. */
export const required = (value: unknown) => isNotEmpty(value);

/** Whether the last of the 13 digits fits the others. */
export const citizenIdCheckSum = (value: Value) => {
  const digits = toText(value);
  // Later steps rely on this: any other character would turn the sum into NaN, and a shorter text
  // would leave digits undefined.
  if (!/^\d{13}$/.test(digits)) return false;
  let sum = 0;
  // The weights fall from 13 for the first digit to 2 for the twelfth.
  for (let index = 0; index < 12; index += 1) sum += Number(digits[index]) * (13 - index);
  // For 1234567890121 the sum is 352, which 11 divides evenly, so 11 - 0 = 11 and its last digit,
  // 1, fits. The outer remainder is needed just for the results 10 and 11, which become 0 and 1.
  return Number(digits[12]) === (11 - (sum % 11)) % 10;
};

/** Only the lower bound is tested here: the server decides every limit. */
export const amountRange = ({text, min}: AmountLimits & {text: Value}) => toNumber(cleanComma(text)) > min;

/**
 * The dot is left out on purpose of the pattern that joins these runs: it may stand only between
 * two of them, so "a..b" fails.
 */
const atom = "[\\w!#$%&'*+/=?^`{|}~-]+";
/**
 * Starts and ends with a letter or digit, with hyphens only in between. The optional group lets a
 * single character pass.
 */
const label = '[A-Za-z\\d](?:[A-Za-z\\d-]*[A-Za-z\\d])?';
/**
 * The alternatives cover 250 to 255, 200 to 249, 100 to 199 and 0 to 99. Neither 256 nor a number
 * with a leading zero, such as 01, fits.
 */
const octet = '(?:25[0-5]|2[0-4]\\d|1\\d\\d|[1-9]?\\d)';

/**
 * Each pattern is anchored at both ends, so it judges the whole text and not a part of it. None
 * has the g flag, with which test would remember a position between calls on these shared objects.
 */
export const ValidatorRegex = {
  mobileNo: /^0[689]\d{8}$/,
  walletNumber: /^\d{15}$/,
  pin: /^\d{6}$/,
  citizenId: /^\d{13}$/,
  email: new RegExp(
    `^(?:${atom}(?:\\.${atom})*|"(?:[ !#-[\\]-~]|\\\\[ -~])*")@` +
      `(?:${label}(?:\\.${label})+|\\[(?:${octet}\\.){3}(?:${octet}|${label}:[!-Z^-~]+)\\])$`,
  ),
  creditCardCardNo: /^\d{16}$/,
  creditCardCvv: /^\d{3}$/,
  creditCardExpirationDate: /^(0[1-9]|1[0-2])\/?[1-9]\d$/,
  birthdayDate: /^(0[1-9]|[12]\d|3[01])\/?(0[1-9]|1[0-2])\/?\d{4}$/,
  bankAccountNo: /^\d{10,14}$/,
  laserCode: /^\d{12}$/,
  ref1: /^[A-Za-z\d-]{1,20}$/,
};

const filled = (error: ErrorKey): ValidatorRule => ({key: ValidatorKey.required, error});
/**
 * Such a rule cannot fail; it has an error only because the type asks for one.
 */
const free = (error: ErrorKey): ValidatorRule => ({key: ValidatorKey.norequired, error});
const written = (regex: RegExp, error: ErrorKey): ValidatorRule => ({key: ValidatorKey.regex, regex, error});

const {input} = LocaleKeys;

/**
 * Kept outside ValidatorInputs, so it is not found by a name there and has to be handed to
 * validate itself.
 */
export const promptpayNumber = [filled(input.prompt_pay_number.error.empty)];

/** What each kind of input must satisfy, in the order of testing. */
export const ValidatorInputs = {
  pin: [filled(input.pin.error.empty), written(ValidatorRegex.pin, input.pin.error.regex)],
  mobileNumber: [
    filled(input.mobile_number.error.empty),
    written(ValidatorRegex.mobileNo, input.mobile_number.error.regex),
  ],
  walletNumber: [filled(input.wallet_number.error.empty)],
  ref_no: [filled(input.ref_no.error.empty)],
  ref_no_1: [filled(input.ref_no.error.empty), written(ValidatorRegex.ref1, input.ref_no_1.error.regex)],
  ref_no_2: [filled(input.ref_no.error.empty)],
  note: [],
  notes: [],
  amount: [
    filled(input.amount.error.empty),
    {key: ValidatorKey.amountRange, error: input.amount.error.range, func: amountRange, params: Constants.amount},
  ],
  citizenId: [
    filled(input.citizen_id.error.empty),
    written(ValidatorRegex.citizenId, input.citizen_id.error.regex),
    {key: ValidatorKey.citizenIdCheckSum, error: input.citizen_id.error.checksum, func: citizenIdCheckSum},
  ],
  name: [filled(input.name.error.empty)],
  payto: [filled(input.payto.error.empty)],
  firstName: [filled(input.first_name.error.empty)],
  lastName: [filled(input.last_name.error.empty)],
  firstNameEN: [free(input.first_nameEN.error.empty)],
  lastNameEN: [free(input.last_nameEN.error.empty)],
  email: [filled(input.email.error.empty)],
  creditCardName: [filled(input.credit_card_name.error.empty)],
  creditCardNo: [
    filled(input.credit_card_no.error.empty),
    written(ValidatorRegex.creditCardCardNo, input.credit_card_no.error.regex),
  ],
  creditCardCvv: [
    filled(input.credit_card_cvv.error.empty),
    written(ValidatorRegex.creditCardCvv, input.credit_card_cvv.error.regex),
  ],
  creditCardExpirationDate: [
    filled(input.credit_card_expiration_date.error.empty),
    written(ValidatorRegex.creditCardExpirationDate, input.credit_card_expiration_date.error.regex),
  ],
  birthdayDate: [
    filled(input.birthday_date.error.empty),
    written(ValidatorRegex.birthdayDate, input.birthday_date.error.regex),
  ],
  bankAccountNo: [
    filled(input.bank_account_no.error.empty),
    written(ValidatorRegex.bankAccountNo, input.bank_account_no.error.regex),
  ],
  bankAccountName: [filled(input.bank_account_name.error.empty)],
  bankAccountType: [filled(input.bank_account_type.error.empty)],
  address: [filled(input.address.error.empty)],
  branch: [filled(input.branch.error.empty)],
  merchant: [filled(input.merchant.error.empty)],
  laserCode: [filled(input.laser_code.error.empty)],
  road: [filled(input.road.error.empty)],
  subDistrict: [filled(input.subDistrict.error.empty)],
  district: [filled(input.district.error.empty)],
  alley: [filled(input.alley.error.empty)],
  province: [filled(input.province.error.empty)],
  zipCode: [filled(input.zipCode.error.empty)],
  homeNo: [filled(input.homeNo.error.empty)],
  pelora_member_no: [filled(input.pelora_member_no.error.empty)],
  rop_member_no: [filled(input.rop_member_no.error.empty)],
  pelora_points_to_convert: [filled(input.pelora_points_to_convert.error.empty)],
  membership_number: [filled(input.membership_number.error.empty)],
  passport_id: [filled(input.passport_id.error.empty)],
  cashcard_number: [filled(input.cashcard_number.error.empty)],
  exp_date: [filled(input.exp_date.error.empty)],
  reference_number: [filled(input.reference_number.error.empty)],
  activation_number: [filled(input.activation_number.error.empty)],
  lost_day: [filled(input.lost_day.error.empty)],
  lost_tel: [filled(input.lost_tel.error.empty)],
  workName: [filled(input.workName.error.empty)],
  workNo: [filled(input.workNo.error.empty)],
  workProvince: [filled('')],
  biller_name: [filled(input.biller_name.error.empty)],
  biller_ac: [filled(input.biller_ac.error.empty)],
  payer_wallet: [filled(input.payer_wallet.error.empty)],
  payment_date: [filled(input.payment_date.error.empty)],
  pea_account: [filled(input.pea_account.error.empty)],
  source_of_income: [filled(input.source_of_income.error.empty)],
} satisfies Record<string, ValidatorRule[]>;

/**
 * A key without a case would end in undefined, which validate counts as a failure.
 */
const passes = (rule: ValidatorRule, value: Value) => {
  switch (rule.key) {
    case ValidatorKey.required:
      return required(value);
    case ValidatorKey.norequired:
      return true;
    case ValidatorKey.regex:
      return rule.regex.test(toText(value));
    case ValidatorKey.citizenIdCheckSum:
      return rule.func(value);
    case ValidatorKey.amountRange:
      // The limits are spread beside the value, as amountRange takes both in one object. An amount
      // that is read as NaN fails, since no comparison with NaN holds.
      return rule.func({text: value, ...rule.params});
  }
};

/** The text key of the first rule that fails, absent when all pass. */
export const validate = (rules: readonly ValidatorRule[], value: Value) =>
  rules.find(rule => !passes(rule, value))?.error;

/**
 * The first is the text as shown, such as "1,234.50", the second the form that new values are
 * compared with, "1234.50".
 */
type Field = {value(): string; cleanValue(): string};

/**
 * What a screen keeps of its fields: their shown texts, or, given new values, those that differ from the fields' own.
 */
export const setState = <Name extends string>(fields: Record<Name, Field>, news?: Partial<Record<Name, Value>>) => {
  const kept: Partial<Record<Name, Value>> = {};
  for (const name in fields) {
    const field = fields[name];
    // A name that the new values lack gives undefined here. That differs from any text, so the
    // field is kept with its own clean value.
    const next = news?.[name];
    // The comparison is strict: the number 5 differs from the text "5" and is kept. A name whose
    // new value equals the clean one gets no key at all, so the result holds only differences and
    // fallbacks.
    if (!news) kept[name] = field.value();
    else if (next !== field.cleanValue()) kept[name] = isEmpty(next) ? field.cleanValue() : next;
  }
  return kept;
};
