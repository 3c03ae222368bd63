export interface CodeFiles {
  /** Starts the client anew, with all of its code fetched again. */
  reload(): void;
}
