import {isCheckAddress, isCheckBalance} from '@/api/responseCodes';
import type {debitUserAPI} from '@/api/services/debitUser';
import type {topupApi} from '@/api/services/topup';
import {DebitUserActions} from '@/state/debitUser';
import {getOtpParams, getTopupParams, TopupActions} from '@/state/topup';
import {payment} from '@/workflow/payment';
import {worker} from '@/workflow/worker';

type Api = typeof topupApi;
type Of<Creator extends keyof typeof TopupActions> = ReturnType<(typeof TopupActions)[Creator]>;

const {topupSuccess: success, topupError: error} = TopupActions;

/** Takes money from the linked bank account, by the PIN of its card. */
export function* topupVerify(api: Api, action: Of<'topupVerifyRequest'>) {
  yield* payment(action, {
    sealed: true,
    known: () => ({amount: action.amount}),
    send: (_, {seal, key}) => api.topupVerify(seal(action.pin_atm), action.amount, key),
    store: TopupActions.topupStoreVerifyResponse.from,
    success,
    error,
  });
}

/** The same without a PIN, for an account that the user has registered for it. */
export function* topup(api: Api, action: Of<'topupRequest'>) {
  let bank: {response_code?: string; response_msg?: string} = {};
  yield* worker(action, {
    send: async state => {
      const {amount, note} = getTopupParams(state);
      const response = await api.topup(amount, note);
      if (response.ok) bank = response.data;
      return response;
    },
    store: (reply, state) => TopupActions.topupStoreSuccessInfo.from({...reply, amount: state.topup.amount}),
    success,
    error: (message, code) => TopupActions.topupError(message, code, bank.response_code, bank.response_msg),
  });
}

/** Has a one-time password sent for a top-up. */
export function* topupRequestOTP(api: Api, action: Of<'topupOtpRequest'>) {
  yield* worker(action, {
    send: () => api.otp(action.phone_no),
    store: TopupActions.topupStoreOtpToken.from,
    success,
    error,
  });
}

export function* topupVerifyOTP(api: Api, action: Of<'topupOtpVerify'>) {
  yield* worker(action, {
    send: state => {
      const {user_id, verify_token, reference} = getOtpParams(state);
      return api.otpVerify(action.otp, user_id, verify_token, reference);
    },
    store: TopupActions.topupStoreOtpToken.from,
    success,
    error,
  });
}

export function* topupResendOTP(api: Api, action: Of<'topupOtpResend'>) {
  yield* worker(action, {
    send: state => {
      const {user_id, verify_token, reference} = getOtpParams(state);
      return api.resendOTP(user_id, verify_token, reference);
    },
    store: TopupActions.topupStoreOtpToken.from,
    success,
    error,
  });
}

/** Takes money that was paid in at a terminal. */
export function* topupRequest(api: Api, action: Of<'topupRequested'>) {
  yield* payment(action, {
    known: () => ({}),
    send: () => api.topupRequest(action),
    // Whoever asks for the top-up can do something about these.
    answers: [{codes: isCheckAddress}, {codes: isCheckBalance}],
    store: TopupActions.topupResponse.from,
    success,
    error,
  });
}

/** Registers the user for top-ups by direct debit. The reply names the page on which that goes on. */
export function* registerDebitUser(
  api: typeof debitUserAPI,
  action: ReturnType<typeof DebitUserActions.debitUserRegisterRequest>,
) {
  yield* worker(action, {
    send: () => api.register(),
    store: DebitUserActions.debitUserRegisterStore.from,
    success: DebitUserActions.debitUserSuccess,
    error: DebitUserActions.debitUserError,
  });
}
