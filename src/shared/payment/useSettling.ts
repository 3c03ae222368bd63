import {useEffect, useState} from 'react';

const SECOND_TAP = 300;

/**
 * Style for the button of a page that shows what is to be paid: a second tap on what has opened the page must not press
 * what now lies under the finger, and lead past all that there is to choose or to check.
 */
export function useSettling() {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), SECOND_TAP);
    return () => clearTimeout(timer);
  }, []);
  return {pointerEvents: isSettled ? 'auto' : 'none'} as const;
}
