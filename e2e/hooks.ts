import type {Page} from '@playwright/test';

declare const velune: {open(sceneKey: string, properties?: object): boolean; state(): object};

/** Opens a scene that no control at hand leads to. */
export const openScene = (page: Page, sceneKey: string, properties: object = {}) =>
  page.evaluate(([key, given]) => velune.open(key, given), [sceneKey, properties] as const);

/** All that the store holds, as one text. */
export const readState = (page: Page) => page.evaluate(() => JSON.stringify(velune.state()));
