import type {withdrawApi} from '@/api/services/withdraw';
import {getOtpParams, getSuccessParams, WithdrawActions} from '@/state/withdraw';
import {payment} from '@/workflow/payment';
import {worker} from '@/workflow/worker';

// Cash that is paid out of the wallet, confirmed by a one-time password. The form is in the slice before the first
// request; none of the server's refusals ends the session.

type Api = typeof withdrawApi;
type Of<Creator extends keyof typeof WithdrawActions> = ReturnType<(typeof WithdrawActions)[Creator]>;

const common = {
  refusals: 'report',
  success: WithdrawActions.withdrawSuccess,
  error: WithdrawActions.withdrawError,
} as const;

/** Asks whether the money can be paid out. */
export function* withdrawInfo(api: Api, action: Of<'withdrawRequest'>) {
  yield* worker(action, {...common, send: () => api.cashOutInfo(action.amount, action.note, action.phone_no)});
}

/** Has the one-time password sent. */
export function* withdrawConfirm(api: Api, action: Of<'withdrawConfirm'>) {
  yield* worker(action, {
    ...common,
    send: () => api.cashOutWithdraw(action.amount, action.note, action.phone_no),
    store: WithdrawActions.withdrawStoreVerifyData.from,
  });
}

/** Pays out, by the one-time password. */
export function* withdrawSuccessRequest(api: Api, action: Of<'withdrawSuccessRequest'>) {
  yield* payment(action, {
    ...common,
    known: ({withdraw}) => ({reference: withdraw.reference}),
    send: state => {
      const {reference, historyid: id, referenceNo: reference_no, ...asked} = getSuccessParams(state);
      return api.cashOutSuccess({...asked, otp: action.otp, reference, id, reference_no});
    },
    store: WithdrawActions.withdrawStoreSuccessInfo.from,
  });
}

export function* withdtawResendOTP(api: Api, action: Of<'withdrawOtpRequest'>) {
  yield* worker(action, {
    ...common,
    send: state => {
      const {user_id, verify_token, reference} = getOtpParams(state);
      return api.resendOTP(user_id, verify_token, reference);
    },
    store: WithdrawActions.withdrawStoreOtpToken.from,
  });
}
