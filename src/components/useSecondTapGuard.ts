import {useLayoutEffect} from 'react';
import {secondTaps} from '@/platform/secondTaps';

/**
 * For what covers the rest of the client while it is in front. The second tap on what brought it there must not press
 * what now lies under the finger, and lead past all that there is to choose or to check; nor what comes to light when
 * it goes.
 */
export const useSecondTapGuard = (isInFront = true) =>
  useLayoutEffect(() => {
    if (!isInFront) return;
    secondTaps.ignore();
    return secondTaps.ignore;
  }, [isInFront]);
