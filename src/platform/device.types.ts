export interface Device {
  /** Stays the same between starts; rejects when the device doesn't tell. */
  uniqueId(): Promise<string>;
  model(): string;
  systemName(): string;
  systemVersion(): string;
  isTablet(): boolean;
}
