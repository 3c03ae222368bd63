/*
 * Stubs fetch to check that picture bytes become a data URI, while a refusal or an empty body
 * gives undefined.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {downloadPicture} from './downloadPicture';

afterEach(() => vi.unstubAllGlobals());

// The bytes 00 7f ff are "AH//" in base64.
test.each([
  ['a picture', new Response(Uint8Array.of(0, 127, 255)), 'data:image/png;base64,AH//'],
  ['a refusal', new Response('{"res_code":"0301"}', {status: 403}), undefined],
  ['nothing', new Response(''), undefined],
])('the server answers with %s', async (_, response, picture) => {
  vi.stubGlobal('fetch', async () => response);
  expect(await downloadPicture('/banner', 'T')).toBe(picture);
});
