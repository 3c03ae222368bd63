export interface Deferred {
  /** Runs the action once running animations have ended. Gives the function that calls it off. */
  afterAnimations(action: () => void): () => void;
}
