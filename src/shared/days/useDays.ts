import {useEffectEvent, useLayoutEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {useFront} from '@/navigation/useFront';
import type {Action} from '@/state/defineSlice';
import type {RootState} from '@/state/root';
import {formatDatefromLanguage, today} from '@/util/dates';
import {useRequest} from '@/workflow/useRequest';
import {useToday} from './useToday';

interface DaySource {
  /** Asks the server for a day, written "2024-02-29". */
  request: (day: string) => Action;
  /** As for `useRequest`. */
  clear?: () => Action;
  /** Notes the chosen day and its name in the slice that holds rows and sums. */
  choose: (day: string, name: string) => Action;
  chosen: (state: RootState) => string | undefined;
  /** The day that the slice's rows and sums are of. */
  loaded: (state: RootState) => string | undefined;
}

const nameOf = (day: string) =>
  day === today() ? translate(LocaleKeys.containers.history.label.today) : formatDatefromLanguage(day);

/**
 * The one day of a history that is looked at, beginning with today. It stands in the store beside its rows, so a history
 * that is open twice shows the same day in both places. A screen with several lists of that day calls this once and
 * gives the result to each `DayList`.
 */
export const useDays = ({request, clear, choose, chosen, loaded}: DaySource) => {
  const dispatch = useDispatch();
  const now = useToday();
  const day = useSelector(chosen) || now;
  const isLoaded = useSelector(loaded) === day;
  /** The other place may have asked later, and then its answer is the one to wait for. */
  const isBusy = useSelector(({progress}: RootState) => progress.fetching);
  const {outcome, sending, isSending, ask} = useRequest(clear);

  const open = (next: string) => {
    if (isSending()) return;
    dispatch(choose(next, nameOf(next)));
    ask(request(next));
  };
  // Before the first picture, which would show the day that was looked at last.
  const begin = useEffectEvent(() => open(now));
  useLayoutEffect(() => begin(), []);
  // The other place may have left another day, or the answer did not come before the user went on. A refusal has been
  // told, and would be again over whatever tab is shown by now.
  useFront({onReturn: () => isLoaded || outcome.kind === 'failed' || open(day)});

  return {
    day,
    name: nameOf(day),
    today: now,
    /** Whether rows and sums in the slice are those of the day. */
    isLoaded,
    /** Why there are none; absent while they are on their way. */
    failure: isLoaded || sending || isBusy ? undefined : outcome.kind === 'failed' ? outcome.message : '',
    open,
    refresh: () => open(day),
  };
};

export type Days = ReturnType<typeof useDays>;
