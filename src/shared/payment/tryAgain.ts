import {isServerError, timeoutError} from '@/api/responseCodes';
import {controlName} from '@/components/controlNames';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {Refusal} from '@/shared/pin/usePINRequest';
import {alertRefusal} from '@/workflow/alertRefusal';
import type {Failure} from '@/workflow/outcomes';
import {mayHaveMoved} from '@/workflow/payment';

/** Refusals whose own message says nothing to the user. */
export const isUnclear = (code?: string) => isServerError(code) || timeoutError(code);

/**
 * For movements that a second try would make twice, as the server has no reference by which it would know that. After an
 * unclear answer the user is told what to look at first, and led there.
 */
export const checkFirst = (what: Parameters<typeof controlName>[0], leave: () => void): Refusal => ({
  codes: mayHaveMoved,
  text: message => `${message}\n${controlName(what)}`,
  leave,
});

export const tryAgain = () => translate(LocaleKeys.error.api.timeout);

/** For `ask` of `useRequest`: "Please try again" takes the place of an unclear message. */
export const tellRefusal = ({message, code}: Failure) =>
  alertRefusal({message: isUnclear(code) ? tryAgain() : message, code});
