import type {ValidatorField} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {cleanAmount} from '@/util/money';

/** The amount in a field as requests carry it. When there is none, the field says so and nothing may be sent. */
export const readAmount = (field: ValidatorField | null) => {
  const amount = cleanAmount(field?.value());
  if (amount === undefined) {
    field?.showError(translate(LocaleKeys.input.amount.error.empty));
    field?.focus();
  } else field?.hideError();
  return amount;
};
