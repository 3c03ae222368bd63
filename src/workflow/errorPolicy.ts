import {call, put} from 'typed-redux-saga';
import * as resCodes from '@/api/responseCodes';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {AuthenActions} from '@/state/authen';
import {BillpaymentActions} from '@/state/billpayment';
import {getGlobalStore} from '@/state/globalStore';
import {LoanActions} from '@/state/loan';
import {LoginActions} from '@/state/login';
import {TopupActions} from '@/state/topup';
import {TransferActions} from '@/state/transfer';
import {AlertUtils} from '@/util/device/alertUtils';

/**
 * What every refused or failed request goes through: an ended session leads to the PIN login and a device that is no
 * longer bound to the landing. Gives back the message when it is the caller's to show, and nothing when the policy has
 * told the user itself.
 */
export function* handleError(message: string, code?: string) {
  if (resCodes.isExpiredToken(code) || resCodes.isUserStatusLock(code)) {
    yield* put(AuthenActions.authenPendingLogout());
    yield* put(LoginActions.loginPosition(true));
    yield* call(AlertUtils.alertWithoutCancel, message, () => {
      const {dispatch} = getGlobalStore();
      dispatch(TransferActions.transferClear());
      dispatch(BillpaymentActions.BillpaymentClear());
      dispatch(LoanActions.loanClear());
      dispatch(TopupActions.topupClear());
      router.open(SceneKeys.loginPin, {type: 'reset'});
    });
    return undefined;
  }
  if (resCodes.isDeviceNotActive(code)) {
    yield* put(AuthenActions.authenClear());
    yield* call(AlertUtils.alertWithoutCancel, message, () => {
      router.open(SceneKeys.tutorial, {type: 'reset'});
    });
    return undefined;
  }
  return message;
}

/** The text for a request that got no answer; a problem without a text of its own is its own message. */
export function problemText(problem: string): {text: string; known: boolean} {
  const {app} = LocaleKeys.error.api;
  if (resCodes.timeoutError(problem)) return {text: translate(app.timeout), known: true};
  if (resCodes.clientError(problem)) return {text: translate(app.client_error), known: true};
  if (resCodes.serverError(problem)) return {text: translate(app.server_error), known: true};
  if (resCodes.networkError(problem)) return {text: translate(app.network_error), known: true};
  return {text: problem, known: false};
}
