export interface PhotoAlbum {
  /** Makes sure that the album "Orvane" can be filled; on iOS the system may ask the user. Rejects when it can't. */
  prepare(): Promise<void>;
  /** Puts a PNG, given as Base64 text, into the album. A picture of the same name stays beside it. */
  save(fileName: string, base64: string): Promise<void>;
}
