import {useEffect, useEffectEvent, useState} from 'react';
import {useDispatch} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {Action} from '@/state/defineSlice';
import {formatDatefromLanguage, today} from '@/util/dates';
import {useRequest} from '@/workflow/useRequest';
import {useToday} from './useToday';

interface DaySource {
  /** Asks the server for a day, written "2024-02-29". */
  request: (day: string) => Action;
  /** As for `useRequest`. */
  clear?: () => Action;
  /** Notes the chosen day and its name in a slice. */
  store?: (day: string, name: string) => Action;
}

const nameOf = (day: string) =>
  day === today() ? translate(LocaleKeys.containers.history.label.today) : formatDatefromLanguage(day);

/**
 * The one day of a history that is looked at, beginning with today. A screen with several lists of that day calls this
 * once and gives the result to each `DayList`.
 */
export const useDays = ({request, clear, store}: DaySource) => {
  const dispatch = useDispatch();
  const now = useToday();
  const [day, setDay] = useState(now);
  /** The day that the slice holds: a failed request leaves another day's rows there. */
  const [loaded, setLoaded] = useState<string>();
  const {outcome, sending, isSending, ask} = useRequest(clear);

  const open = (next: string) => {
    if (isSending()) return;
    setDay(next);
    if (store) dispatch(store(next, nameOf(next)));
    setLoaded(known => (known === next ? known : undefined));
    ask(request(next), () => setLoaded(next));
  };
  const begin = useEffectEvent(() => open(day));
  useEffect(() => begin(), []);

  return {
    day,
    name: nameOf(day),
    today: now,
    /** Whether rows and sums in the slice are those of the day. */
    isLoaded: loaded === day,
    /** Why there are none; absent while they are on their way. */
    failure: sending || loaded === day ? undefined : outcome.kind === 'failed' ? outcome.message : '',
    open,
    refresh: () => open(day),
  };
};

export type Days = ReturnType<typeof useDays>;
