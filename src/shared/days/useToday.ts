import {useEffect, useState} from 'react';
import {application} from '@/platform/application';
import {today} from '@/util/dates';

const DAY = 86_400_000;
const BANGKOK = 7 * 3_600_000;

/** The day in Thailand, also for a page that stays open past midnight, or on a phone that sleeps until morning. */
export const useToday = () => {
  const [day, setDay] = useState(today);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      setDay(today());
      clearTimeout(timer);
      timer = setTimeout(look, DAY - ((Date.now() + BANGKOK) % DAY));
    };
    look();
    // Timers stand still while the phone sleeps.
    const stopWatching = application.subscribe(look);
    return () => {
      clearTimeout(timer);
      stopWatching();
    };
  }, []);
  return day;
};
