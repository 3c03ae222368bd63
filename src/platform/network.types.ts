export interface NetworkState {
  isConnected: boolean;
}

export interface Network {
  state(): Promise<NetworkState>;
  /** The device's own addresses; "" when it has none to tell. */
  ipAddress(): Promise<string>;
  ipv4Address(): Promise<string>;
}
