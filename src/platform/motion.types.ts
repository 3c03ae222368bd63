export interface Motion {
  /** The user has asked the system for less motion, or has the page read, which must not change meanwhile. */
  isUnwanted(): boolean;
}
