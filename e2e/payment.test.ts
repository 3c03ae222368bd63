/*
 * Sends transfers through a browser while something goes wrong: back presses and a reload during
 * the payment, code files that stall, screens that can't be drawn, a missing address, a dead
 * connection. The usual course is to log in, bend one thing, and check that the receipt or a way
 * on still appears. Whatever is bent for a payment has to be in place before the PIN is entered,
 * because its last digit sends the request.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openScene} from './hooks';
import {
  button,
  closeAlert,
  enterDigits,
  enterTransfer,
  holdAnswers,
  logIn,
  MOBILE_NO,
  PIN,
  prepareTransfer,
  pressBack,
  pullDown,
  stopClock,
  tab,
  tapTwice,
} from './steps';

const CONFIRM = '/mobile/transaction/transfer/confirm';
const PROFILE = '/mobile/user';

const receipt = (page: Page) => page.getByText('Transfer Complete');

test('nothing leads away from a running payment, and the browser asks before it closes the page', async ({
  page,
  sandbox,
}) => {
  await logIn(page);
  await prepareTransfer(page);
  const release = await holdAnswers(page, CONFIRM);
  await enterDigits(page, PIN);
  // The request has reached the server and only its answer is held, so from here on the payment is
  // truly running.
  await expect.poll(() => sandbox.requests(CONFIRM)).toHaveLength(1);
  await button(page, 'Back').press('Enter');
  await page.evaluate(async () => {
    // Quicker than the page can answer.
    for (let press = 0; press < 3; press += 1) {
      history.back();
      await new Promise(resolve => setTimeout(resolve, 2));
    }
  });
  // The listener has to exist before the reload, and the reload can't be awaited yet: it stays
  // pending until the question is dismissed.
  const question = page.waitForEvent('dialog');
  const closing = page.evaluate(() => location.reload());
  await (await question).dismiss();
  await closing;
  // Stopped before the answer is released, so that the receipt's first moments pass under the
  // test's control.
  await stopClock(page);
  release();
  await expect(receipt(page)).toBeVisible();
  // It was still meant for the page that the receipt has taken the place of.
  await pressBack(page);
  // The early press is still without effect after 300 ms. Another 100 ms later a press counts and
  // leads home, where 100 of the 5,000 baht are gone.
  await page.clock.runFor(300);
  await expect(button(page, 'Go to Main')).toBeVisible();
  await page.clock.runFor(100);
  await page.clock.resume();
  await pressBack(page);
  await expect(page.getByText('4,900.00 THB')).toBeVisible();
});

test('a code file that stalls, or that a web page stood in for, is fetched anew, and no PIN is asked for without the receipt’s code', async ({
  page,
}) => {
  await logIn(page);
  const signIn = {contentType: 'text/html', body: '<title>Welcome to our hotel</title>'};
  // A handler that does nothing leaves the request hanging.
  await page.route(/ReceiptScreen/, () => {});
  await openScene(page, 'transferEwalletPin');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole('progressbar')).toBeHidden();
  // Far enough for the stalled fetch to be given up, so that the next visit asks again.
  await page.clock.fastForward(31_000);
  // Playwright tries the newest route first, so this one takes over from the stalling one.
  await page.route(/ReceiptScreen/, route => route.fulfill(signIn));
  await openScene(page, 'transferEwalletPin');
  const notice = page.getByRole('alert');
  await expect(notice).toContainText('Internet network is unavailable');
  await button(page, 'Try again').click();
  await expect(button(page, 'Load the page anew')).toBeVisible();
  await pressBack(page);

  // Without a handler given, both routes go.
  await page.unroute(/ReceiptScreen/);
  await openScene(page, 'transferEwalletPin');
  await expect(page.getByText('Enter your PIN code here')).toBeVisible();
});

test('a page that cannot be drawn says so and leaves a way on; a receipt tells that the money has moved', async ({
  page,
}) => {
  await logIn(page);
  await page.evaluate(() => {
    const {velune} = globalThis as unknown as {velune: {state(): {transfer: object}}};
    const get = () => {
      throw new Error('A fault in drawing');
    };
    // Getters that throw make any screen fail that reads these fields while it is drawn.
    Object.defineProperties(velune.state().transfer, {showmodal: {get}, transaction_datetime: {get}});
  });
  await button(page, 'Transfer').click();
  await expect(page.getByRole('alert')).toContainText('System is not ready');
  await button(page, 'OK').click();
  await expect(tab(page, 'Home')).toBeVisible();

  await openScene(page, 'transferEwalletSlip');
  // The same fault on the receipt must not sound like a failed payment, or the user might pay
  // again.
  await expect(page.getByRole('alert')).toContainText('Your transaction is complete');
  await button(page, 'Go to Main').click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('who is refused for want of an address gives it, and pays without typing anything anew', async ({
  page,
  sandbox,
}) => {
  // Used for the inquiry and again for the payment, and good for one request each time.
  const refusal = {body: {res_code: '0241', res_desc: 'We need your address'}, times: 1};
  const question = page.getByRole('alertdialog');
  const accept = question.getByRole('button', {name: 'Accept'});
  await logIn(page);
  await sandbox.answer('/mobile/transaction/transfer/inquiry', refusal);
  await enterTransfer(page);
  // The message and the labels of both buttons run together, as toHaveText reads the whole dialog.
  await expect(question).toHaveText('We need your addressCancelAccept');
  await tapTwice(accept);
  // One press is enough to return to the filled form, so the double tap opened the address page
  // once.
  await pressBack(page);
  await button(page, 'Transfer').click();
  await button(page, 'Confirm').click();

  await sandbox.answer(CONFIRM, refusal);
  await enterDigits(page, PIN);
  await accept.click();
  await button(page, 'Edit').click();
  await page.getByRole('textbox', {name: 'Road'}).fill('Rama IV');
  await button(page, 'Save').click();
  await closeAlert(page, 'Success');
  await expect(page.getByText('Rama IV')).toBeVisible();
  await pressBack(page);
  await enterDigits(page, PIN);
  await expect(receipt(page)).toBeVisible();
  // 5000 less one transfer of 100: the refused attempt took nothing.
  expect(await sandbox.balance(MOBILE_NO)).toBe('4900.00');
});

test('a connection that stalls holds no receipt back', async ({page}) => {
  await logIn(page);
  await prepareTransfer(page);
  await page.evaluate(() => {
    const {fetch} = globalThis;
    // Requests to the service pass; all other fetches get a promise that never settles, like a
    // line gone dead.
    globalThis.fetch = (address, options) =>
      String(address).includes('/service/') ? fetch(address, options) : new Promise(() => {});
  });
  await enterDigits(page, PIN);
  await expect(receipt(page)).toBeVisible();
  // The receipt is already there; what fails after this wait is saving its picture.
  await page.clock.fastForward(6000);
  await closeAlert(page, "Can't save slip transaction");
  await button(page, 'Go to Main').click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('what lies under the busy overlay takes no keys', async ({page, sandbox}) => {
  await logIn(page);
  const release = await holdAnswers(page, PROFILE);
  await pullDown(page);
  await expect.poll(() => sandbox.requests(PROFILE)).toHaveLength(1);
  // A click would be stopped by the overlay, but a key goes to the focused button beneath it.
  await button(page, 'Transfer').press('Enter');
  release();
  await expect(page.getByRole('progressbar')).toBeHidden();
  // Had the key worked, the transfer page would have taken Home's place.
  await expect(tab(page, 'Home')).toBeVisible();
});
