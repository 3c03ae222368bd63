import {getCurrentLocale} from '@/i18n/locale';
import type {RootState} from '@/state/root';

/** The user's own name in the language of the moment; a part that is missing is left out. */
export const ownName = ({profile}: RootState) =>
  (getCurrentLocale() === 'TH'
    ? [profile.first_name, profile.last_name]
    : [profile.first_name_en, profile.last_name_en]
  )
    .filter(Boolean)
    .join(' ');
