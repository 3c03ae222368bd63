export interface CodeFiles {
  /** Whether the client can be loaded anew. Whoever tries that without a connection loses the page that is open. */
  canReload(): Promise<boolean>;
  /** Starts the client anew, with all of its code fetched again. */
  reload(): void;
}
