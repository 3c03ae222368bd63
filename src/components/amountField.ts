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

interface Entry {
  /** What the last key has left in the field. */
  typed: string;
  /** What the client has made of that. */
  shown: string;
  /** Keys that follow one another are read together: after "1,25", which shows "1.25", a 0 makes "1,250". */
  keys: string;
}

/**
 * On phones a quick key comes before the field has got the client's text for the key before it, and changes what that has
 * left: a held delete key makes "10,0" of "10,00", where "1,000" is to stand by now. Gives what it does to the shown text.
 */
const lateChange = ({typed, shown}: Entry, next: string) => {
  const {head, tail, ...change} = changeOf(typed, next);
  // The only comma that counts is one that the user has written before the satang.
  const read = shown.includes('.') && !typed.includes('.') ? typed.replace(/,(?=\d*$)/, '.') : typed;
  const plain = cleanComma(shown);
  const placeOf = (caret: number) => Math.max(0, plain.length - cleanComma(read.slice(caret)).length);
  return {
    ...change,
    head: plain.slice(0, placeOf(head.length)),
    tail: plain.slice(placeOf(typed.length - tail.length)),
  };
};

/**
 * For one field of an amount: gives the text to show after a change. Commas that the field has put between thousands
 * mean nothing; those that the user writes may stand before the satang.
 */
export const amountField = () => {
  let last: Entry = {typed: '', shown: '', keys: ''};
  return (typed: string, before = '', inserted?: string) => {
    const follows = last.shown === before;
    const usual = changeOf(before, typed, inserted);
    const late = follows && inserted === undefined ? lateChange(last, typed) : usual;
    const isLate = late.isByKey && late.size < usual.size;
    const {head, added, tail, isNew, isKey, isByKey} = isLate ? late : usual;
    const text = isNew ? typed : cleanComma(head) + added + cleanComma(tail);
    const goesOn = isKey && tail === '';
    const keys = goesOn && follows ? last.keys + added : text;

    const amount = readWritten(keys);
    const whole = amount === undefined ? before : formatInputAmount(amount, before);
    const isRead = cleanComma(whole) === amount;
    const shown = isRead ? whole : formatInputAmount(readWritten(text) ?? text, before);
    // Nobody is that quick after a paste, or after a key that has been refused.
    const isTaken = isByKey && clean(typed, /^0+|\D/g) === clean(shown, /\D/g);
    last = {
      typed: isTaken ? typed : shown,
      shown,
      keys: goesOn && (isRead || shown === before) ? keys : cleanComma(shown),
    };
    return shown;
  };
};
