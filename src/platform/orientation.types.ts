/**
 * A wish without an answer: callers can't learn whether it was granted.
 */
export interface Orientation {
  lockToPortrait(): void;
}
