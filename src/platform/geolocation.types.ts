export interface Position {
  latitude: number;
  longitude: number;
}

export interface PositionOptions {
  enableHighAccuracy: boolean;
  /** Milliseconds to wait for a position. */
  timeout: number;
  /** Milliseconds that an older position may be old; 0 asks for a new one. */
  maximumAge: number;
}

export interface Geolocation {
  /** Rejects without a position. Never asks the user for the permission: `permissions.request` does that. */
  getCurrentPosition(options: PositionOptions): Promise<Position>;
  /** Offers to switch the device's positioning on. Resolves to "enabled", or to another word when it stays off. */
  openSwitch(question: {title: string; message: string; yes: string; no: string}): Promise<string>;
}
