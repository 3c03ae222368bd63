import {call, put, select} from 'typed-redux-saga';
import type {ApiResponse} from '@/api/client';
import {CryptoUtils} from '@/api/crypto';
import {isSuccess} from '@/api/responseCodes';
import {CryptoApi} from '@/api/services/crypto';
import {system} from '@/platform/system';
import {CryptoActions, getPrivateMobileKey, getPublicMobileKey, getPublicServerKey} from '@/state/crypto';
import {DeviceInfo} from '@/util/device/deviceInfo';
import {padLeft} from '@/util/formatter';

/** Seals the secret fields of one request. */
export interface Envelope {
  /** The key of the sealed fields, wrapped for the server. */
  key: string;
  seal(value: string): string;
  seal(value: string | undefined): string | undefined;
}

const ENCRYPTED_FIELD = /^(?:[0-9a-f]{2})*\.[0-9a-f]{32}$/i;
const NO_TEXT = '\uFFFD';

let pair: ReturnType<typeof CryptoUtils.createECDH> | undefined;

/** Puts this run's key pair into the store; it is the same one however often the client asks the server for its key. */
function* storeDeviceKeys() {
  pair ??= CryptoUtils.createECDH();
  yield* put(CryptoActions.CryptoStorePublicMobile(CryptoUtils.getPublicKey(pair)));
  yield* put(CryptoActions.CryptoStorePrivateMobile(CryptoUtils.getPrivateKey(pair)));
}

/** Asks the server for its public key. A key that is no point of the curve is an answer that makes no sense. */
export function* exchangeKeys() {
  if (!(yield* select(getPublicMobileKey))) yield* storeDeviceKeys();
  const reply = yield* call(CryptoApi.exchangeKey, yield* select(getPublicMobileKey));
  if (!reply.ok || !isSuccess(reply.data.res_code)) return reply;
  const serverKey = reply.data.public_key ?? '';
  try {
    CryptoUtils.generateSecretKey(serverKey, yield* select(getPrivateMobileKey));
  } catch {
    return {...reply, data: {}};
  }
  yield* put(CryptoActions.CryptoStorePublicServer(serverKey));
  return reply;
}

/** Makes sure that a server key is at hand. Gives back the exchange's answer when there is still none. */
export function* ensureServerKey() {
  if (yield* select(getPublicServerKey)) return undefined;
  const reply = yield* exchangeKeys();
  return (yield* select(getPublicServerKey)) ? undefined : (reply as ApiResponse<never>);
}

export function* makeEnvelope() {
  const identifier = yield* call(DeviceInfo.getUniqueID);
  const requestKey = CryptoUtils.encrypt_data(system.os === 'android' ? padLeft(identifier, 32, '0') : identifier);
  const serverKey = yield* select(getPublicServerKey);
  const privateKey = yield* select(getPrivateMobileKey);
  const seal = (value: string | undefined) => CryptoUtils.encrypt_res(value, requestKey);
  return {key: CryptoUtils.encrypt_key(requestKey, serverKey, privateKey), seal} as Envelope;
}

/** Makes the function that opens the encrypted fields of a reply; it gives nothing for a field that cannot be opened. */
export function* replyOpener(wrappedKey: string | undefined) {
  const serverKey = yield* select(getPublicServerKey);
  const privateKey = yield* select(getPrivateMobileKey);
  const sealed = (text: string | undefined): text is string => text !== undefined && ENCRYPTED_FIELD.test(text);
  const replyKey = sealed(wrappedKey) ? CryptoUtils.decrypt_key(wrappedKey, serverKey, privateKey) : undefined;
  return (field: string | undefined) => {
    if (replyKey === undefined || !sealed(field)) return undefined;
    const text = CryptoUtils.decrypt_aes(field, replyKey);
    // The cipher cannot tell a wrong key, but what it gives then is hardly ever text.
    return text.includes(NO_TEXT) ? undefined : text;
  };
}
