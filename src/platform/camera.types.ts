import type {Ref} from 'react';
import type {CodeFormat, ScannedCode} from './codes';

export interface CameraHandle {
  /** Takes a picture and gives its address. Rejects while there is no preview. */
  capture(): Promise<string>;
}

/** A preview that fills its box. Needs the camera permission; without it the box stays empty. */
export interface CameraProps {
  /** Called for every code of the `formats` seen, again and again while it stays in view. */
  onCode?: (code: ScannedCode) => void;
  formats?: readonly CodeFormat[];
  /** The preview has begun, and with it the search for codes. */
  onReady?: () => void;
  /** There will be no preview: no camera is there, or another program holds it. */
  onFailure?: () => void;
  ref?: Ref<CameraHandle>;
}
