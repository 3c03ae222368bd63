export interface PushMessage {
  notification?: {title: string; body: string};
}

/** Messages that the wallet server sends through the system's push service. Every question may reject. */
export interface Push {
  hasPermission(): Promise<boolean>;
  /** Resolves whatever the user answers. */
  requestPermission(): Promise<void>;
  /** The address of this device in the push service. */
  getToken(): Promise<string>;
  /** Told of messages that arrive while the client runs; the system doesn't show those by itself. */
  subscribe(listener: (message: PushMessage) => void): () => void;
}
