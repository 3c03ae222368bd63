import {expect, test} from 'vitest';
import {serverAddress} from './serverAddress';

const page = 'http://localhost:4700';

test.each([
  ['https://wallet.example:8443/service/', undefined, false, 'https://wallet.example:8443/service'],
  ['/service', page, false, 'http://localhost:4700/service'],
  ['http://10.0.2.2:4700/service', undefined, true, 'http://10.0.2.2:4700/service'],
])('%s is the server for the page %s', (configured, origin, allowHttp, expected) => {
  expect(serverAddress(configured, origin, allowHttp)).toBe(expected);
});

test.each([
  ['http://wallet.example/service', page],
  ['ftp://wallet.example/service', page],
  ['https://user:word@wallet.example/service', page],
  ['https://wallet.example/service?a=1', page],
  ['/service', undefined],
])('%s is refused for the page %s', (configured, origin) => {
  expect(() => serverAddress(configured, origin, false)).toThrow('EXPO_PUBLIC_SERVER_URL');
});
