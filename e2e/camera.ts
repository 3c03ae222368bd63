import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import type {LaunchOptions, Page} from '@playwright/test';
import {filmCodes, type Scenery} from './codes';
import {expect} from './fixtures';

export const fakeCamera = (settings = '') => `--use-fake-device-for-media-stream${settings}`;

export const FILM = '--use-file-for-fake-video-capture=';

type Launch = (
  browser: {launchOptions: LaunchOptions},
  use: (options: LaunchOptions) => Promise<void>,
) => Promise<void>;

/** For `test.use` of a whole file: a browser whose camera sees the QR code of this text. */
export const cameraSees = (text: string): {launchOptions: [Launch, {scope: 'worker'}]} => ({
  launchOptions: [
    async ({launchOptions: {args = [], ...others}}, use) => {
      const folder = mkdtempSync(join(tmpdir(), 'camera-'));
      const film = join(folder, 'code.y4m');
      await filmCodes(film, {QRCode: text});
      const executablePath = process.env.CHROMIUM;
      // Of the test library's own browsers, only the one of this name has a camera.
      const browser = {executablePath, channel: executablePath ? undefined : 'chromium'};
      await use({...others, ...browser, args: [...args, fakeCamera(), FILM + film]});
      rmSync(folder, {recursive: true});
    },
    {scope: 'worker'},
  ],
});

/** Changes what the camera of such a browser sees, also for the file's next tests. */
export const showToCamera = async ({args = []}: LaunchOptions, scenery: Scenery) => {
  const film = args.find(arg => arg.startsWith(FILM))?.slice(FILM.length);
  if (!film) throw new Error('This browser has no film for its camera');
  await filmCodes(film, scenery);
};

/** Waits until the camera that has just been opened has shown many pictures. */
export const watchCamera = (page: Page) =>
  expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(1.5);
