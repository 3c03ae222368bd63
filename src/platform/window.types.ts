interface WindowSize {
  width: number;
  height: number;
}

export interface ClientWindow {
  /** The room that the client has: the screen of a phone, or its frame in a wide browser window. */
  size(): WindowSize;
  /** The client doesn't just fill the window: it stands in a frame of that size. Never on phones. */
  isFramed(): boolean;
  /** How much the system's bar covers of a box that reaches down to the edge of the screen. */
  coveredBelow(): number;
  /** Told after the size or the frame has changed. Gives the function that ends it. */
  subscribe(listener: () => void): () => void;
  /** How much larger than usual the user has all texts written, as 1.3. */
  textScale(): number;
  /** A size of letters as the platform has to be told it: phones enlarge it by themselves. */
  enlarged(size: number): number;
  /** The thinnest line that can be drawn. */
  hairline: number;
  isNotchedIPhone: boolean;
}
