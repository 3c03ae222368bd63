import type {CodeFormat, ScannedCode} from './codes';

export interface QrReader {
  /** The codes of these kinds in a picture; rejects when none can be read. */
  read(uri: string, formats: readonly CodeFormat[]): Promise<ScannedCode[]>;
}
