export type ApplicationState = 'active' | 'inactive' | 'background';

export interface Application {
  name: string;
  version: string;
  buildNumber: string;
  state(): ApplicationState;
  subscribe(listener: (state: ApplicationState) => void): () => void;
  /** Ends the client. Where a process can't be ended, nothing of the client is left to see or to use. */
  exit(): void;
}
