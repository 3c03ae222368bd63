import type {Ref} from 'react';

export interface ScannedCode {
  data: string;
  /** "QR_CODE" or "CODE_128" on Android, "org.iso.QRCode" or "org.iso.Code128" on iOS. */
  type: string;
}

export interface CameraHandle {
  /** Takes a picture and gives its address. Rejects while there is no preview. */
  capture(): Promise<string>;
}

/** A preview that fills its box. Needs the camera permission; without it the box stays empty. */
export interface CameraProps {
  /** Called for every QR code and Code 128 seen, again and again while it stays in view. */
  onCode?: (code: ScannedCode) => void;
  ref?: Ref<CameraHandle>;
}
