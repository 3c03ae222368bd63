export interface Integrity {
  /** Whether the system has been opened up, so that other apps could reach into this one. May reject. */
  isRooted(): Promise<boolean>;
}
