/*
 * Collects what the cash card pages need: card numbers, verification tokens, the PIN and the
 * details of a loss. Rows store these piece by piece, and the selectors at the end gather them
 * into records, partly under other names. Requests forget the last outcome but keep the card's
 * data; CashcardClear drops everything, the suspended mark included.
 */
import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';
import {pick} from './pick';
import type {RootState} from './root';

const texts = emptyTexts(
  'pin',
  'cashcardNumber',
  'referenceNumber',
  'activateNumber',
  'exp_date',
  'phone_no',
  'verify_token',
  'reference',
);

interface CashcardState extends Result, Record<keyof typeof texts, string> {
  /**
   * Stored by the activate and suspend requests alone. CashcardRequest takes one too but blanks
   * the field, and CashcardOtp removes it, so expect both '' and undefined.
   */
  otp?: string;
  /** The server has sent a one-time password. */
  otpSuccess: boolean;
  /**
   * Absent until a date is chosen, as the initial state does not set it.
   */
  date_select?: string;
  lost_date?: string;
  lost_phone?: string;
  /** The card rests until the user wakes it. */
  isSuspended: boolean;
}

export const {
  initial: INITIAL_STATE,
  types: CashcardTypes,
  actions: CashcardActions,
  reducer: CashcardReducer,
} = defineSlice<CashcardState>()({
  initial: {...noResult, ...texts, otp: '', otpSuccess: false, isSuspended: false},
  rows: {
    CashcardNewStore: [['cashcardNumber', 'referenceNumber', 'activateNumber', 'exp_date'], store],
    CashcardNewSuccess: [[], {success: true}],
    CashcardNewError: [['error_message', 'error_code'], store],
    CashcardClear: [[], reset],
    CashcardRequest: [['otp'], noResult, {otp: ''}],
    CashcardOtp: [[], noResult, {otpSuccess: false, otp: undefined}],
    CashcardStoreToken: [['phone_no', 'verify_token', 'reference'], store],
    CashcardOtpSuccess: [[], {otpSuccess: true}],
    CashcardResendOtpRequest: [[], noResult, {otp: ''}],
    CashcardInitialPin: [[], noResult],
    CashcardStorePin: [['pin'], store, {success: false}],
    CashcardActivateCardRequest: [['otp'], store, noResult, {otpSuccess: false}],
    CashcardSuspendRequest: [['otp'], store, noResult, {otpSuccess: false}],
    CashcardStoreSuspended: [['isSuspended'], store],
    // Both PINs travel with the action alone.
    CashcardChangePinRequest: [['pin'], noResult],
    CashcardVerifyPinRequest: [['pin'], noResult],
    CashcardSetSelectDate: [['date_select'], store],
    CashcardStoreLost: [['lost_date', 'lost_phone'], store],
    CashcardLostRequest: [[], noResult, {otp: ''}],
    CashcardStoreLostPin: [['pin'], store],
  },
});

export const getCashcardParams = ({cashcard}: RootState) =>
  pick(cashcard, 'cashcardNumber', 'referenceNumber', 'activateNumber', 'exp_date');
export const getVerifyParams = ({cashcard}: RootState) => pick(cashcard, 'phone_no', 'verify_token', 'reference');
/**
 * CashcardStorePin and CashcardStoreLostPin write the same field, so this selector and getLost
 * both give whichever PIN was stored last.
 */
export const getInitalPin = ({cashcard}: RootState) => ({initial_pin: cashcard.pin});
export const getLost = ({cashcard}: RootState) => ({
  ...pick(cashcard, 'lost_date', 'lost_phone'),
  pin_code: cashcard.pin,
});
