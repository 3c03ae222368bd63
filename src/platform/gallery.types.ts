export type GalleryAnswer =
  {kind: 'picked'; uri: string} | {kind: 'cancelled'} | {kind: 'failed'; errorCode: string; errorMessage: string};

export interface Gallery {
  /** Lets the user choose one photo. Never rejects. */
  pickPhoto(): Promise<GalleryAnswer>;
  /** A small PNG of the picture as Base64 text, to be kept on the device. Rejects when it can't be read. */
  thumbnail(uri: string): Promise<string>;
}
