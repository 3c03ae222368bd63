import {settings} from '@/platform/settings';
import {printable} from '@/util/displayText';
import {Headers} from './headers';
import {isToken, type Reply, readReply, type Told} from './reply';
import {isNotUserLinkAccountBank, isSuccess, PROBLEM} from './responseCodes';

/** How a request ended. `ok` tells that the server answered, not that it agreed: that is what `res_code` is for. */
export type ApiResponse<T = unknown> =
  {ok: true; status: number; data: Reply & Partial<T>} | {ok: false; problem: string; status?: number; data: Reply};

type Fields = Record<string, unknown>;
type Method = 'GET' | 'POST' | 'PUT' | 'PATCH';

const TIMEOUT = 45_000;

const {key: names, value: values} = Headers;
const headers = new Map<string, string>(Object.entries(Headers.default));
let tokenListener: (token: string) => void = () => {};
/** Counts the sessions. */
let session = 0;

const leadsUp = (path: string) => /(^|[\\/])(\.|%2e){2}([\\/]|$)/i.test(path.replace(/[?#].*/s, ''));

/**
 * The address of a path on the wallet server. Paths also come from replies, so the result is nothing when joining the
 * two would lead to another origin, or out of the service's part of the host: the token goes along.
 */
export const serverAddress = (path: string): string | undefined => {
  if (leadsUp(path)) return undefined;
  try {
    const address = new URL(settings.serverUrl + path);
    return address.origin === new URL(settings.serverUrl).origin ? address.href : undefined;
  } catch {
    return undefined;
  }
};

/** Hands every new access token to the listener; the client itself sends it from then on. */
export const onToken = (listener: (token: string) => void): void => {
  tokenListener = listener;
};

export const setAccessTokenHeader = (token: string): void => {
  headers.set(names.x_access_token, token);
};

export const hasSession = (): boolean => Boolean(headers.get(names.x_access_token));

export const setDeviceHeader = (device: {
  uniqueId: string;
  longitude: string | number;
  latitude: string | number;
  localIp?: string;
}): void => {
  headers.set(names.x_mobile_unique_id, device.uniqueId);
  setCurrentLocationHeader(device.latitude, device.longitude);
  if (device.localIp) headers.set(names.x_ip_address, device.localIp);
  else headers.delete(names.x_ip_address);
};

export const setCurrentLocationHeader = (latitude: string | number, longitude: string | number): void => {
  headers.set(names.x_latitude, String(latitude));
  headers.set(names.x_longitude, String(longitude));
};

export const setLanguageHeader = (language: string): void => {
  headers.set(names.x_language, language);
};

export const clearBasicAuthenHeader = (): void => {
  headers.set(names.authorization, '');
};

/** Ends the session on this side: the token is forgotten, and whatever the server still answers to it counts no more. */
export const setBasicAuthenHeader = (): void => {
  session += 1;
  headers.set(names.authorization, values.basicAuthen);
  headers.set(names.x_access_token, '');
};

/** Goes on with another token than before. A text that is no token changes nothing. */
export const renewToken = (token: string): void => {
  if (!isToken(token)) return;
  setAccessTokenHeader(token);
  try {
    tokenListener(token);
  } catch {
    // The caller gets its reply whatever the listener makes of the token.
  }
};

const takeToken = ({res_code, token}: Reply): void => {
  if (token && (isSuccess(res_code) || isNotUserLinkAccountBank(res_code))) renewToken(token);
};

const problemOf = (status: number): string => {
  if (status >= 400 && status < 500) return PROBLEM.client;
  if (status >= 500 && status < 600) return PROBLEM.server;
  return 'UNKNOWN_ERROR';
};

const timedOut = {ok: false, problem: PROBLEM.timeout, data: {}} as const;

const ask = async <T>(method: Method, path: string | undefined, body?: Fields): Promise<ApiResponse<T>> => {
  const address = path === undefined ? undefined : serverAddress(path);
  if (address === undefined) return {ok: false, problem: 'ADDRESS_ERROR', data: {}};
  const exchange = new AbortController();
  const timer = setTimeout(() => exchange.abort(), TIMEOUT);
  try {
    const response = await fetch(address, {
      method,
      headers: Object.fromEntries(headers),
      body: body && JSON.stringify(body, (_, value) => (typeof value === 'string' ? printable(value) : value)),
      // Another host would be sent the access token and the PIN.
      redirect: 'error',
      signal: exchange.signal,
    });
    const {ok, status} = response;
    const text = await response.text();
    // Android breaks off an answer without a word, and hands over what has arrived of it.
    if (exchange.signal.aborted) return timedOut;
    const data = readReply(text);
    return ok ? {ok, status, data: data as Reply & Partial<T>} : {ok, status, problem: problemOf(status), data};
  } catch {
    return exchange.signal.aborted ? timedOut : {ok: false, problem: PROBLEM.network, data: {}};
  } finally {
    clearTimeout(timer);
  }
};

const request = async <T>(...question: Parameters<typeof ask>): Promise<ApiResponse<T>> => {
  const askedIn = session;
  const response = await ask<T>(...question);
  // The next user must not see the former one's account, nor act with the token.
  if (askedIn !== session) return {ok: false, problem: PROBLEM.sessionEnded, data: {}};
  if (response.ok) takeToken(response.data);
  return response;
};

/** Without a body record no body is sent; an empty record is sent as "{}". Fields without a value are left out. */
export const post = <T extends Told<T> = object>(path: string, body?: Fields) => request<T>('POST', path, body);

export const put = <T extends Told<T> = object>(path: string, body: Fields) => request<T>('PUT', path, body);

export const patch = <T extends Told<T> = object>(path: string | undefined, body: Fields) =>
  request<T>('PATCH', path, body);

export const get = <T extends Told<T> = object>(path: string, query: Record<string, string | undefined> = {}) => {
  const given = Object.entries(query).filter((field): field is [string, string] => field[1] !== undefined);
  const search = new URLSearchParams(given).toString();
  return request<T>('GET', search ? `${path}?${search}` : path);
};
