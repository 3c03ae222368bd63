import type {ValidatorField} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {Value} from '@/util/formatter';
import {cleanAmount, compareAmounts} from '@/util/money';

const {empty, range} = LocaleKeys.input.amount.error;

/** The amount as requests carry it. When it is none that can be asked for or paid, the field says so. */
export const readSum = (field: ValidatorField | null, value: Value) => {
  const amount = cleanAmount(value);
  if (compareAmounts(amount, 0) === 1) {
    field?.hideError();
    return amount;
  }
  field?.showError(translate(amount === undefined ? empty : range));
  field?.focus();
  return undefined;
};
