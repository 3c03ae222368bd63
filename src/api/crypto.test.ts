import {secp256k1} from '@noble/curves/secp256k1.js';
import {expect, test, vi} from 'vitest';
import {randomFake} from '@/platform/random.fake';
import {CryptoUtils} from './crypto';

// The library's own can't be watched.
vi.mock('@noble/curves/secp256k1.js', async importOriginal => {
  const library = await importOriginal<typeof import('@noble/curves/secp256k1.js')>();
  return {secp256k1: {...library.secp256k1, getSharedSecret: vi.fn(library.secp256k1.getSharedSecret)}};
});

const {createECDH, decrypt_aes, decrypt_key, encrypt_data, encrypt_key, encrypt_res, generateSecretKey} = CryptoUtils;

const bytes = (hex: string) => Uint8Array.from(Buffer.from(hex, 'hex'));
const IV = '000102030405060708090a0b0c0d0e0f';
const FULL_IV = 'f'.repeat(32);
const KEY = '00112233445566778899aabbccddeeffffeeddccbbaa99887766554433221100';

// The public key of the private key 1.
const PUBLIC_1 =
  '0479be667ef9dcbbac55a06295ce870b07029bfcdb2dce28d959f2815b16f81798' +
  '483ada7726a3c4655da4fbfc0e1108a8fd17b448a68554199c47d08ffb10d4b8';

test.each([
  // The counter's overflow, the repetition of short keys and UTF-8 all show here.
  ['123456', KEY, IV, 'e2469df09f39'],
  ['สวัสดี', KEY, IV, '33cc042412a859b28e8db73da03fd426059d'],
  ['hello', 'abc', IV, '419e1e89cd'],
  ['123456', '', IV, '876f033739be'],
  ['', KEY, IV, ''],
  [
    '0123456789abcdef0123456789abcdefX',
    KEY,
    FULL_IV,
    '30c8551ec407c0ff0a0d4aa6af50e126879afb30599052e2614758bced92950adb',
  ],
])('the server can open "%s" encrypted with "%s"', (text, key, iv, cipher) => {
  randomFake.next = [bytes(iv)];
  expect(encrypt_res(text, key)).toBe(`${cipher}.${iv}`);
  expect(decrypt_aes(`${cipher}.${iv}`, key)).toBe(text);
});

test.each([
  [
    '2',
    'c6047f9441ed7d6d3045406e95c07cd85c778e4b8cef3ca7abac09b95c709ee5',
    KEY,
    '1e1746c30d010d06d2f52bdf3655a507e7b7d8b10013197ff07a7db4cd51c11e11fad250a48ae72b8a3878aa66764d7fd29aa8fd6e51b742604f79386112cfb2',
  ],
  [
    '99',
    '00e3ae1974566ca06cc516d47e0fb165a674a3dabcfca15e722f0e3450f45889',
    '0123456789abcdef0123456789abcdef',
    'cef9b16e0b3f6fc95eb1d3de9a90300fb7db8ba35e94e89d71ccbda39b4aec75',
  ],
])('the request key is wrapped with the secret shared by the private keys 1 and 0x%s', (own, secret, key, wrapped) => {
  expect(generateSecretKey(PUBLIC_1, own)).toBe(secret);
  randomFake.next = [bytes(IV)];
  expect(encrypt_key(key, PUBLIC_1, own)).toBe(`${wrapped}.${IV}`);
  expect(decrypt_key(`${wrapped}.${IV}`, PUBLIC_1, own)).toBe(key);
});

test('two sides agree on a secret', () => {
  const [client, server] = [createECDH(), createECDH()];
  const [clientPublic, serverPublic] = [client, server].map(CryptoUtils.getPublicKey) as [string, string];
  expect(clientPublic).toMatch(/^04[0-9a-f]{128}$/);
  const wrapped = encrypt_key('key', serverPublic, CryptoUtils.getPrivateKey(client));
  expect(decrypt_key(wrapped, clientPublic, CryptoUtils.getPrivateKey(server))).toBe('key');
});

test('a session works its secret out once: phones stand still meanwhile', () => {
  const [mine, first, second] = [createECDH(), createECDH(), createECDH()];
  const own = CryptoUtils.getPrivateKey(mine);
  const work = vi.mocked(secp256k1.getSharedSecret);
  for (const server of [first, second]) {
    work.mockClear();
    const key = CryptoUtils.getPublicKey(server);
    expect(decrypt_key(encrypt_key('key', key, own), key, own)).toBe('key');
    expect(work).toHaveBeenCalledTimes(1);
  }
});

test.each(['', '04', `04${'0'.repeat(128)}`, 'not hex'])('the server key "%s" gives no secret', key => {
  expect(() => generateSecretKey(key, '1')).toThrow();
  expect(decrypt_key(`00.${IV}`, key, '1')).toBe('failed');
});

test('what is no encrypted text cannot be opened', () => {
  for (const text of [undefined, '', '00', `00.${IV}0`, `00.${IV.slice(1)}`, `0.${IV}`, `zz.${IV}`]) {
    expect([text, decrypt_aes(text, KEY)]).toEqual([text, 'failed']);
  }
  expect(decrypt_aes(`e2469df09f39.${IV}.more`, KEY)).toBe('123456');
});

test('keys and vectors are new each time, and absent values stay absent', () => {
  const pins = Array.from({length: 100}, () => encrypt_res('123456', KEY));
  expect(new Set(pins).size).toBe(100);
  const keys = Array.from({length: 100}, () => encrypt_data('a1b2c3d4e5f60718'));
  expect(new Set(keys).size).toBe(100);
  expect(keys[0]).toMatch(/^[0-9a-f]{64}$/);
  expect(encrypt_res(undefined, KEY)).toBeUndefined();
});
