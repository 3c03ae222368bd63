import {isUserLock} from '@/api/responseCodes';
import type {forgotPinApi} from '@/api/services/forgotPin';
import {ContactActions} from '@/state/contact';
import {ForgotPinActions, getForgotPinVerifyParams} from '@/state/forgotPin';
import {worker} from '@/workflow/worker';

type Api = typeof forgotPinApi;
type Request<Creator extends (...values: never[]) => unknown> = ReturnType<Creator>;

const results = {success: ForgotPinActions.forgotPinSuccess, error: ForgotPinActions.forgotPinError};

/** Checks the one-time password that was sent to whoever has forgotten the PIN. */
export function* forgotPinVerify(api: Api, action: Request<typeof ForgotPinActions.forgotPinVerifyRequest>) {
  yield* worker(action, {
    send: state => {
      const {verify_token, reference} = getForgotPinVerifyParams(state);
      return api.verify(verify_token, reference, action.otp);
    },
    answers: [{codes: isUserLock, store: ContactActions.ContactStoreTel.from}],
    ...results,
  });
}

export function* forgotPinResendOTP(api: Api, action: Request<typeof ForgotPinActions.forgotPinOtpRequest>) {
  yield* worker(action, {
    send: state => {
      const {verify_token, reference} = getForgotPinVerifyParams(state);
      return api.resendOTP(verify_token, reference);
    },
    store: ForgotPinActions.forgotPinStoreToken.from,
    answers: [{codes: isUserLock, store: ContactActions.ContactStoreTel.from}],
    ...results,
  });
}

/** Sets the new PIN of whoever has proved the number. There is no session yet that a refusal could end. */
export function* setNewPin(api: Api, action: Request<typeof ForgotPinActions.forgotPinSetPinRequest>) {
  yield* worker(action, {
    sealed: true,
    send: (state, {seal, key}) => {
      const {verify_token, reference} = getForgotPinVerifyParams(state);
      return api.setPin(verify_token, reference, seal(action.pin_code), key);
    },
    store: ForgotPinActions.forgotPinClear,
    refusals: 'report',
    ...results,
  });
}

/** Asks for a one-time password by number and identity. */
export function* forgot(api: Api, action: Request<typeof ForgotPinActions.forgotPinRequest>) {
  yield* worker(action, {
    send: () => api.forgot(action.mobileNo, action.citizenId),
    store: ForgotPinActions.forgotPinStoreToken.from,
    ...results,
  });
}
