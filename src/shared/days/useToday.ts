import {useEffect, useState} from 'react';
import {today} from '@/util/dates';

const DAY = 86_400_000;
const BANGKOK = 7 * 3_600_000;

/** The day in Thailand, also for a page that stays open past midnight. */
export const useToday = () => {
  const [day, setDay] = useState(today);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day waits for the next one
  useEffect(() => {
    const left = DAY - ((Date.now() + BANGKOK) % DAY);
    const timer = setTimeout(() => setDay(today()), left);
    return () => clearTimeout(timer);
  }, [day]);
  return day;
};
