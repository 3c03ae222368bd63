import {useEffect, useState} from 'react';

const SECOND_TAP = 300;

/**
 * Style for what has just opened: a second tap on what opened it must not press what now lies under the finger, and lead
 * past all that there is to choose or to check.
 */
export function useSettling(isOpen = true) {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(isOpen), SECOND_TAP);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return {pointerEvents: isSettled ? 'auto' : 'none'} as const;
}
