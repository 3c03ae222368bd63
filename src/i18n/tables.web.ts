import {english} from './english';
import type {LocaleKey} from './localeKeys';

/** Until the Thai texts are there, English ones stand in for them. */
export const tables: Record<'TH' | 'EN', Record<LocaleKey, string>> = {TH: english, EN: english};

let fetching: Promise<void> | undefined;

/** Fetches the texts of a language that are not there. After a failure the next call tries again. */
export const fetchTexts = (code: keyof typeof tables) => {
  if (tables[code] !== english || code === 'EN') return undefined;
  fetching ??= import('./thai')
    .then(({thai}) => {
      tables.TH = thai;
    })
    .finally(() => {
      fetching = undefined;
    });
  return fetching;
};
