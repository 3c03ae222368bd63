export interface Random {
  /** Bytes from the cryptographic source. */
  randomBytes(count: number): Uint8Array;
}
