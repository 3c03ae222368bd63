/** Everything that the client keeps under protection. */
export type SecretName = 'fingerprintToken';

/**
 * Secrets that only the owner's finger releases. At the start ask `hasItem`, which never shows a prompt; read a secret
 * when it is needed. Right after `fingerprint.authenticate` it comes without a second prompt, since the accepted finger
 * has released it.
 */
export interface SecureStorage {
  hasItem(name: SecretName): Promise<boolean>;
  /** Null when nothing is kept, also when a newly enrolled finger has voided it. Rejects when the finger is refused. */
  getItem(name: SecretName): Promise<string | null>;
  /** Rejects when the secret could not be kept. Android asks for the finger here too. */
  setItem(name: SecretName, text: string): Promise<void>;
  removeItem(name: SecretName): Promise<void>;
}
