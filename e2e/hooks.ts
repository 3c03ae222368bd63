import type {Page} from '@playwright/test';

declare const velune: {
  open(sceneKey: string, properties?: object): boolean;
  state(): object;
  dispatch(action: {type: string}): void;
};

/** Opens a scene that no control at hand leads to. */
export const openScene = (page: Page, sceneKey: string, properties: object = {}) =>
  page.evaluate(([key, given]) => velune.open(key, given), [sceneKey, properties] as const);

/** All that the store holds, as one text. */
export const readState = (page: Page) => page.evaluate(() => JSON.stringify(velune.state()));

/** The key of the scene that is shown, also while its screen is not built. */
export const scene = async (page: Page) => {
  const {routes}: {routes: {scene: {sceneKey: string}}} = JSON.parse(await readState(page));
  return routes.scene.sceneKey;
};

/** Sends a request that a page which isn't there yet would send. */
export const dispatch = (page: Page, type: string, fields: object = {}) =>
  page.evaluate(action => velune.dispatch(action), {type, ...fields});

/** Leads from the landing to the PIN pad of a number, past the page that asks for it. */
export const openPinLogin = (page: Page, mobileNo: string) =>
  page.evaluate(number => {
    velune.dispatch({type: 'DEVICE_STORE_MOBILE_NO', mobileNo: number} as {type: string});
    velune.open('loginPinNoChangeDevice', {type: 'reset'});
  }, mobileNo);

/** Presses a push message in the system's list: it leads to a place of the client, whatever is in front. */
export const pressPush = (page: Page, redirectUri: string) =>
  page.evaluate(detail => dispatchEvent(new CustomEvent('push-press', {detail})), {
    id: 'N1',
    notificationGroup: 'ALERT',
    notificationType: '',
    redirectType: 'IN_APP',
    redirectUri,
  });
