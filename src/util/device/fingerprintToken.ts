import {secureStorage} from '@/platform/secureStorage';

const KEY = 'fingerprintToken';

/**
 * What the store holds in place of the token that logs in by fingerprint. The token itself stays in the protected
 * storage and is read only to be sent.
 */
export const TOKEN_KEPT = 'kept';

export const fingerprintToken = {
  /** Whether a token is kept; asks for no finger. */
  exists: () => secureStorage.hasItem(KEY).catch(() => false),
  /** The token, or nothing when it is gone or the finger was refused. */
  read: () =>
    secureStorage.getItem(KEY).then(
      token => token ?? undefined,
      () => undefined,
    ),
  /** Rejects when the token could not be kept: then the setting must not be shown as on. */
  keep: (token: string) => secureStorage.setItem(KEY, token),
  forget: () => secureStorage.removeItem(KEY).catch(() => {}),
};
