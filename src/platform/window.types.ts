export interface WindowSize {
  width: number;
  height: number;
}

export interface ClientWindow {
  /** The room that the client has: the screen of a phone, or its frame in a wide browser window. */
  size(): WindowSize;
  /** The client stands in a frame of that size, with room around it. Never on phones. */
  isFramed(): boolean;
  /** Told after the size or the frame has changed. Gives the function that ends it. */
  subscribe(listener: () => void): () => void;
  /** The thinnest line that can be drawn. */
  hairline: number;
  isNotchedIPhone: boolean;
}
