/*
 * Tries the scanner controls by themselves, on a gallery page, with a faked camera or chosen
 * pictures as the source of codes. `told` gives the list of what a control has reported so far,
 * and the tests compare that whole list, so a code told twice fails as surely as a missing one.
 * Moving the focus to the scene 'another' and back to 'gallery' ends one visit and begins the
 * next. Tests that need other camera arguments launch a browser of their own and close it at the
 * end.
 */
import type {Route} from '@playwright/test';
import {cameraSees, FILM, fakeCamera, showToCamera, watchCamera} from './camera';
import {choosePicture, codePicture, filmCodes} from './codes';
import {focusScene, gallery, openControl, readCode, told} from './controls';
import {expect, test} from './fixtures';
import {closeAlert, holdAnswers} from './steps';

/**
 * `kit` and `tracks` live in the page, not in the test's process. These declarations merely let
 * the callbacks that run in the browser be type-checked.
 */
declare const kit: {focus(sceneKey: string): void};
declare const tracks: MediaStreamTrack[];

const SEEN = 'seen by the camera';

test.use({...gallery, ...cameraSees(SEEN)});

test('the camera reads one code for each visit, and the same again once it has been out of sight', async ({
  page,
  context,
  launchOptions,
}) => {
  await context.grantPermissions(['camera']);
  await openControl(page, 'scanner');
  const once = [['code', SEEN, 'QR_CODE']];
  await expect.poll(() => told(page)).toEqual(once);
  // The code stays in view for some more readings.
  await watchCamera(page);
  // Compared once, without polling: a poll would be content with its first look and miss a second
  // report.
  expect(await told(page)).toEqual(once);

  // The code has not been out of sight meanwhile, so a new visit alone does not have it told
  // again.
  await focusScene(page, 'another');
  await focusScene(page, 'gallery');
  await watchCamera(page);
  expect(await told(page)).toEqual(once);
  // The whole round is repeated until it succeeds, as the camera takes up a new view with some
  // delay. A further round cannot overshoot two reports, since a visit tells one code at most.
  await expect(async () => {
    await showToCamera(launchOptions, {});
    await page.waitForTimeout(2000);
    await showToCamera(launchOptions, {QRCode: SEEN});
    await expect.poll(() => told(page), {timeout: 5000}).toEqual([...once, ...once]);
  }).toPass();
});

test('the camera goes off with its scene, also when it was still starting', async ({page, context}) => {
  await context.grantPermissions(['camera']);
  // Runs before the page's own scripts, so the control already gets the wrapped `getUserMedia`.
  // `bind` is needed because the browser's method fails without its object.
  await page.addInitScript(() => {
    const tracks: MediaStreamTrack[] = [];
    const devices = navigator.mediaDevices;
    const start = devices.getUserMedia.bind(devices);
    devices.getUserMedia = async wanted => {
      // The first time is the question for the permission.
      if (tracks.length > 0) kit.focus('another');
      // On the second call the scene has lost its focus by now, yet the stream still starts. The
      // control is handed a camera that it has to stop at once.
      const stream = await start(wanted);
      tracks.push(...stream.getTracks());
      return stream;
    };
    Object.assign(globalThis, {tracks});
  });
  await openControl(page, 'scanner');
  // One track comes from the question for the permission and one from the camera itself; both have
  // to be stopped.
  await expect.poll(() => page.evaluate(() => tracks.map(track => track.readyState))).toEqual(['ended', 'ended']);
});

test('a camera that is taken away is told like a missing one, and is used again once it is back', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['camera']);
  await openControl(page, 'scanner');
  await watchCamera(page);
  // Takes the camera away while it is running, which has to bring the message for a missing one,
  // not the one for a refusal.
  await context.clearPermissions();
  const missing = page.getByText('There is no camera to scan with');
  await expect(missing).toBeVisible();
  await context.grantPermissions(['camera']);
  await focusScene(page, 'another');
  await focusScene(page, 'gallery');
  await watchCamera(page);
  await expect(missing).toBeHidden();
});

test('a long barcode is read, though cameras give small pictures to whoever names no size', async ({
  playwright,
  launchOptions,
  baseURL,
}, testInfo) => {
  const film = testInfo.outputPath('bill.y4m');
  const bill = '|099400016545000\n1234567890122\n00\n0';
  await filmCodes(film, {Code128: bill}, {width: 1280, height: 720});
  // The film is an argument of the launch, so the browser that the other tests share cannot show
  // it.
  const browser = await playwright.chromium.launch({...launchOptions, args: [fakeCamera(), FILM + film]});
  const page = await browser.newPage({baseURL, permissions: ['camera']});
  // Unlike a camera, a film comes in its own size where nobody names one.
  await page.addInitScript(() => {
    const devices = navigator.mediaDevices;
    const start = devices.getUserMedia.bind(devices);
    // A width that the control names overrides the 640, as it is spread later: 640 and then 1280
    // gives 1280. `Object` turns a plain `true` or a missing value into something with nothing to
    // spread, and the 640 stays.
    devices.getUserMedia = wanted => start({video: {width: 640, ...Object(wanted?.video)}});
  });
  await openControl(page, 'barcodeScanner');
  await expect.poll(() => told(page)).toEqual([['code', bill, 'CODE_128']]);
  await browser.close();
});

test('a picture stands in for a camera that is refused', async ({page, context}) => {
  await context.grantPermissions(['notifications']);
  await openControl(page, 'barcodeScanner');
  await expect(page.getByRole('alert')).toHaveText(/^Please allow access to camera/);
  await choosePicture(page, await codePicture('123456789012', 'Code128'));
  await expect.poll(() => told(page)).toEqual([['code', '123456789012', 'CODE_128']]);
});

test('a picture stands in for a camera that is missing', async ({playwright, launchOptions, baseURL}) => {
  const browser = await playwright.chromium.launch({...launchOptions, args: [fakeCamera('=device-count=0')]});
  const page = await browser.newPage({baseURL, permissions: ['camera']});
  await openControl(page, 'scanner');
  await expect(page.getByRole('alert')).toHaveText('There is no camera to scan with');
  // This control takes no barcode from a picture, whereas 'barcodeScanner' does. The refusal
  // leaves it ready for the next picture.
  await choosePicture(page, await codePicture('123456789012', 'Code128'));
  await closeAlert(page, 'Sorry Invalid QR code format');
  await choosePicture(page, await codePicture('chosen', 'QRCode'));
  await expect.poll(() => told(page)).toEqual([['code', 'chosen']]);
  await browser.close();
});

test('a picture without a code is nothing to tell whoever has left the scanner', async ({page, context}) => {
  await context.grantPermissions(['notifications']);
  // Holds back the reader, so that the picture cannot be searched before the scene has been left.
  const release = await holdAnswers(page, '/*.wasm');
  await openControl(page, 'scanner');
  await choosePicture(page, await codePicture('123456789012', 'Code128'));
  await focusScene(page, 'another');
  release();
  // Once this picture has been searched, so has the chosen one.
  await expect(readCode(page, page.locator('body'))).rejects.toThrow('no code');
  // This would pass at once if the search were still going on; the wait before it gives it its
  // meaning.
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('a reader that was lost on its way is fetched again', async ({page, context}) => {
  await context.grantPermissions(['camera']);
  const faults: ((route: Route) => Promise<void>)[] = [
    route => route.abort(),
    route => route.fulfill({status: 503, body: 'Busy'}),
  ];
  // One fault is used up by each request: the first is cut off, the second gets a 503, and from
  // the third on the requests go through.
  await page.route('**/*.wasm', route => (faults.shift() ?? (() => route.continue()))(route));
  await openControl(page, 'scanner');
  await expect.poll(() => told(page)).toEqual([['code', SEEN, 'QR_CODE']]);
  // Nothing left here means that both faults were met before the code was read.
  expect(faults).toEqual([]);
});
