import {ctr} from '@noble/ciphers/aes.js';
import {bytesToHex, hexToBytes} from '@noble/ciphers/utils.js';
import {secp256k1} from '@noble/curves/secp256k1.js';
import {random} from '@/platform/random';

type KeyPair = {secretKey: Uint8Array; publicKey: Uint8Array};

const KEY_LENGTH = 32;
const IV_LENGTH = 16;
const FAILED = 'failed';
const GENERATOR = secp256k1.Point.BASE.toBytes(false);

const utf8 = (text: string) => new TextEncoder().encode(text);

/** The text's bytes over and over, until the key is full. */
const keyBytes = (keyText: string): Uint8Array => {
  const text = utf8(keyText);
  return Uint8Array.from({length: KEY_LENGTH}, (_, i) => text[i % text.length] ?? 0);
};

/** A new key pair. */
const createECDH = (): KeyPair => {
  // The seed is longer than a key, so that keys come out evenly spread over the curve's order.
  const secretKey = secp256k1.utils.randomSecretKey(random.randomBytes(48));
  // The same as `getPublicKey`, which first fills a table that pays only for many keys: phones stand still meanwhile.
  return {secretKey, publicKey: secp256k1.getSharedSecret(secretKey, GENERATOR, false)};
};

const getPublicKey = (pair: KeyPair): string => bytesToHex(pair.publicKey);

const getPrivateKey = (pair: KeyPair): string => bytesToHex(pair.secretKey);

/** Phones take their time to work it out, and a session has the same one for all that it sends and gets. */
let latest = {keys: '', secret: ''};

/** The secret that both sides can work out, as 64 hex digits. Throws when a key is none. */
const generateSecretKey = (peerPublicKey: string, privateKey: string): string => {
  const keys = `${peerPublicKey} ${privateKey}`;
  if (keys === latest.keys) return latest.secret;
  const point = secp256k1.getSharedSecret(
    hexToBytes(privateKey.padStart(2 * KEY_LENGTH, '0')),
    hexToBytes(peerPublicKey),
  );
  latest = {keys, secret: bytesToHex(point.subarray(1))};
  return latest.secret;
};

const encrypt_aes = (text: string, keyText: string): string => {
  const iv = random.randomBytes(IV_LENGTH);
  return `${bytesToHex(ctr(keyBytes(keyText), iv).encrypt(utf8(text)))}.${bytesToHex(iv)}`;
};

/** The plain text, or "failed". The cipher can't tell a wrong key: that gives a meaningless text. */
const decrypt_aes = (encrypted: string | undefined, keyText: string): string => {
  try {
    const [cipher = '', iv = ''] = (encrypted ?? '').split('.');
    if (iv.length !== 2 * IV_LENGTH) return FAILED;
    return new TextDecoder('utf-8', {ignoreBOM: true}).decode(
      ctr(keyBytes(keyText), hexToBytes(iv)).decrypt(hexToBytes(cipher)),
    );
  } catch {
    return FAILED;
  }
};

const encrypt_key = (text: string, peerPublicKey: string, privateKey: string): string =>
  encrypt_aes(text, generateSecretKey(peerPublicKey, privateKey));

const decrypt_key = (encrypted: string | undefined, peerPublicKey: string, privateKey: string): string => {
  try {
    return decrypt_aes(encrypted, generateSecretKey(peerPublicKey, privateKey));
  } catch {
    return FAILED;
  }
};

/**
 * The key text for one request. The server takes it as it is, so it owes nothing to the device's identifier: only
 * randomness makes a key that nobody can work out.
 */
const encrypt_data = (_identifier: string): string => bytesToHex(random.randomBytes(KEY_LENGTH));

/** One field's value, encrypted. An absent value stays absent, so that its field is left out of the request. */
function encrypt_res(value: string | number, keyText: string): string;
function encrypt_res(value: string | number | undefined, keyText: string): string | undefined;
function encrypt_res(value: string | number | undefined, keyText: string): string | undefined {
  return value === undefined ? undefined : encrypt_aes(String(value), keyText);
}

export const CryptoUtils = {
  createECDH,
  generateSecretKey,
  getPublicKey,
  getPrivateKey,
  decrypt_aes,
  decrypt_key,
  encrypt_key,
  encrypt_data,
  encrypt_res,
};
