/*
 * Plays a phone's side of the encrypted protocol: a secp256k1 key agreement gives a shared secret,
 * that secret wraps a fresh key for each request, and this key encrypts the fields. `exchange` has
 * to come before `sealed`, `open` or `logIn`, which work with its secret. `send` carries the
 * device id, token and page in its headers and keeps a token that a reply brings.
 */
import {randomBytes} from 'node:crypto';
import {ctr} from '@noble/ciphers/aes.js';
import {secp256k1} from '@noble/curves/secp256k1.js';
import {bytesToHex, hexToBytes} from '@noble/curves/utils.js';

const aes = (text: string, iv: Uint8Array) => {
  const bytes = new TextEncoder().encode(text);
  // The key is made of the text's characters, not of its decoded hex: of a 64-character key the
  // first 32 count, and a shorter text repeats.
  return ctr(
    Uint8Array.from({length: 32}, (_, i) => bytes[i % bytes.length] ?? 0),
    iv,
  );
};
const seal = (text: string, keyText: string) => {
  const iv = randomBytes(16);
  return `${bytesToHex(aes(keyText, iv).encrypt(new TextEncoder().encode(text)))}.${bytesToHex(iv)}`;
};
const unseal = (field: string, keyText: string) => {
  const [hex = '', iv = ''] = field.split('.');
  return new TextDecoder().decode(aes(keyText, hexToBytes(iv)).decrypt(hexToBytes(hex)));
};

/** A phone that speaks to the service, for tests of the service itself. Its encryption is its own, on purpose. */
export class Phone {
  id = bytesToHex(randomBytes(8));
  token = '';
  /** The address of the page that the client runs in. */
  page = '';
  private shared = '';
  constructor(private readonly url: string) {}

  async send(path: string, body?: object, method = 'POST') {
    const response = await fetch(`${this.url}/service${path}`, {
      method,
      headers: {'x-mobile-unique-id': this.id, 'x-access-token': this.token, referer: this.page},
      body: body && JSON.stringify(body),
    });
    const reply = await response.json();
    if (reply.token) this.token = reply.token;
    return reply;
  }

  async exchange() {
    const {secretKey, publicKey} = secp256k1.keygen();
    const sent = bytesToHex(secp256k1.Point.fromBytes(publicKey).toBytes(false));
    const {public_key} = await this.send('/mobile/e2e/exchange', {public_key: sent});
    // The first byte only tells the form of the point. The 32 bytes of the x coordinate remain,
    // which is what `computeSecret` gives the server.
    this.shared = bytesToHex(secp256k1.getSharedSecret(secretKey, hexToBytes(public_key)).slice(1));
  }

  sealed(fields: Record<string, string>) {
    const key = bytesToHex(randomBytes(32));
    const sealed = Object.entries(fields).map(([name, value]) => [name, seal(value, key)]);
    return {...Object.fromEntries(sealed), key: seal(key, this.shared)};
  }

  open(reply: Record<string, string>, field: string) {
    return unseal(reply[field] ?? '', unseal(reply.key ?? '', this.shared));
  }

  logIn(phone_no: string, pin_code: string) {
    return this.send('/mobile/authen/login', {phone_no, ...this.sealed({pin_code})});
  }
}
