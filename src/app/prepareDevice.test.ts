/*
 * Runs prepareDevice over fakes of the platform and looks at what can be seen from outside: the
 * headers of a later request, the alerts shown and the exits counted.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {post} from '@/api/client';
import {alertFake} from '@/platform/alert.fake';
import {applicationFake} from '@/platform/application.fake';
import {geolocationFake} from '@/platform/geolocation.fake';
import {integrityFake} from '@/platform/integrity.fake';
import {networkFake} from '@/platform/network.fake';
import {pushFake} from '@/platform/push.fake';
import {prepareDevice} from './prepareDevice';

// Gives back the real fetch, which the first test replaces for the whole process.
afterEach(() => vi.unstubAllGlobals());

test('a phone that grants and tells nothing is made ready all the same', async () => {
  pushFake.fails = true;
  geolocationFake.position = undefined;
  networkFake.ipv4Address = undefined;
  integrityFake.isRooted = undefined;
  // Answers with an empty record and keeps its arguments, from which the headers are read below.
  const fetch = vi.fn(async (_address: string, _request: RequestInit) => Response.json({}));
  vi.stubGlobal('fetch', fetch);
  await prepareDevice(() => {});
  // The headers are set without a request, so one has to be sent to see them.
  await post('/any');
  // With no position found, the zeros that prepareDevice begins with are sent, as texts.
  expect(fetch.mock.calls[0]?.[1].headers).toMatchObject({
    'x-mobile-unique-id': 'a1b2c3d4e5f60718',
    'x-latitude': '0',
    'x-longitude': '0',
    'x-language': 'TH',
  });
  // Not knowing whether the phone is rooted counts as not rooted, so nobody is stopped.
  expect(alertFake.shown).toEqual([]);
});

test('a rooted phone hears why the client ends', async () => {
  integrityFake.isRooted = true;
  await prepareDevice(() => {});
  // The alert is up by now, but the client ends when its button is pressed and not before.
  expect(applicationFake.exits).toBe(0);
  alertFake.press('ตกลง');
  expect(applicationFake.exits).toBe(1);
});
