import {isServerError, timeoutError} from '@/api/responseCodes';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {AlertUtils} from '@/util/device/alertUtils';

/** Refusals whose own message says nothing to the user. */
export const isUnclear = (code?: string) => isServerError(code) || timeoutError(code);

export const tryAgain = () => translate(LocaleKeys.error.api.timeout);

/** For `ask` of `useRequest`: "Please try again" takes the place of an unclear message. */
export const tellRefusal = (message: string, code?: string) =>
  AlertUtils.alertWithoutCancel(isUnclear(code) ? tryAgain() : message);
