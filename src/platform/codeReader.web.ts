import {useEffect, useState} from 'react';
import {loadBarcodeDetector} from './barcodes.web';

/** Whether the reader is there. Asked too early, the camera would fetch one from a remote host. */
export function useCodeReader() {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    let mounted = true;
    loadBarcodeDetector().then(BarcodeDetector => {
      Object.assign(globalThis, {BarcodeDetector});
      if (mounted) setReady(true);
    });
    return () => {
      mounted = false;
    };
  }, []);
  return ready;
}
