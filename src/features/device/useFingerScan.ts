import {useEffect, useRef} from 'react';
import {Fingerprint} from '@/util/device/fingerprint';

/** Waits for the owner's finger, no longer than the screen is there: a later touch must not act for it. */
export function useFingerScan() {
  const end = useRef(() => {});
  useEffect(() => () => end.current(), []);
  return {
    start: (onAccepted: () => void) => {
      end.current();
      end.current = Fingerprint.waitForTapFingerprint(onAccepted, () => {});
    },
    end: () => end.current(),
  };
}
