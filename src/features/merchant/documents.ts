import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {MerchantActions} from '@/state/merchant';
import type {ConsentPage} from '@/state/records';

/** What stands under terms and conditions. The sentence to agree to ends with their name. */
export const termsAnswer = ({title}: ConsentPage) => ({
  accept: translate(LocaleKeys.button.accept),
  agreement: [translate(LocaleKeys.containers.register.info.msg_term_condition), title],
});

/** Tells the server the answer to a document. */
export const answerTo = ({id = '', version}: ConsentPage, isAccepted: boolean) =>
  MerchantActions.merchantRequestUpdateDataConsent(id, version, isAccepted ? 1 : 0);
