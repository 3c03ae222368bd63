import type {Locator, Page} from '@playwright/test';
import {expect} from './fixtures';
import {openPinLogin} from './hooks';

/** Somchai: the plain login of the sandbox. */
export const MOBILE_NO = '0812345678';
export const PIN = '112233';

export const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

/** One of the tabs of the main screen, or of a page. */
export const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true});

/** Opens the client; `query` is what the host hands it, as "?StartupType=004". Ends at the landing. */
export async function openClient(page: Page, query = '') {
  await page.clock.install();
  await page.goto(`/${query}`);
  await skipSplash(page);
}

/** Starts the client anew, with what it has stored. */
export async function restartClient(page: Page) {
  await page.reload();
  await skipSplash(page);
}

/** The splash stays for a second, in which nothing happens. */
async function skipSplash(page: Page) {
  await page.locator('#phone-frame img').first().waitFor({state: 'attached'});
  await page.clock.fastForward(1000);
}

/** Waits until nothing of the busy overlay is left: it takes no touch after the answer, but fades for a moment. */
export const expectIdle = (page: Page) => expect(page.locator('img[src*="/progress."]')).toHaveCount(0);

/** Stops the client's time, once whatever moves has come to rest. */
export const stopClock = async (page: Page) => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);

/** Enters digits on the pad in front: one by a press, which waits for the pad, the others by the quicker keyboard. */
export async function enterDigits(page: Page, digits: string) {
  await button(page, digits.charAt(0)).click();
  await page.keyboard.type(digits.slice(1));
}

/** Presses a key twice, faster than the client can answer the first press. */
export const tapTwice = (key: Locator) =>
  key.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

/** The key of the phone: the browser's Back stands for it. */
export const pressBack = (page: Page) => page.goBack();

/** The same on a receipt that has just come: a press right away would still be meant for the page before it. */
export async function leaveReceipt(page: Page) {
  await page.clock.fastForward(400);
  await pressBack(page);
}

/**
 * Closes a web page inside the client. Back counts once the client stands anew on the last of its history entries: it
 * first goes back to before the steps of that page.
 */
export async function closeWebPage(page: Page, close: () => Promise<unknown>) {
  await page.waitForFunction(() => !navigation.canGoForward);
  const place = await page.evaluateHandle(() => {
    const seen = {isAnew: false};
    navigation.addEventListener('currententrychange', () => {
      seen.isAnew = !navigation.canGoForward;
    });
    return seen;
  });
  await close();
  await expect.poll(() => place.evaluate(({isAnew}) => isAnew), 'the client has forgotten the closed page').toBe(true);
}

/** The way of somebody new, from the landing to the PIN pad. */
export async function enterMobileNo(page: Page, mobileNo = MOBILE_NO) {
  await button(page, 'LOGIN').click();
  await page.getByRole('textbox').fill(mobileNo);
  await button(page, 'Login').click();
}

/** Opens the client and logs in by the PIN, in the quickest way. Ends on the home page. */
export async function logIn(page: Page, {mobileNo = MOBILE_NO, pin = PIN, query = ''} = {}) {
  await openClient(page, query);
  await openPinLogin(page, mobileNo);
  await enterDigits(page, pin);
  await expect(tab(page, 'Home')).toBeVisible();
}

/** Closes an alert that has this to say, and not a word more. */
export async function closeAlert(page: Page, message: string) {
  const alert = page.getByRole('alertdialog');
  await expect(alert).toHaveText(`${message}OK`);
  await alert.getByRole('button').click();
}

/** Brings the page in front up to date. */
export async function pullDown(page: Page) {
  await page.mouse.move(180, 120);
  await page.mouse.down();
  await page.mouse.move(180, 340, {steps: 5});
  await page.mouse.up();
}

/** Asks, from the home page, to send 100 Baht to the merchant. */
export async function enterTransfer(page: Page) {
  await button(page, 'Transfer').click();
  await page.getByLabel('Wallet number, Phone number').fill('0866666666');
  await page.getByLabel('Amount (THB)').fill('100');
  await button(page, 'Transfer').click();
}

/** The same, up to the page that asks for the PIN. */
export async function prepareTransfer(page: Page) {
  await enterTransfer(page);
  await button(page, 'Confirm').click();
  await expect(page.getByText('Enter your PIN code here')).toBeVisible();
}

/** Keeps the answers of a path back, until the function that it gives is called. `reply` then takes their place. */
export async function holdAnswers(page: Page, path: string, reply?: object) {
  let release = () => {};
  const released = new Promise<void>(resolve => {
    release = resolve;
  });
  await page.route(`**${path}`, async route => {
    const response = await route.fetch();
    await released;
    await route.fulfill({response, json: reply});
  });
  return release;
}
