/*
 * Playwright drives the client while the sandbox server's answers are held back, left out or
 * replaced, and then the user moves elsewhere. Most tests follow one path: log in, hold a path,
 * start the request, wait until the sandbox has counted it, leave, release the answer and look at
 * the page again. The hold comes after the login and before the step that sends the request. The
 * last two tests do the same with answers of the browser, the position and the camera.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {dispatch, openScene, pressPush, scene} from './hooks';
import {
  button,
  closeAlert,
  enterDigits,
  enterTransfer,
  holdAnswers,
  logIn,
  PIN,
  prepareTransfer,
  pressBack,
  tab,
} from './steps';

// Who waits for an answer, and who does not.

const busy = (page: Page) => page.getByRole('progressbar');

/**
 * Returns a function that takes the page, so that it fits the table below, where each way of
 * opening runs only after the hold is in place.
 */
const openMe = (name: string) => async (page: Page) => {
  await tab(page, 'Me').click();
  await button(page, name).click();
};

// The tuple types of "as const" keep the third entry callable; in a plain array it would be a
// union of string and function.
for (const [name, path, open] of [
  ['a form', '/mobile/transaction/transfer/inquiry', enterTransfer],
  ['a page that fills itself', '/mobile/support/contact', openMe('Contact us')],
  [
    'a form that needs a number of the server',
    '/mobile/transaction/biller',
    (page: Page) => openScene(page, 'BillPayBravikMain'),
  ],
  ['a menu that a message has opened', '/mobile/transaction/billpay', (page: Page) => openScene(page, 'billPay')],
] as const)
  test(`whoever leaves ${name} is not kept waiting, and the late answer opens nothing`, async ({page, sandbox}) => {
    await logIn(page);
    const release = await holdAnswers(page, path);
    await open(page);
    // Leaving counts only while the request is under way, so the test waits until the sandbox has
    // received it.
    await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
    await expect(busy(page)).toHaveCount(1);
    await pressBack(page);
    await expect.poll(() => scene(page)).toBe('main');
    await expect(busy(page)).toHaveCount(0);
    // The wait is set up before the release, or the response could pass before anybody listens.
    const answer = page.waitForResponse(`**${path}`);
    release();
    await answer;
    await expect(page.getByRole('dialog')).toBeHidden();
    expect(await scene(page)).toBe('main');
  });

test('whoever goes on to another page finds it free, and nothing opens over it', async ({page, sandbox}) => {
  const billers = '/mobile/transaction/billpay';
  await logIn(page);
  const release = await holdAnswers(page, billers);
  await button(page, 'Payment/ Mobile Top-up').click();
  await expect.poll(() => sandbox.requests(billers)).toHaveLength(1);
  await pressPush(page, '101');
  await page.getByLabel('Amount (THB)').fill('100');
  // The request for the billers is still held here, yet the page now in front has no progress bar
  // and takes the amount.
  await expect(busy(page)).toHaveCount(0);
  const answer = page.waitForResponse(`**${billers}`);
  release();
  await answer;
  await expect(page.getByLabel('Amount (THB)')).toHaveValue('100');
  expect(await scene(page)).toBe('transferInfos');
});

test('a page that was covered before it was filled is filled when the user comes back', async ({page, sandbox}) => {
  const list = '/mobile/user/notification';
  await logIn(page);
  const release = await holdAnswers(page, list);
  await button(page, 'Notification').click();
  await expect.poll(() => sandbox.requests(list)).toHaveLength(1);
  await openScene(page, 'contact');
  await expect(busy(page)).toHaveCount(0);
  release();
  await pressBack(page);
  await expect(page.getByRole('listitem').first()).toBeVisible();
  // One request was sent before the page was covered and one on the way back.
  expect(await sandbox.requests(list)).toHaveLength(2);
});

test('what changes something at the server keeps the user, and the page behind shows it', async ({page, sandbox}) => {
  const update = '/mobile/user/favorite/update';
  await logIn(page);
  await openMe('Favorite')(page);
  await page.getByRole('listitem').getByRole('button').first().click();
  await page.getByLabel('Name').fill('Aunt Wan');
  const release = await holdAnswers(page, update);
  await button(page, 'Save').click();
  await expect.poll(() => sandbox.requests(update)).toHaveLength(1);
  // Back is pressed while the update is unanswered; the new name must still reach the list once
  // the answer is through.
  await pressBack(page);
  release();
  await expect(page.getByRole('listitem').filter({hasText: 'Aunt Wan'})).toBeVisible();
});

test('a session that ends during a payment sets the user free', async ({page, sandbox}) => {
  const confirm = '/mobile/transaction/transfer/confirm';
  await logIn(page);
  await prepareTransfer(page);
  // The payment stays without an answer for good, so the end of the session has to arrive with
  // another request, here the balance.
  await sandbox.answer(confirm, {silence: true});
  await enterDigits(page, PIN);
  await expect.poll(() => sandbox.requests(confirm)).toHaveLength(1);
  await sandbox.answer('/api/v1/wallet/inquiry/balance', {res_code: '0301', res_desc: 'Ended'});
  await dispatch(page, 'BALANCE_REQUEST');
  await closeAlert(page, 'Ended');
  await button(page, 'Forgot PIN').click();
  await expect(button(page, 'Forgot PIN')).toBeHidden();
  await pressBack(page);
  await expect(button(page, 'Forgot PIN')).toBeVisible();
});

test('the search for the position ends with the branches', async ({page, context, sandbox}) => {
  await context.grantPermissions(['geolocation']);
  await page.addInitScript(() => {
    // Keeps the callback instead of answering, so the test decides when the position is known. A
    // later call overwrites the earlier one.
    navigator.geolocation.getCurrentPosition = found => Object.assign(globalThis, {found});
  });
  const find = () =>
    page.evaluate(() =>
      (globalThis as unknown as {found: (position: object) => void}).found({
        coords: {latitude: 13.7, longitude: 100.5},
      }),
    );
  await logIn(page);
  await openMe('Branch')(page);
  // The browser is asked twice: whether it may tell, and where the user is.
  await page.waitForFunction(() => 'found' in globalThis);
  await find();
  await expect(busy(page)).toHaveCount(1);
  await pressBack(page);
  await expect(busy(page)).toHaveCount(0);
  // This position arrives after the user has left, and must lead to no request for branches.
  await find();
  await button(page, 'Contact us').click();
  await expect(page.getByText('021234567')).toBeVisible();
  expect(await sandbox.requests('/mobile/support/branch')).toEqual([]);
});

test('a late yes to the camera opens no scanner over a payment', async ({page}) => {
  await page.addInitScript(() => {
    // The promise stays open until the test calls allow, long after Scan was pressed.
    navigator.mediaDevices.getUserMedia = () =>
      new Promise(resolve => Object.assign(globalThis, {allow: () => resolve(new MediaStream())}));
  });
  await logIn(page);
  await button(page, 'Scan').click();
  await page.waitForFunction(() => 'allow' in globalThis);
  await prepareTransfer(page);
  await page.evaluate(() => (globalThis as unknown as {allow: () => void}).allow());
  // Lets the page's timers run for 100 ms, so that a scanner would have had time to open.
  await page.clock.runFor(100);
  expect(await scene(page)).toBe('transferEwalletPin');
});
