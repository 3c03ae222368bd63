import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import type {PictureName} from '@/img/pictures';
import {displayText} from '@/util/displayText';
import {formatWalletID, toText, type Value} from '@/util/formatter';

/** A caption and what stands under it. Every value is a text of its own, so that none can change how another reads. */
export interface Field {
  caption: string;
  value: string;
}

/** Who pays or is paid. */
export interface Party {
  row: 'party';
  caption: string;
  name?: string;
  id?: string;
  address?: string;
  /** The side that the movement is about. */
  prominent?: boolean;
  /** Beside the party, at the end of the line. */
  references?: readonly Field[];
  picture?: PictureName;
}

/** What a receipt or a confirmation panel is made of, from top to bottom. */
export type Row =
  | Party
  | {row: 'pair'; start: Field; end: Field}
  | {row: 'field'; field: Field; atEnd?: boolean}
  | {row: 'amounts'; above?: Field; start?: Field; total: Field; small?: boolean}
  | {row: 'lines'; caption?: string; lines: readonly {text: string; amount?: string}[]}
  /** Something that the user must know before paying. */
  | {row: 'warning'; text: string}
  | {row: 'void'}
  | {row: 'favorite'};

const {transaction, slip} = LocaleKeys.containers.home.wallet;

export const field = (caption: LocaleKey, value: Value): Field => ({caption: translate(caption), value: toText(value)});

export const baht = (caption: LocaleKey, amount: string): Field =>
  field(caption, `${amount} ${translate(transaction.baht)}`);

export const party = (caption: LocaleKey | undefined, name: Value, id: Value): Party => ({
  row: 'party',
  caption: caption ? translate(caption) : '',
  name: displayText(name),
  id: formatWalletID(id),
});

/** Nothing when there is no note. */
export const note = (text: Value, atEnd = false): readonly Row[] => {
  const shown = field(slip.note, displayText(text));
  return shown.value ? [{row: 'field', field: shown, ...(atEnd && {atEnd})}] : [];
};
