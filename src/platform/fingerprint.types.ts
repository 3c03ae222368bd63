export interface Fingerprint {
  hasHardware(): Promise<boolean>;
  hasPermission(): Promise<boolean>;
  /** Whether the device knows a finger that is good enough to guard a secret. */
  hasEnrolled(): Promise<boolean>;
  /**
   * Waits for the owner's finger; rejects when the scan ends without it. Accepted, it has also released what the
   * secure storage keeps, so that the next read there needs no second prompt.
   */
  authenticate(onFailedAttempt?: () => void): Promise<void>;
  /** Ends the waiting, which makes `authenticate` reject. */
  cancel(): void;
}
