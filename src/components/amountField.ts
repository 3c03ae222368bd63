import {clean, cleanComma, formatInputAmount} from '@/util/formatter';
import {changeOf} from './fieldChange';

const WITH_POINT = /^(\d*|[1-9]\d{0,2}(,\d{3})+)(\.\d*)?$/;
const WITH_COMMA = /^(\d*|[1-9]\d{0,2}(?:,\d{3})+|[1-9]\d{0,2}(?:\.\d{3})+),(\d{0,2})$/;

/**
 * An amount in plain digits, whoever wrote it: "1,250.50", "1250,5" or "1.250,50". A comma with three digits behind it
 * stands between thousands, one with fewer before the satang. Absent when the text is nothing of the kind.
 */
const readWritten = (text: string) => {
  if (WITH_POINT.test(text)) return cleanComma(text).replace(/^\./, '0.');
  const [, whole, satang] = WITH_COMMA.exec(text) ?? [];
  return whole === undefined ? undefined : `${clean(whole, /[,.]/g) || '0'}.${satang}`;
};

/**
 * For one field of an amount: gives the text to show after a change. Commas that the field has put between thousands
 * mean nothing; those that the user writes may stand before the satang.
 */
export const amountField = () => {
  // Keys that follow one another are read together: "1,25" may go on as "1,250".
  let last = {shown: '', keys: ''};
  return (typed: string, before = '', inserted?: string) => {
    const {head, added, tail, isNew, isKey} = changeOf(before, typed, inserted);
    const text = isNew ? typed : cleanComma(head) + added + cleanComma(tail);
    const goesOn = isKey && tail === '';
    const keys = goesOn && last.shown === before ? last.keys + added : text;

    const amount = readWritten(keys);
    const whole = amount === undefined ? before : formatInputAmount(amount, before);
    const isRead = cleanComma(whole) === amount;
    const shown = isRead ? whole : formatInputAmount(readWritten(text) ?? text, before);
    last = {shown, keys: goesOn && (isRead || shown === before) ? keys : cleanComma(shown)};
    return shown;
  };
};
