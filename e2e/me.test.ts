/*
 * Covers what a user does from the Me tab: picture, sign-out, language, customer service, address
 * and the rows that lead elsewhere. The tests go through the page like a user, then read the
 * sandbox's log of requests to see what the server was told and how often. Many first set a
 * refusal with times: 1, so that the same button is pressed twice, once refused and once accepted,
 * and the expected number of requests counts both. Double taps check that an action runs once.
 */
import type {Page} from '@playwright/test';
import {codePicture} from './codes';
import {expect, test} from './fixtures';
import {openPinLogin, openScene} from './hooks';
import {
  button,
  enterDigits,
  holdAnswers,
  logIn,
  PIN,
  pressBack,
  restartClient,
  stopClock,
  tab,
  tapTwice,
} from './steps';

const LOGOUT = '/mobile/authen/logout';
const CONTACT = '/mobile/support/contact';
const LANGUAGE = '/mobile/user/change/language';
const ADDRESS = '/api/v1/wallet/edit_address';
const MERCHANT = '0866666666';

const dialog = (page: Page, message: string) => page.getByRole('alertdialog').filter({hasText: message});

const openMe = async (page: Page, mobileNo?: string) => {
  await logIn(page, {mobileNo});
  await tab(page, 'Me').click();
};

test('a chosen picture stays on the device, for its own wallet', async ({page}) => {
  await openMe(page);
  // A locator is looked up anew at each use, so this one still works after the restarts below.
  const picture = button(page, 'Choose a picture').locator('img').last();
  const before = (await picture.getAttribute('src')) ?? '';
  const choose = async (file: {name: string; mimeType: string; buffer: Buffer}) => {
    // The wait has to begin before the click, or the event could pass unnoticed.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Choose a picture').click();
    await (await chooser).setFiles(file);
  };
  // Named and typed as a PNG, but its bytes are plain text. The choice after it must still work.
  await choose({name: 'letter.png', mimeType: 'image/png', buffer: Buffer.from('no picture')});
  await choose(await codePicture('me', 'QRCode'));
  await expect(picture).not.toHaveAttribute('src', before);
  const chosen = (await picture.getAttribute('src')) ?? '';

  // The other wallet comes first: it must show the former picture although the same device has
  // just stored a new one. Then the owner logs in again and finds the chosen one.
  for (const [mobileNo, shown] of [
    [MERCHANT, before],
    ['0812345678', chosen],
  ] as const) {
    await restartClient(page);
    await openPinLogin(page, mobileNo);
    await enterDigits(page, PIN);
    await tab(page, 'Me').click();
    await expect(picture).toHaveAttribute('src', shown);
  }
});

test('signing out asks first, and ends the session on the server', async ({page, sandbox}) => {
  await openMe(page);
  const question = page.getByRole('dialog', {name: 'Do You want to logout'});
  await button(page, 'Sign Out').click();
  await question.getByRole('button', {name: 'Cancel'}).click();
  await expect(question).toBeHidden();
  // Asked again at once, the last answer counts.
  await stopClock(page);
  for (const answer of ['Accept', 'Cancel']) {
    // dispatchEvent does not wait for an element to be steady or uncovered, so the second question
    // is asked while the clock stands and the first may still be leaving. Accept is then followed
    // by Cancel, and Cancel has to win.
    await button(page, 'Sign Out').dispatchEvent('click');
    await question.getByRole('button', {name: answer}).dispatchEvent('click');
  }
  // Half a second of timers runs first, so that a sign-out merely put off by the first Accept
  // would show up in the log.
  await page.clock.runFor(500);
  await page.clock.resume();
  expect(await sandbox.requests(LOGOUT)).toEqual([]);

  await sandbox.answer(LOGOUT, {body: {res_code: '9999', res_desc: 'Not now'}, times: 1});
  await button(page, 'Sign Out').click();
  await question.getByRole('button', {name: 'Accept'}).click();
  await dialog(page, 'Not now').getByRole('button').click();
  await button(page, 'Sign Out').click();
  await question.getByRole('button', {name: 'Accept'}).click();
  // An emptied body is the sign that the client has ended; the refused attempt before it left the
  // page usable.
  await expect(page.locator('body')).toBeEmpty();
  expect(await sandbox.requests(LOGOUT)).toHaveLength(2);
});

test('the language changes once the server has agreed', async ({page, sandbox}) => {
  await openMe(page);
  await button(page, 'Settings').click();
  const language = button(page, 'Language Eng');
  await sandbox.answer(LANGUAGE, {body: {res_code: '9999', res_desc: 'Not now'}, times: 1});
  await language.click();
  await dialog(page, 'Not now').getByRole('button').click();
  // Two taps add one request to the refused one, which makes the two entries expected below.
  await tapTwice(language);
  await expect(button(page, 'ภาษา ไทย')).toBeVisible();
  expect((await sandbox.requests(LANGUAGE)).map(({body}) => body)).toEqual([{language: 'TH'}, {language: 'TH'}]);
  await pressBack(page);
  await expect(page.getByRole('heading', {name: 'ฉัน'})).toBeVisible();
  await expect(page.getByText('สมชาย ใจดี').last()).toBeVisible();
});

test('a language whose texts cannot be fetched is not spoken, and the server not told of it', async ({
  page,
  sandbox,
}) => {
  // Set before the client opens, so that no earlier fetch of the texts can slip through.
  await page.route(/thai-/, route => route.abort());
  await openMe(page);
  await button(page, 'Settings').click();
  await button(page, 'Language Eng').click();
  await dialog(page, 'Internet network is unavailable').getByRole('button').click();
  await expect(button(page, 'Language Eng')).toBeVisible();
  // The texts come before the server is told. In the other order the server would hold a language
  // that the client cannot show.
  expect(await sandbox.requests(LANGUAGE)).toEqual([]);

  // The failure must not be remembered: the same button fetches the texts again and succeeds.
  await page.unroute(/thai-/);
  await button(page, 'Language Eng').click();
  await expect(button(page, 'ภาษา ไทย')).toBeVisible();
});

test('whoever leaves while the texts of a language are awaited is not kept waiting, and keeps the language', async ({
  page,
  sandbox,
}) => {
  const release = await holdAnswers(page, '/*thai-*');
  await openMe(page);
  await button(page, 'Settings').click();
  await button(page, 'Language Eng').click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await pressBack(page);
  await button(page, 'Settings').click();
  // Registered before the release, so that the answer cannot be missed; finished() then waits for
  // its whole body. Only after that does it mean something that the button still reads Eng.
  const texts = page.waitForResponse(/thai-/);
  release();
  await (await texts).finished();
  await button(page, 'Language Eng').click();
  await expect(button(page, 'ภาษา ไทย')).toBeVisible();
  // The choice that was left behind sent nothing; the one request belongs to the second click.
  expect(await sandbox.requests(LANGUAGE)).toHaveLength(1);
});

test('the customer service is called after a question', async ({page, sandbox}) => {
  // Init scripts run when a page loads, so this must come before openMe. It replaces the click of
  // links made by script: the address lands in the title, where the test can read it, and no call
  // is started.
  await page.addInitScript(() => {
    HTMLAnchorElement.prototype.click = function () {
      document.title = this.href;
    };
  });
  await openMe(page);
  await button(page, 'Contact us').click();
  await expect(page.getByText('E-mail : help@example.com')).toBeVisible();
  const title = await page.title();
  const call = button(page, 'Tel : 021234567');
  await call.click();
  await dialog(page, 'Please Call 021234567').getByRole('button', {name: 'Cancel'}).click();
  // Gives a call that comes late after Cancel the time to show itself in the title.
  await page.clock.runFor(500);
  await expect(page).toHaveTitle(title);

  await pressBack(page);
  await button(page, 'Settings').click();
  await button(page, 'Close your Orvane account').click();
  // The same locator finds the number on the page for closing the account, so both ways to the
  // call are covered.
  await call.click();
  await dialog(page, 'Please Call 021234567').getByRole('button', {name: 'Call', exact: true}).click();
  await expect(page).toHaveTitle('tel:021234567');
  expect(await sandbox.requests(CONTACT)).toHaveLength(2);
});

test('an address is saved when every part of it is there', async ({page, sandbox}) => {
  await logIn(page);
  await openScene(page, 'profile');
  await expect(page.getByText('1101700203450')).toBeVisible();
  await button(page, 'Edit').click();
  const field = (name: string) => page.getByRole('textbox', {name, exact: true});
  // Two parts are emptied, yet one message is expected: the first missing part is named and gets
  // the focus. The filter /./ leaves out alerts without text.
  await field('Alley').fill('');
  await field('Road').fill('');
  await button(page, 'Save').click();
  await expect(field('Alley')).toBeFocused();
  await expect(page.getByRole('alert').filter({hasText: /./})).toHaveText('Alley is required');
  expect(await sandbox.requests(ADDRESS)).toEqual([]);

  await field('Alley').fill('Soi 5');
  await field('Road').fill('Rama IV');
  await field('Zip Code').fill('');
  // Typed key by key so that the field handles each character: the letter is dropped, and 10a330
  // is saved as 10330.
  await field('Zip Code').pressSequentially('10a330');
  await sandbox.answer(ADDRESS, {body: {res_code: '9999', res_desc: 'Not now'}, times: 1});
  await button(page, 'Save').click();
  await dialog(page, 'Not now').getByRole('button').click();
  // One request from the two taps and the refused one before make two.
  await tapTwice(button(page, 'Save'));
  await dialog(page, 'Success').getByRole('button').click();
  for (const text of ['Soi 5', 'Rama IV', '10330']) await expect(page.getByText(text, {exact: true})).toBeVisible();
  expect(await sandbox.requests(ADDRESS)).toHaveLength(2);
});

const scene = (page: Page) =>
  page.evaluate(() => {
    // The function runs in the browser, where the client's global is not known to the compiler;
    // the cast names just the part that is read.
    const {velune} = globalThis as unknown as {velune: {state(): {routes: {scene: {sceneKey: string}}}}};
    return velune.state().routes.scene.sceneKey;
  });

test('every other row leads to its page, and the shop has a row of its own', async ({page}) => {
  await openMe(page, MERCHANT);
  for (const [row, key] of [
    ['Branch', 'branchDetail'],
    ['Privacy declaration', 'termconAndDataconsentView'],
    ['Manage merchant information', 'termconAndDataconsentList'],
  ] as const) {
    // If both taps opened a page, the single step back would end on the first of them and not on
    // main.
    await tapTwice(button(page, row));
    await expect.poll(() => scene(page)).toBe(key);
    await pressBack(page);
    await expect.poll(() => scene(page)).toBe('main');
  }
});
