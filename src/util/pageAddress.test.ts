import {expect, test} from 'vitest';
import {isServicePage, pageAddress, speaksFor} from './pageAddress';

test.each([
  ['https://news.example/a?b=1', 'https://news.example/a?b=1'],
  ['http://news.example/', undefined],
  ['https://wallet.test@news.example/', undefined],
  ['javascript:alert(1)', undefined],
  [' java\nscript:alert(1)', undefined],
  ['data:text/html,<script>', undefined],
  ['file:///etc/passwd', undefined],
  ['about:blank', undefined],
  ['/mobile/terms', undefined],
  ['', undefined],
])('the page %j is shown as %j', (address, shown) => {
  expect(pageAddress(address)).toBe(shown);
});

// Whole origins are compared, so another scheme, a port or a longer host name is enough to fall
// outside the service.
test.each([
  ['https://wallet.test/anything', true],
  ['https://points.test/p?request_token=T1', true],
  ['http://points.test/', false],
  ['https://points.test.evil.example/', false],
  ['https://points.test:8443/', false],
  ['https://poіnts.test/', false],
  ['javascript:alert(1)', false],
])('%j belongs to the service: %j', (address, belongs) => {
  expect(isServicePage(address)).toBe(belongs);
});

// Browsers report the origin "null" for a page with an opaque origin; it does not parse as an
// address, so it speaks for nobody.
test.each([
  ['https://points.test', true],
  ['https://form.example', true],
  ['http://form.example', false],
  ['https://form.example.evil.example', false],
  ['https://evil.example', false],
  ['null', false],
  ['', false],
])('%j speaks for the page in front: %j', (origin, speaks) => {
  expect(speaksFor('https://points.test/p', origin, ['form.example'])).toBe(speaks);
});
