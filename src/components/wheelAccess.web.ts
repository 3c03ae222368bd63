import type {KeyboardEvent} from 'react';
import type {WheelProps} from './Wheel';

const PAGE = 5;

/** The row that a key leads to; a letter or a digit leads to the next row that begins with it. */
const rowByKey = (key: string, rows: readonly string[], index: number) => {
  const last = rows.length - 1;
  switch (key) {
    case 'ArrowUp':
      return Math.max(0, index - 1);
    case 'ArrowDown':
      return Math.min(last, index + 1);
    case 'PageUp':
      return Math.max(0, index - PAGE);
    case 'PageDown':
      return Math.min(last, index + PAGE);
    case 'Home':
      return 0;
    case 'End':
      return last;
  }
  if (key.length > 1) return -1;
  const begins = (row: string) => row.toLowerCase().startsWith(key.toLowerCase());
  const next = rows.findIndex((row, place) => place > index && begins(row));
  return next < 0 ? rows.findIndex(begins) : next;
};

const rowId = (label: string, row: number) => `${label} ${row}`.replaceAll(' ', '-');

/** Makes a wheel a list box, which the arrow keys turn. */
export const wheelAccess = ({label, rows, index, onIndexChange}: WheelProps) => ({
  frame: {},
  list: {
    role: 'listbox',
    'aria-label': label,
    'aria-activedescendant': index in rows ? rowId(label, index) : undefined,
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.ctrlKey || event.metaKey || event.altKey) return;
      const next = rowByKey(event.key, rows, index);
      if (next < 0) return;
      event.preventDefault();
      onIndexChange(next);
    },
  } as object,
  row: (row: number) =>
    ({role: 'option', id: rowId(label, row), 'aria-selected': row === index, tabIndex: -1}) as const,
});
