/*
 * Pairs the card's request types with their sagas and gives them all cashcardApi to call. Actions
 * that merely store data, such as CashcardNewStore, CashcardStoreLost and CashcardStoreLostPin,
 * have no entry, as no saga here has to act on them. A request type that is missing from the list
 * would reach the store without ever being sent to the server.
 */
import {cashcardApi} from '@/api/services/cashcard';
import {CashcardTypes} from '@/state/cashcard';
import {type Watcher, watch} from '@/workflow/watch';
import {
  cashcardActivatecardRequest,
  cashcardChangePinRequest,
  cashcardInitialPinRequest,
  cashcardLostRequest,
  cashcardOTP,
  cashcardRequest,
  cashcardResendOtpRequest,
  cashcardSuspendRequest,
  cashcardVerifyPinRequest,
} from './workers';

export const watchers: readonly Watcher[] = [
  watch(CashcardTypes.CASHCARD_OTP, cashcardOTP, cashcardApi),
  watch(CashcardTypes.CASHCARD_RESEND_OTP_REQUEST, cashcardResendOtpRequest, cashcardApi),
  watch(CashcardTypes.CASHCARD_REQUEST, cashcardRequest, cashcardApi),
  watch(CashcardTypes.CASHCARD_INITIAL_PIN, cashcardInitialPinRequest, cashcardApi),
  watch(CashcardTypes.CASHCARD_ACTIVATE_CARD_REQUEST, cashcardActivatecardRequest, cashcardApi),
  watch(CashcardTypes.CASHCARD_SUSPEND_REQUEST, cashcardSuspendRequest, cashcardApi),
  watch(CashcardTypes.CASHCARD_CHANGE_PIN_REQUEST, cashcardChangePinRequest, cashcardApi),
  watch(CashcardTypes.CASHCARD_VERIFY_PIN_REQUEST, cashcardVerifyPinRequest, cashcardApi),
  watch(CashcardTypes.CASHCARD_LOST_REQUEST, cashcardLostRequest, cashcardApi),
];
