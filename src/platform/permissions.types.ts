/** Android's names; where iOS asks for the same thing, they stand for it there too. */
export type Permission =
  | 'android.permission.ACCESS_FINE_LOCATION'
  | 'android.permission.CAMERA'
  | 'android.permission.RECORD_AUDIO'
  | 'android.permission.WRITE_EXTERNAL_STORAGE'
  | 'android.permission.READ_CALENDAR'
  | 'android.permission.BLUETOOTH_CONNECT'
  | 'android.permission.READ_MEDIA_IMAGES'
  | 'ios.permission.CAMERA'
  | 'notification';

/**
 * "unavailable": never asked for, or the system has no such permission. "denied": refused, and may be asked for again.
 * "blocked": refused for good, so that only the system's settings help.
 */
export type PermissionStatus = 'granted' | 'denied' | 'limited' | 'unavailable' | 'blocked';

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  /** Asks the user. The reason is shown before, when the user has refused once. */
  request(permission: Permission, reason?: {title: string; message: string}): Promise<PermissionStatus>;
  /** Browsers keep the page of their settings to themselves. */
  hasSettings: boolean;
  /** Opens the client's page in the system's settings. */
  openSettings(): Promise<void>;
}
