import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import type {LaunchOptions} from '@playwright/test';
import {filmCode} from './codes';

export const fakeCamera = (settings = '') => `--use-fake-device-for-media-stream${settings}`;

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
      await filmCode(film, text, 'QRCode');
      const executablePath = process.env.CHROMIUM;
      // Of the test library's own browsers, only the one of this name has a camera.
      const browser = {executablePath, channel: executablePath ? undefined : 'chromium'};
      await use({...others, ...browser, args: [...args, fakeCamera(), `--use-file-for-fake-video-capture=${film}`]});
      rmSync(folder, {recursive: true});
    },
    {scope: 'worker'},
  ],
});
