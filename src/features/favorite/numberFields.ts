import {FavoriteTypeMaster} from '@/api/transactionKinds';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {FavoriteEntry, FavoriteKind} from '@/state/favorite';
import type {InputType} from '@/util/constants';
import {check_digit, validateFormatPhoneNumber} from '@/util/formatter';
import {ValidatorInputs, ValidatorKey, type ValidatorRule} from '@/util/validation';

const {ORVANE, PROMPT_PAY, BILL_PAYMENT, BULK_PAYMENT, BILL_PAYMENT_PHONE_NO, BILL_PAYMENT_FIBER} = FavoriteTypeMaster;

interface NumberField {
  type: InputType;
  maxLength?: number;
  rules?: readonly ValidatorRule[];
}

const walletOrPhone = /^\d{1,15}$/;

/** The field that takes or shows the number of a favourite, by its kind. */
const fields: {[id: string]: NumberField} = {
  [ORVANE.id]: {
    type: 'mobile_number_or_wallet_number',
    maxLength: 15,
    rules: [
      ...ValidatorInputs.walletNumber,
      {key: ValidatorKey.regex, regex: walletOrPhone, error: LocaleKeys.input.wallet_number.error.regex},
    ],
  },
  [BILL_PAYMENT.id]: {type: 'ref_no'},
  [BULK_PAYMENT.id]: {type: 'bank_account_no'},
  [BILL_PAYMENT_PHONE_NO.id]: {type: 'mobile_number'},
  [BILL_PAYMENT_FIBER.id]: {type: 'account'},
};

/** PromptPay knows people by either of two numbers. */
const promptPayFields = {phone: {type: 'mobile_number'}, citizen: {type: 'citizen_id'}} as const;
export type PromptPayNumber = keyof typeof promptPayFields;

/** A kind goes by its name when it is chosen: one that the client does not know takes no number. */
export const idOfKind = (kind?: FavoriteKind) =>
  Object.values(FavoriteTypeMaster).find(({type}) => type === kind?.typename)?.id;

export const isPromptPay = (kind?: FavoriteEntry['typeId']) => String(kind) === String(PROMPT_PAY.id);

export const numberField = (kind?: FavoriteEntry['typeId'], promptPay?: PromptPayNumber): NumberField | undefined =>
  isPromptPay(kind) ? promptPay && promptPayFields[promptPay] : fields[String(kind)];

/** What a saved PromptPay number is, by its length. */
export const promptPayNumberOf = (number = ''): PromptPayNumber | undefined => {
  if (number.length === 10) return 'phone';
  return number.length === 13 ? 'citizen' : undefined;
};

const accepted: {[id: string]: (number: string) => boolean} = {
  [ORVANE.id]: number => walletOrPhone.test(number),
  [PROMPT_PAY.id]: number => promptPayNumberOf(number) !== undefined,
  [BILL_PAYMENT.id]: check_digit,
  [BILL_PAYMENT_PHONE_NO.id]: validateFormatPhoneNumber,
  [BILL_PAYMENT_FIBER.id]: number => /^\d{10}$/.test(number),
};

/**
 * Whether the form that pays favourites of a kind takes this number. Codes name payees in more ways than can be typed,
 * and their receipts save those, too.
 */
export const isAccepted = (kind: number, number: string) => accepted[kind]?.(number.replace(/\D/g, '')) ?? false;
