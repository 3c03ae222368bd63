/** What the server sends along for the client alone. Anybody may have written it. */
export type PushData = Readonly<Record<string, unknown>>;

export interface PushMessage {
  notification?: {title: string; body: string};
  data?: PushData;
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
  /** The data of the message that the user has pressed last. It is told once. */
  takePressed(): PushData | undefined;
  /** Told when the user presses a message, in the system's list or as the client shows it. */
  onPress(listener: () => void): () => void;
}
