/*
 * Plays several starts of the browser's device module in one run, each over a store that already
 * holds a chosen identifier.
 */
import {afterEach, expect, test, vi} from 'vitest';

afterEach(() => vi.unstubAllGlobals());

test('a browser keeps its identifier, and replaces a damaged one, which no header could carry', async () => {
  // The module reads the user agent while it loads, so this has to be in place before the first
  // import.
  vi.stubGlobal('navigator', {userAgent: ''});
  const start = async (kept: string) => {
    // The module remembers its identifier in a variable; without a reset, a second start would not
    // read the store again.
    vi.resetModules();
    const {storageFake} = await import('./storage.fake');
    storageFake.items.set('deviceId', kept);
    const id = await (await import('./device.web')).device.uniqueId();
    expect(storageFake.items.get('deviceId')).toBe(id);
    return id;
  };
  const id = await start('ก\n');
  expect(id).toMatch(/^[0-9a-f]{16}$/);
  expect(await start(id)).toBe(id);
});
