export interface QrReader {
  /** The text of the QR code in a picture; rejects when none can be read. */
  read(uri: string): Promise<string>;
}
