import {join} from 'node:path';
import type {Locator, Page} from '@playwright/test';

/** The page that shows controls of the kit, for `test.use`. */
export const gallery = {webRoot: join(__dirname, '../dist/gallery')};

export const openControl = (page: Page, name: string) => page.goto(`/?control=${name}`);

declare const kit: {
  told: unknown[][];
  focus(sceneKey: string): void;
  read(picture: string): Promise<{data: string}[]>;
};

/** What the controls have told their screen so far. */
export const told = (page: Page) => page.evaluate(() => kit.told);

/** Brings another scene to the front, or the control's own back, which is "gallery". */
export const focusScene = (page: Page, sceneKey: string) => page.evaluate(key => kit.focus(key), sceneKey);

/** What the client's own reader finds in a part of the page. */
export const readCode = async (page: Page, part: Locator) => {
  const picture = `data:image/png;base64,${(await part.screenshot()).toString('base64')}`;
  return page.evaluate(async address => (await kit.read(address))[0]?.data, picture);
};
