import {createCipheriv, createDecipheriv, createECDH, randomBytes} from 'node:crypto';

const CIPHER = 'aes-256-ctr';

/** The AES key of a key text: its bytes, repeated or cut to 32. */
const aesKey = (keyText: string) => (keyText === '' ? Buffer.alloc(32) : Buffer.alloc(32, keyText));

export const encrypt = (text: string, keyText: string, iv = randomBytes(16)) => {
  const cipher = createCipheriv(CIPHER, aesKey(keyText), iv);
  return `${cipher.update(text, 'utf8', 'hex')}${cipher.final('hex')}.${iv.toString('hex')}`;
};

/** Gives nothing for a text that is not of the encrypted form. A wrong key gives noise: the cipher cannot tell. */
export const decrypt = (field: string, keyText: string) => {
  if (!/^([0-9a-f]{2})*\.[0-9a-f]{32}$/i.test(field)) return undefined;
  const [hex = '', iv = ''] = field.split('.');
  const decipher = createDecipheriv(CIPHER, aesKey(keyText), Buffer.from(iv, 'hex'));
  return decipher.update(hex, 'hex', 'utf8') + decipher.final('utf8');
};

export interface Secret {
  $secret: string;
}

/** Marks a reply field that leaves encrypted; the reply then brings its own `key`. */
export const secret = (value: string): Secret => ({$secret: value});

const isSecret = (value: unknown): value is Secret =>
  typeof value === 'object' && value !== null && '$secret' in value && typeof value.$secret === 'string';

/** Two tabs of a browser are one device with two keys, which the tokens of their logins tell apart. */
interface Client {
  key: string;
  device: string;
  token: string;
}

const REMEMBERED = 100;

/** The server's key pair and the public keys of the clients that it has met. */
export class KeyRing {
  private readonly own = createECDH('secp256k1');
  /** The latest used first. The device is "" for a client that had not yet told which one it is. */
  private clients: Client[] = [];
  readonly publicKey = this.own.generateKeys('hex');

  /** Throws when the key is no point of the curve. */
  exchange(clientKey: string, device: string) {
    this.shared(clientKey);
    this.use(clientKey, device, '');
  }

  /** The request key that a client has wrapped, or nothing when none of the keys it may have used opens it. */
  unwrap(wrapped: string, device: string, token: string) {
    for (const {key} of this.candidates(device, token)) {
      const requestKey = decrypt(wrapped, this.shared(key));
      if (requestKey && /^[0-9a-f]{32,}$/i.test(requestKey)) {
        this.use(key, device, token);
        return requestKey;
      }
    }
    return undefined;
  }

  /** Encrypts the marked fields of a reply, at any depth, and adds the key that opens them. */
  seal(reply: object, device: string, token: string): object {
    const keyText = randomBytes(32).toString('hex');
    let sealed = false;
    const walk = (value: unknown): unknown => {
      if (isSecret(value)) {
        sealed = true;
        return encrypt(value.$secret, keyText);
      }
      if (Array.isArray(value)) return value.map(walk);
      if (typeof value !== 'object' || value === null) return value;
      return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, walk(inner)]));
    };
    const fields = Object.fromEntries(Object.entries(reply).map(([name, value]) => [name, walk(value)]));
    if (!sealed) return fields;
    const [client] = this.candidates(device, token);
    if (!client) throw new Error('No key was exchanged with this client');
    if ('token' in reply) client.token = String(reply.token);
    return {key: encrypt(keyText, this.shared(client.key)), ...fields};
  }

  private use(key: string, device: string, token: string) {
    const others = this.clients.filter(client => client.key !== key);
    this.clients = [{key, device, token}, ...others].slice(0, REMEMBERED);
  }

  /** Who may be asking from a device, the likeliest first. */
  private candidates(device: string, token: string) {
    const here = this.clients.filter(client => client.device === device || client.device === '');
    return here.sort((a, b) => Number(b.token === token) - Number(a.token === token));
  }

  private shared(clientKey: string) {
    return this.own.computeSecret(clientKey, 'hex', 'hex');
  }
}
