import {useEffect, useEffectEvent} from 'react';
import {backKey} from '@/platform/backKey';

/** Nobody has seen the receipt sooner. */
const GLANCE = 400;

/** The back key leaves a receipt, unless the press was meant for the page that it took the place of. */
export function useBackFromReceipt(leave: () => void) {
  const goBack = useEffectEvent(leave);
  useEffect(() => {
    const shown = performance.now();
    return backKey.subscribe(() => {
      if (performance.now() - shown >= GLANCE) goBack();
      return true;
    });
  }, []);
}
