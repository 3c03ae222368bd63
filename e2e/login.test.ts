/*
 * Runs the ways into the app against the sandbox: a new user by number and PIN, a remembered one
 * by PIN or finger, and the detours through updates, lost connections and refusals. Restarting the
 * client is the central step, since what it still knows afterwards decides between the landing and
 * the PIN page. Failures are set up right before the action that meets them, often for one answer
 * only, so that the next attempt can succeed.
 */
import type {Page} from '@playwright/test';
import type {SandboxControl} from '../sandbox/control';
import {expect, test} from './fixtures';
import {readState} from './hooks';
import {
  button,
  enterDigits,
  enterMobileNo,
  holdAnswers,
  logIn,
  MOBILE_NO,
  openClient,
  PIN,
  pressBack,
  restartClient,
} from './steps';

const EXCHANGE = '/mobile/e2e/exchange';
const VERSION = '/mobile/device/validate/version';
const DEVICE = '/mobile/device/validate/no-otp';
const NUMBER = '/mobile/device/validate/otp';
const LOGIN = '/mobile/authen/login';

const EXIT = 'Do you want to exit app';
const NOT_READY = 'System is not ready for this service. Please try again';

/**
 * Picks the dialog by its message, so a press on OK cannot answer another one by mistake.
 */
const dialog = (page: Page, message: string) => page.getByRole('alertdialog').filter({hasText: message});
const changeUser = (page: Page) => button(page, 'Change User');
const home = (page: Page) => page.getByText('SOMCHAI JAIDEE');

/** The operations asked since the last look, in their order. */
const watchRequests = (sandbox: SandboxControl) => {
  // Counts the requests already reported. It covers all of them and not just the filtered ones,
  // because it is used as an index into the full list.
  let seen = 0;
  return async () => {
    const all = await sandbox.requests();
    const fresh = all.slice(seen).map(({path}) => path);
    seen = all.length;
    return fresh.filter(path => [EXCHANGE, VERSION, DEVICE, NUMBER, LOGIN].includes(path));
  };
};

/** Comes back as the user who has logged in before. */
async function returnLater(page: Page) {
  await logIn(page);
  await restartClient(page);
}

test('somebody new logs in by number and PIN, and by the PIN alone from then on', async ({page, sandbox}) => {
  const asked = watchRequests(sandbox);
  await openClient(page);
  await expect(button(page, 'SIGN UP')).toBeVisible();
  // The landing itself asks nothing of the server; the requests begin with the first press.
  expect(await asked()).toEqual([]);

  await enterMobileNo(page, '081-234-5678');
  await enterDigits(page, PIN);
  await expect(home(page)).toBeVisible();
  // The order matters: the number is checked only after the exchange and the version, and the
  // login comes last.
  expect(await asked()).toEqual([EXCHANGE, VERSION, NUMBER, LOGIN]);
  expect((await sandbox.requests(NUMBER))[0]?.body).toEqual({
    phone_no: MOBILE_NO,
    device_model: 'Browser',
    version: '1.0.0',
  });

  await restartClient(page);
  await expect(changeUser(page)).toBeVisible();
  // After a restart the client asks about the device by itself, before any digit is entered, and
  // the number is not checked again.
  expect(await asked()).toEqual([EXCHANGE, VERSION, DEVICE, VERSION]);

  for (const attempt of [1, 2]) {
    await enterDigits(page, '998877');
    await expect(page.getByRole('alert')).toHaveText('The PIN is incorrect');
    // The login before the restart already counts as one, hence the added 1. Waiting for the count
    // keeps the second attempt apart from the first, as both show the same message.
    await expect.poll(async () => (await sandbox.requests(LOGIN)).length).toBe(1 + attempt);
  }
  await enterDigits(page, PIN);
  await expect(home(page)).toBeVisible();
  const keys = (await sandbox.requests(LOGIN)).map(({body}) => (body as {key: string}).key);
  // Four logins were sent with only two different PINs, so each login needs a key of its own, even
  // for a PIN entered before.
  expect(new Set(keys).size).toBe(4);
});

test('on a computer the keyboard is enough', async ({browser, baseURL}) => {
  // A page made from the browser has its own context, so it needs the base URL passed in and has
  // to be closed by the test.
  const page = await browser.newPage({baseURL, hasTouch: false});
  await openClient(page);
  await button(page, 'LOGIN').press('Enter');
  await expect(page.getByRole('textbox')).toBeFocused();
  // Typing waits until nothing is loading any more.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await page.keyboard.type(MOBILE_NO);
  await page.keyboard.press('Enter');
  // It has the focus once it listens.
  await expect(page.getByRole('main').filter({hasText: 'Enter your PIN code here'})).toBeFocused();
  await page.keyboard.type(PIN);
  await expect(home(page)).toBeVisible();
  await page.close();
});

test('pictures are as sharp as the screen', async ({browser, baseURL}) => {
  const page = await browser.newPage({baseURL, deviceScaleFactor: 3});
  await page.goto('/');
  const picture = page.locator('#phone-frame img').first();
  await expect(picture).toHaveAttribute('src', /bravik\.\w+@3x\.webp$/);
  // The picture is 390 pixels wide on the screen and therefore 1170 in the file. The poll waits
  // for it to load, as the width is 0 until then.
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(3 * 390);
  await page.close();
});

test('two quick presses on the landing open the page of the first', async ({page, sandbox}) => {
  // Holding the exchange keeps the first press undecided while the second one comes.
  const answer = await holdAnswers(page, EXCHANGE);
  await openClient(page);
  await expect(button(page, 'LOGIN')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // The event is sent straight to the button, without Playwright's wait for it to be clickable, so
  // both presses arrive in quick succession.
  await button(page, 'LOGIN').dispatchEvent('click');
  await button(page, 'SIGN UP').dispatchEvent('click');
  answer();
  await expect(page.getByRole('heading', {name: 'Login'})).toBeVisible();
  expect(await sandbox.requests(EXCHANGE)).toHaveLength(1);
});

test('an update can be taken or left when offered, and only be taken when forced', async ({page, sandbox, context}) => {
  const store = 'http://127.0.0.1/store';
  // The store is answered by the test itself, so no outside page is opened.
  await context.route(store, route => route.fulfill({body: 'The newest version'}));
  const answerVersion = (res_code: string, res_desc: string, force: boolean) =>
    sandbox.answer(VERSION, {res_code, res_desc, force, force_url: store});
  const answer = (message: string, name: string) => dialog(page, message).getByRole('button', {name}).click();
  const expectStore = async (message: string) => {
    // The wait for the new page starts before the press, or the page could open unnoticed.
    const opened = context.waitForEvent('page');
    await answer(message, 'OK');
    expect((await opened).url()).toBe(store);
    await (await opened).close();
  };

  await returnLater(page);
  await answerVersion('0004', 'There is a new version', false);
  await restartClient(page);
  await answer('There is a new version', 'Cancel');
  await changeUser(page).click();
  await button(page, 'LOGIN').click();
  await expectStore('There is a new version');
  // After the visit to the store the update is offered again at the next press, and declining it
  // leads on to the login.
  await button(page, 'LOGIN').click();
  await answer('There is a new version', 'Cancel');
  await expect(page.getByRole('heading', {name: 'Login'})).toBeVisible();

  const refuseNumber = async (force: boolean) => {
    // The same notice can also come with the check of the number, and there it is tried first as
    // forced and then as optional.
    await sandbox.answer(NUMBER, {res_code: '0002', res_desc: 'Not this version', force, force_url: store});
    await page.getByRole('textbox').fill(MOBILE_NO);
    await button(page, 'Login').click();
  };
  await refuseNumber(true);
  await expectStore('Not this version');
  await refuseNumber(false);
  await answer('Not this version', 'OK');
  // Once the optional notice is answered, the address of the store must be gone from the state.
  await expect.poll(() => readState(page)).not.toContain(store);

  await answerVersion('0003', 'This version is too old', true);
  await button(page, 'Back').click();
  await button(page, 'LOGIN').click();
  await expectStore('This version is too old');
  // A forced update does not lead on: after the store the user is still on the landing.
  await expect(button(page, 'LOGIN')).toBeVisible();
});

test('an ended session leads back to the PIN, and a change of user forgets who was there', async ({page, sandbox}) => {
  await returnLater(page);
  // Only the first login gets this answer, so the same PIN works on the next pad.
  await sandbox.answer(LOGIN, {body: {res_code: '0301', res_desc: 'Your login has expired'}, times: 1});
  await enterDigits(page, PIN);
  // The pad is remembered by its id, read before the dialog is answered, to tell it from the one
  // that replaces it.
  const usedPad = page.locator(`#${await page.locator('main').getAttribute('id')}`);
  await dialog(page, 'Your login has expired').getByRole('button', {name: 'OK'}).click();
  // The next one looks the same.
  await expect(usedPad).toHaveCount(0);
  await expect(changeUser(page)).toBeVisible();
  await pressBack(page);
  await dialog(page, EXIT).getByRole('button', {name: 'Cancel'}).click();

  await enterDigits(page, PIN);
  await expect(home(page)).toBeVisible();
  const {headers} = (await sandbox.requests(LOGIN)).at(-1) ?? {};
  // After an ended session the login goes out with the basic authorization and an empty access
  // token, so nothing of the old session is sent along.
  expect([headers?.authorization, headers?.['x-access-token']]).toEqual([expect.stringMatching(/^Basic/), '']);

  await restartClient(page);
  await changeUser(page).click();
  // The second restart checks that the user is forgotten for good and not only on the page that
  // was open.
  await restartClient(page);
  await expect(button(page, 'SIGN UP')).toBeVisible();
});

test('a remembered user gets in again once the server is back', async ({page, sandbox}) => {
  await returnLater(page);
  await expect(changeUser(page)).toBeVisible();

  // An aborted request looks to the client like a missing network, unlike the status 500 below,
  // which has a message of its own.
  await page.route(`**${EXCHANGE}`, route => route.abort());
  await restartClient(page);
  await dialog(page, 'Internet network is unavailable').getByRole('button', {name: 'OK'}).click();
  await page.unroute(`**${EXCHANGE}`);
  await button(page, 'Try again').click();
  await expect(page.getByText('Enter your PIN code here')).toBeVisible();

  await sandbox.answer(EXCHANGE, {status: 500, times: 1});
  await restartClient(page);
  await dialog(page, NOT_READY).getByRole('button', {name: 'OK'}).click();
  // After the failure the PIN can be entered directly, without a press on Try again.
  await enterDigits(page, PIN);
  await expect(home(page)).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
});

test('whoever asks for something before the code for it can be fetched is told, and gets in later', async ({page}) => {
  // Matches the address of a script that is fetched only when needed, which lets the test cut off
  // the code and leave the server reachable.
  const code = /featureWatchers/;
  const offline = dialog(page, 'Internet network is unavailable').getByRole('button', {name: 'OK'});
  await page.route(code, route => route.abort());
  await openClient(page);
  await button(page, 'LOGIN').click();
  await offline.click();
  // That has asked once more.
  await offline.waitFor();
  // The way is cleared before the dialog is answered, so that the next attempt finds the code.
  await page.unroute(code);
  await offline.click();
  await page.getByRole('textbox').fill(MOBILE_NO);
  await button(page, 'Login').click();
  await enterDigits(page, PIN);
  await expect(home(page)).toBeVisible();

  // A hotel network answers with its sign-in page and status 200. The import fails all the same,
  // and the user must get the same message as without a network.
  await page.route(code, route => route.fulfill({contentType: 'text/html', body: '<html>Sign in to the hotel</html>'}));
  await restartClient(page);
  await offline.click();
  await page.unroute(code);
  await button(page, 'Try again').click();
  await enterDigits(page, PIN);
  await expect(home(page)).toBeVisible();
});

test('a user whose account has moved to another device starts over', async ({page, sandbox}) => {
  await returnLater(page);
  await expect(changeUser(page)).toBeVisible();
  // The account moves while the PIN page is already open, so the client learns of it only from the
  // answer to the login.
  await sandbox.change(MOBILE_NO, {device: 'another phone'});
  await enterDigits(page, PIN);
  await dialog(page, 'This account is used on another device').getByRole('button', {name: 'OK'}).click();
  await expect(button(page, 'SIGN UP')).toBeVisible();
});

test('somebody new finds a way on whatever the server says to the landing', async ({page, sandbox}) => {
  await openClient(page);
  // Each bad answer is given once, first a page that is not JSON and then a status 500. The user
  // is told both times and must reach the login in the end.
  await sandbox.answer(VERSION, {raw: '<html>Sign in to the hotel</html>', times: 1});
  await button(page, 'LOGIN').click();
  await dialog(page, NOT_READY).getByRole('button', {name: 'OK'}).click();

  await sandbox.answer(VERSION, {status: 500, times: 1});
  await button(page, 'LOGIN').click();
  await dialog(page, NOT_READY).getByRole('button', {name: 'OK'}).click();
  await expect(page.getByRole('heading', {name: 'Login'})).toBeVisible();
  await button(page, 'Back').click();
  await expect(button(page, 'SIGN UP')).toBeVisible();
});

test('the mobile number decides on the way in', async ({page}) => {
  await openClient(page);
  await button(page, 'LOGIN').click();
  const enter = async (mobileNo: string) => {
    await page.getByRole('textbox').fill(mobileNo);
    await button(page, 'Login').click();
  };

  // This number is refused with a message on the page instead of a dialog.
  await enter('0712345678');
  await expect(page.getByRole('alert')).toHaveText('Mobile Number is invalid');
  const answer = await holdAnswers(page, NUMBER);
  await enter('0877777777');
  // While the answer is awaited the field is locked, so the number on the page remains the one
  // that was asked about.
  await expect(page.getByRole('textbox')).not.toBeEditable();
  answer();
  await dialog(page, 'Please call our call centre').getByRole('button', {name: 'Cancel'}).click();
  // Each number from here on meets another answer of the sandbox, and OK leads to the page that
  // fits it: a new PIN by OTP, the check of the device, or the registration.
  await enter('0855555555');
  await dialog(page, 'Please set a new PIN').getByRole('button', {name: 'OK'}).click();
  await expect(page.getByRole('heading', {name: 'OTP'})).toBeVisible();
  await pressBack(page);
  await enter('0844444444');
  await dialog(page, 'This account is used on another device').getByRole('button', {name: 'OK'}).click();
  await expect(page.getByRole('heading', {name: 'Verify Device'})).toBeVisible();
  await pressBack(page);
  await enter('0899999999');
  await dialog(page, 'No wallet is registered').getByRole('button', {name: 'OK'}).click();
  await expect(page.getByRole('heading', {name: 'Registration'})).toBeVisible();
});

test('a finger logs in where that is on, and the PIN remains', async ({page, sandbox}) => {
  await logIn(page);
  await sandbox.change(MOBILE_NO, {fingerprint: 'TOKEN'});
  // The token must be the same on both sides: in the account at the sandbox and in the simulated
  // device, where it has to outlast the restart.
  await page.evaluate(() => sessionStorage.setItem('simulated.fingerprintToken', 'TOKEN'));

  await restartClient(page);
  await button(page, 'Cancel').click();
  // Cancelling leaves the PIN page usable, and the button asks for the finger again. A wrong
  // finger keeps the question open for the right one.
  await button(page, 'Fingerprint').click();
  await button(page, 'Wrong finger').click();
  await button(page, 'Right finger').click();
  await expect(home(page)).toBeVisible();
  const [request] = await sandbox.requests('/mobile/fingerprint/login');
  expect(request?.body).toEqual({token_fingerprint: 'TOKEN'});

  // Now only the device still has the token. The finger is recognised there but the server refuses
  // it, and the PIN has to work on the same page.
  await sandbox.change(MOBILE_NO, {fingerprint: ''});
  await restartClient(page);
  await button(page, 'Right finger').click();
  await expect(page.getByRole('alert')).toHaveText('Fingerprint login has expired. Please log in with your PIN');
  await enterDigits(page, PIN);
  await expect(home(page)).toBeVisible();
});
