/*
 * Carries out the card's requests by telling the shared worker what to send, what to store from
 * the reply and which actions report the outcome. The steps are linked through the store:
 * cashcardOTP stores the token from its reply, and the requests confirmed by a password read it
 * back with getVerifyParams. A password must therefore be requested before it can be resent or
 * used.
 */
import {put} from 'typed-redux-saga';
import type {cashcardApi} from '@/api/services/cashcard';
import {CashcardActions, getCashcardParams, getInitalPin, getLost, getVerifyParams} from '@/state/cashcard';
import {worker} from '@/workflow/worker';

type Api = typeof cashcardApi;
type Of<Creator extends keyof typeof CashcardActions> = ReturnType<(typeof CashcardActions)[Creator]>;

const error = CashcardActions.CashcardNewError;
/**
 * Spread into the workers below; cashcardOTP shares only the error and reports its success with
 * CashcardOtpSuccess.
 */
const result = {success: CashcardActions.CashcardNewSuccess, error};

/** Has a one-time password sent for whatever the user does with the card next. */
export function* cashcardOTP(api: Api, action: Of<'CashcardOtp'>) {
  yield* worker(action, {
    send: () => api.cashcardOTP(),
    store: CashcardActions.CashcardStoreToken.from,
    success: CashcardActions.CashcardOtpSuccess,
    error,
  });
}

export function* cashcardResendOtpRequest(api: Api, action: Of<'CashcardResendOtpRequest'>) {
  yield* worker(action, {
    send: state => {
      const {phone_no, verify_token, reference} = getVerifyParams(state);
      return api.cashcardResendOTP(phone_no, verify_token, reference);
    },
    // CashcardOtpSuccess is given along with the token because the success in result is
    // CashcardNewSuccess, which the first sending of a password does not use.
    store: reply => [CashcardActions.CashcardStoreToken.from(reply), CashcardActions.CashcardOtpSuccess()],
    ...result,
  });
}

/** Binds the card whose data the user has entered. */
export function* cashcardRequest(api: Api, action: Of<'CashcardRequest'>) {
  yield* worker(action, {
    send: state => {
      const {cashcardNumber, referenceNumber, activateNumber, exp_date} = getCashcardParams(state);
      // Joins what the store holds about the password with the card's data, renaming the fields to
      // the service's names. Only the password itself comes from the action.
      return api.cashcareNew({
        ...getVerifyParams(state),
        otp: action.otp,
        cashcard_number: cashcardNumber,
        reference_number: referenceNumber,
        activate_code: activateNumber,
        exp_date,
      });
    },
    refusals: 'report',
    ...result,
  });
}

/**
 * The PIN is read from the store; one carried by the action would be ignored.
 */
export function* cashcardInitialPinRequest(api: Api, action: Of<'CashcardInitialPin'>) {
  yield* worker(action, {send: state => api.cashcardInitialPin(getInitalPin(state).initial_pin), ...result});
}

export function* cashcardActivatecardRequest(api: Api, action: Of<'CashcardActivateCardRequest'>) {
  yield* worker(action, {
    send: state => {
      const {verify_token, reference} = getVerifyParams(state);
      return api.cashcardActivat(verify_token, reference, action.otp);
    },
    // The reply is not consulted: reaching this step means the card is active, so the flag is
    // fixed to false, which turns on the switch in CashCardMain.
    store: () => CashcardActions.CashcardStoreSuspended(false),
    ...result,
  });
}

export function* cashcardSuspendRequest(api: Api, action: Of<'CashcardSuspendRequest'>) {
  yield* worker(action, {
    send: state => {
      const {verify_token, reference} = getVerifyParams(state);
      return api.cashcardSuspend(verify_token, reference, action.otp);
    },
    // The counterpart of activation: true turns the switch off and disables the menu entries in
    // CashCardMain.
    store: () => CashcardActions.CashcardStoreSuspended(true),
    ...result,
  });
}

/**
 * Sends the PIN from the action, so it does not depend on the stored one.
 */
export function* cashcardChangePinRequest(api: Api, action: Of<'CashcardChangePinRequest'>) {
  yield* worker(action, {send: () => api.cashcardChangepin(action.pin), ...result});
}

export function* cashcardVerifyPinRequest(api: Api, action: Of<'CashcardVerifyPinRequest'>) {
  yield* worker(action, {send: () => api.cashcardVerifypin(action.pin), ...result});
}

/**
 * Brings together what two pages have stored: LostInfo the date and phone number, LostPin the PIN.
 * The worker is run to its end before the PIN is emptied, so send still finds it.
 */
export function* cashcardLostRequest(api: Api, action: Of<'CashcardLostRequest'>) {
  yield* worker(action, {
    send: state => {
      const {lost_date, lost_phone, pin_code} = getLost(state);
      return api.cashcardLost(lost_date, lost_phone, pin_code);
    },
    ...result,
  });
  // The wallet's PIN is asked for anew each time.
  yield* put(CashcardActions.CashcardStoreLostPin(''));
}
