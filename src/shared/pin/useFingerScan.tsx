import {useEffect, useRef} from 'react';
import {FingerprintModalAndroid, type FingerprintModalHandle} from '@/components/FingerprintModalAndroid';
import {AlertUtils} from '@/util/device/alertUtils';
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
    /** `tell` says why this device can't wait for a finger, as far as that is known. */
    start: (onAccepted: () => void, tell: (reason: string) => void = AlertUtils.alertWithoutCancel) => {
      end();
      let isWanted = true;
      cancel.current = () => {
        isWanted = false;
      };
      const accept = () => {
        hide();
        onAccepted();
      };
      Fingerprint.isFingerprintAvailable(
        () => {
          if (!isWanted) return;
          modal.current?.open();
          cancel.current = Fingerprint.waitForTapFingerprint(accept, hide);
        },
        reason => {
          if (isWanted && typeof reason === 'string') tell(reason);
        },
      );
    },
    end,
    /** What the page draws while the reader waits. */
    prompt: <FingerprintModalAndroid ref={modal} hasFingerprintToken={hasFingerprintToken} />,
  };
}
