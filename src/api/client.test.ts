import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';

let client: typeof import('./client');
let answer: (request: IncomingMessage, response: ServerResponse) => void;
let requests: (Pick<IncomingMessage, 'method' | 'url' | 'headers'> & {body: string})[];

const server = createServer(async (request, response) => {
  let body = '';
  for await (const part of request) body += part;
  requests.push({method: request.method, url: request.url, headers: request.headers, body});
  answer(request, response);
});

const reply =
  (status: number, body: unknown, headers = {}): typeof answer =>
  (_, response) => {
    response.writeHead(status, headers).end(typeof body === 'string' ? body : JSON.stringify(body));
  };

beforeEach(async () => {
  requests = [];
  answer = reply(200, {res_code: '0000'});
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  vi.resetModules();
  const {settings} = await import('@/platform/settings');
  settings.serverUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}/service`;
  client = await import('./client');
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  server.closeAllConnections();
  server.close();
});

const nextHeaders = async () => {
  await client.post('/next');
  return requests.at(-1)?.headers ?? {};
};

test('requests carry the body as it was given, and the default headers', async () => {
  await client.post('/a', {b: '', a: null, left_out: undefined});
  await client.put('/b', {});
  await client.post('/c');
  await client.get('/d', {});
  await client.get('/e', {action: 'a&b', left_out: undefined});
  expect(requests.map(({method, url, body}) => `${method} ${url} ${body}`)).toEqual([
    'POST /service/a {"b":"","a":null}',
    'PUT /service/b {}',
    'POST /service/c ',
    'GET /service/d ',
    'GET /service/e?action=a%26b ',
  ]);
  for (const {headers} of requests) {
    expect(headers).toMatchObject({
      accept: 'application/json',
      'content-type': 'application/json',
      'cache-control': 'no-cache',
      authorization: 'Basic dGVzdDp0ZXN0LXBhc3M=',
      'x-platform': 'android',
    });
  }
  expect(Object.keys(requests[0]?.headers ?? {}).filter(name => name.startsWith('x-'))).toEqual(['x-platform']);
});

test('each header has one value, that of its last setter', async () => {
  client.setDeviceHeader({uniqueId: 'id', latitude: 0, longitude: 0, localIp: '10.0.0.1'});
  client.setCurrentLocationHeader('13.7', '100.5');
  client.setLanguageHeader('TH');
  expect(await nextHeaders()).toMatchObject({
    'x-mobile-unique-id': 'id',
    'x-latitude': '13.7',
    'x-longitude': '100.5',
    'x-ip-address': '10.0.0.1',
    'x-language': 'TH',
  });
  client.setDeviceHeader({uniqueId: 'id', latitude: 1, longitude: 2, localIp: undefined});
  const headers = await nextHeaders();
  expect(headers).toMatchObject({'x-latitude': '1', 'x-longitude': '2'});
  expect(headers).not.toHaveProperty('x-ip-address');
});

test('a token counts from the next request on, if it comes with a success', async () => {
  const listener = vi.fn();
  client.onToken(listener);
  const cases: [status: number, body: unknown, held: string | undefined][] = [
    [500, {res_code: '0000', token: 'A'}, undefined],
    [200, {res_code: '0301', token: 'B'}, undefined],
    [200, {token: 'C'}, undefined],
    [200, {res_code: '0422', token: 'D'}, 'D'],
    [200, {res_code: '0000', token: ''}, 'D'],
    [200, {res_code: '0000', token: 5}, 'D'],
    [200, {res_code: '0000', token: 'ก'}, 'D'],
    [200, {res_code: '0000', token: ' '}, 'D'],
    [201, {res_code: '000', token: 'Bearer E'}, 'Bearer E'],
  ];
  for (const [status, body, held] of cases) {
    answer = reply(status, body);
    await client.post('/login');
    answer = reply(200, {});
    expect([body, (await nextHeaders())['x-access-token']]).toEqual([body, held]);
  }
  expect(listener.mock.calls).toEqual([['D'], ['Bearer E']]);
});

test('the credential goes with a fingerprint login and is back after the logout', async () => {
  client.setAccessTokenHeader('T');
  client.clearBasicAuthenHeader();
  expect(await nextHeaders()).toMatchObject({authorization: '', 'x-access-token': 'T'});
  client.setBasicAuthenHeader();
  expect(await nextHeaders()).toMatchObject({authorization: 'Basic dGVzdDp0ZXN0LXBhc3M=', 'x-access-token': ''});
});

test('a build without the credential sends no half of one', async () => {
  vi.resetModules();
  const {settings} = await import('@/platform/settings');
  settings.basicCredential = '';
  const {Headers} = await import('./headers');
  expect(Headers.value.basicAuthen).toBe('');
});

test('an answer that comes after the logout brings nothing', async () => {
  const arrived = new Promise<() => void>(resolve => {
    answer = (...exchange) => resolve(() => reply(200, {res_code: '0000', token: 'T', balance: '5'})(...exchange));
  });
  const result = client.post('/balance');
  const send = await arrived;
  client.setBasicAuthenHeader();
  send();
  expect(await result).toEqual({ok: false, problem: 'SESSION_ENDED', data: {}});
  answer = reply(200, {});
  expect(await nextHeaders()).toMatchObject({'x-access-token': ''});
});

test('a listener that fails keeps no reply from its caller', async () => {
  client.onToken(() => {
    throw new Error('no store');
  });
  answer = reply(200, {res_code: '0000', token: 'T', balance: '5'});
  expect(await client.post('/a')).toMatchObject({ok: true, data: {balance: '5'}});
});

test('replies tell what the server said, whatever their form', async () => {
  const cases: [status: number, body: unknown, result: object][] = [
    [200, {res_code: '0240', res_desc: 'M'}, {ok: true, status: 200, data: {res_code: '0240', res_desc: 'M'}}],
    [200, {res_code: 0, res_desc: {}, n: 1, amount: null}, {ok: true, status: 200, data: {n: '1'}}],
    [200, '<html>Welcome to our hotel</html>', {ok: true, status: 200, data: {}}],
    [200, '{"res_code":"00', {ok: true, status: 200, data: {}}],
    [200, 'null', {ok: true, status: 200, data: {}}],
    [200, '["0000"]', {ok: true, status: 200, data: {}}],
    [204, '', {ok: true, status: 204, data: {}}],
    [404, {res_code: '1'}, {ok: false, status: 404, problem: 'CLIENT_ERROR', data: {res_code: '1'}}],
    [503, '', {ok: false, status: 503, problem: 'SERVER_ERROR', data: {}}],
  ];
  for (const [status, body, result] of cases) {
    answer = reply(status, body);
    expect(await client.post('/a')).toEqual(result);
  }
});

test('a lost connection and a redirect are network errors, and nothing is sent on', async () => {
  const failed = {ok: false, problem: 'NETWORK_ERROR', data: {}};
  answer = reply(307, '', {location: '/service/elsewhere'});
  expect(await client.post('/a', {pin_code: '1'})).toEqual(failed);
  expect(requests).toHaveLength(1);

  answer = (_, response) => response.writeHead(200, {'content-length': 99}).write('{', () => response.destroy());
  expect(await client.post('/a')).toEqual(failed);

  server.close();
  server.closeAllConnections();
  expect(await client.post('/a')).toEqual(failed);
});

test.each(['no reply', 'half a reply', 'half a reply on Android'])(
  'after 45 seconds with %s the request has timed out',
  async kind => {
    vi.useFakeTimers({toFake: ['setTimeout', 'clearTimeout']});
    if (kind.endsWith('Android')) {
      const usual = fetch;
      vi.stubGlobal('fetch', async (...request: Parameters<typeof fetch>) => {
        const response = await usual(...request);
        return {ok: true, status: 200, text: () => response.text().catch(() => '{')};
      });
    }
    const arrived = new Promise<void>(resolve => {
      answer = (_, response) => {
        if (kind !== 'no reply') response.writeHead(200).write('{');
        resolve();
      };
    });
    const result = client.post('/a');
    const ended = vi.fn();
    result.then(ended);
    await arrived;
    await vi.advanceTimersByTimeAsync(44_999);
    expect(ended).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    expect(await result).toEqual({ok: false, problem: 'TIMEOUT_ERROR', data: {}});
  },
);

test('a path never leads out of the service', async () => {
  const {settings} = await import('@/platform/settings');
  settings.serverUrl = 'https://wallet.test';
  expect(client.serverAddress('/mobile/a?b=1')).toBe('https://wallet.test/mobile/a?b=1');
  expect(client.serverAddress('/a..b/...?c=/../d')).toBe('https://wallet.test/a..b/...?c=/../d');
  vi.stubGlobal('fetch', vi.fn());
  const elsewhere = ['@evil.test/a', '.evil.test/a', ':444/a', ':x', '@['];
  for (const path of [...elsewhere, '/../b', '/a/%2E./b', '\\..\\b', '/a/..?c']) {
    expect([path, client.serverAddress(path)]).toEqual([path, undefined]);
    expect(await client.post(path)).toMatchObject({ok: false});
  }
  expect(fetch).not.toHaveBeenCalled();
});
