import {useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react';
import {detectCodes} from './barcodes.web';
import type {CameraProps} from './camera.types';

/**
 * Unasked, browsers give pictures 640 wide, in which the long barcodes on bills can't be read. Asked for a height as well,
 * some cut the sides off.
 */
const WIDTH = 1280;
const PAUSE = 300;
/** The reader may have been lost on its way from the server. */
const PAUSE_AFTER_FAILURE = 2000;

/** A view of its own: the module's would leave the camera on when it is closed before the camera has started. */
export function Camera({onCode, formats = [], onReady, onFailure, ref}: CameraProps) {
  const preview = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({
    capture: async () => {
      const video = preview.current;
      if (!video || video.readyState < video.HAVE_CURRENT_DATA) throw new Error('The camera is not ready');
      const canvas = document.createElement('canvas');
      canvas.width = video.videoWidth;
      canvas.height = video.videoHeight;
      canvas.getContext('2d')?.drawImage(video, 0, 0);
      return canvas.toDataURL('image/jpeg');
    },
  }));

  const fail = useEffectEvent(() => onFailure?.());
  const look = useEffectEvent(async (video: HTMLVideoElement, isOpen: () => boolean) => {
    if (!onCode || video.readyState < video.HAVE_CURRENT_DATA) return;
    for (const code of await detectCodes(video, formats)) if (isOpen()) onCode(code);
  });
  useEffect(() => {
    const video = preview.current;
    if (!video) return;
    let isOpen = true;
    let stream: MediaStream | undefined;
    const stop = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };
    const run = async () => {
      stream = await navigator.mediaDevices.getUserMedia({video: {facingMode: 'environment', width: {ideal: WIDTH}}});
      if (!isOpen) return stop();
      // Whoever is in front of the camera expects a mirror.
      const [track] = stream.getVideoTracks();
      if (track?.getSettings().facingMode !== 'environment') video.style.transform = 'scaleX(-1)';
      video.srcObject = stream;
      while (isOpen) {
        // Unplugged, or forbidden meanwhile.
        if (track?.readyState === 'ended') throw new Error('The camera is gone');
        const pause = await look(video, () => isOpen).then(
          () => PAUSE,
          () => PAUSE_AFTER_FAILURE,
        );
        await new Promise(resolve => setTimeout(resolve, pause));
      }
    };
    run().catch(() => {
      stop();
      // The last picture would stay behind what takes its place.
      video.srcObject = null;
      if (isOpen) fail();
    });
    return () => {
      isOpen = false;
      stop();
    };
  }, []);
  return <video ref={preview} autoPlay muted playsInline onLoadedData={onReady} style={cover} />;
}

const cover = {position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover'} as const;
