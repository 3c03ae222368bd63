import {useEffect, useState} from 'react';
import {application} from '@/platform/application';
import {subSplitTimes} from '@/util/formatter';

/** How long a text such as "0:05:00" says, in seconds. */
const secondsIn = (validity: string) =>
  subSplitTimes(validity).reduce((seconds, part) => 60 * seconds + Number(part), 0);

const endOf = (validity: string) => Date.now() + 1000 * secondsIn(validity);
const secondsUntil = (end: number) => Math.max(0, Math.ceil((end - Date.now()) / 1000));

/**
 * The seconds left of a validity that begins now. They follow the clock, not the steps, which the system may hold back
 * while the client is in the background. `restart` takes the validity of a new password.
 */
export function useCountdown(validity: string) {
  const [end, setEnd] = useState(() => endOf(validity));
  const [left, setLeft] = useState(() => secondsUntil(end));
  useEffect(() => {
    const look = () => {
      const seconds = secondsUntil(end);
      setLeft(seconds);
      if (seconds === 0) stop();
    };
    const timer = setInterval(look, 200);
    const stopWatching = application.subscribe(look);
    const stop = () => {
      clearInterval(timer);
      stopWatching();
    };
    look();
    return stop;
  }, [end]);
  return {left, restart: (next: string) => setEnd(endOf(next))};
}
