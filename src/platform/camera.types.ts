import type {Ref} from 'react';
import type {ScannedCode} from './codes';

export interface CameraHandle {
  /** Takes a picture and gives its address. Rejects while there is no preview. */
  capture(): Promise<string>;
}

/** A preview that fills its box. Needs the camera permission; without it the box stays empty. */
export interface CameraProps {
  /** Called for every QR code and Code 128 seen, again and again while it stays in view. */
  onCode?: (code: ScannedCode) => void;
  /** There will be no preview: no camera is there, or another program holds it. */
  onFailure?: () => void;
  ref?: Ref<CameraHandle>;
}
