import {useEffect, useRef} from 'react';
import {FingerprintModalAndroid, type FingerprintModalHandle} from '@/components/FingerprintModalAndroid';
import {Fingerprint} from '@/util/device/fingerprint';

/**
 * Waits for the owner's finger, no longer than the screen is there: a later touch must not act for it.
 * `hasFingerprintToken` is for the prompt: see there.
 */
export function useFingerScan(hasFingerprintToken = true) {
  const modal = useRef<FingerprintModalHandle>(null);
  const cancel = useRef(() => {});
  useEffect(() => () => cancel.current(), []);

  const hide = () => modal.current?.close();
  const end = () => {
    hide();
    cancel.current();
  };
  return {
    start: (onAccepted: () => void) => {
      end();
      modal.current?.open();
      const accept = () => {
        hide();
        onAccepted();
      };
      cancel.current = Fingerprint.waitForTapFingerprint(accept, hide);
    },
    end,
    /** What the page draws while the reader waits. */
    prompt: <FingerprintModalAndroid ref={modal} hasFingerprintToken={hasFingerprintToken} />,
  };
}
