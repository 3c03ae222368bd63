import {isCheckTransactionPromptPayConfirmTimeOut, isServerError, PROBLEM, timeoutError} from '@/api/responseCodes';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {AlertUtils} from '@/util/device/alertUtils';

const problems: readonly string[] = Object.values(PROBLEM);

/** Nobody has said that the money stayed where it was. */
export const mayHaveMoved = (code = '') =>
  code === '' || problems.includes(code) || isServerError(code) || isCheckTransactionPromptPayConfirmTimeOut(code);

/** Refusals whose own message says nothing to the user. */
export const isUnclear = (code?: string) => isServerError(code) || timeoutError(code);

export const tryAgain = () => translate(LocaleKeys.error.api.timeout);

/** For `ask` of `useRequest`: "Please try again" takes the place of an unclear message. */
export const tellRefusal = (message: string, code?: string) =>
  AlertUtils.alertWithoutCancel(isUnclear(code) ? tryAgain() : message);
