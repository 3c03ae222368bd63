/*
 * Checks requests for money between two customers, from the form of the one who asks to the
 * payment by the other. MALEE is the second customer throughout, logged in on a page of her own
 * where both sides are needed. A request is looked up, confirmed on a sheet and sent with the PIN,
 * after which it waits on the payer's list as PENDING until it is PAID. The tests also cover the
 * due date, lost answers and a list that fails to load.
 */
import type {Browser, Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openScene} from './hooks';
import {testRoads} from './roads';
import {button, enterDigits, holdAnswers, logIn, MOBILE_NO, PIN, pressBack, tab, tapTwice} from './steps';

const MALEE = '0898765432';
const CREATE = '/mobile/requesttopay/create';
const FIND = '/mobile/requesttopay/find/payer';

const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', {name});
/**
 * The label goes on after its first word, so it is matched by its beginning.
 */
const payer = (page: Page) => field(page, /^Payer/);
const amount = (page: Page) => field(page, 'Amount (THB)');
const sheet = (page: Page) => page.getByRole('dialog', {name: 'Confirm request'});

const openWaiting = async (page: Page) => {
  await button(page, 'Payment/ Mobile Top-up').click();
  await tab(page, 'Pending request').click();
};

/** The client of somebody else, on a phone of their own. */
const logInElsewhere = async (browser: Browser, baseURL: string | undefined, mobileNo: string) => {
  // The page gets a context of its own, so logging in here leaves the session of the first
  // customer alone.
  const page = await browser.newPage({baseURL});
  await logIn(page, {mobileNo});
  return page;
};

testRoads({
  'what somebody has asked for': {
    enter: async page => {
      await openWaiting(page);
      await page.getByRole('button', {name: 'PENDING'}).click();
      // The waiting request lets the payer change the sum. Paying 140.50 takes 5000.00 down to
      // 4859.50 and lifts the other wallet from 1250.50 to 1391.00.
      await amount(page).fill('140.5');
    },
    submit: 'Payment',
    inquiry: '/mobile/transaction/transfer/requesttopay/inquiry',
    confirm: '/mobile/transaction/transfer/requesttopay/confirm',
    receipt: {Requester: 'MALEE DEE 999-00-0-00000001-7', Total: '140.50 Baht'},
    balances: {[MOBILE_NO]: '4859.50', [MALEE]: '1391.00'},
  },
});

test('one customer asks, the other pays, and both see it end', async ({page, browser, baseURL, sandbox}) => {
  await logIn(page);
  await openScene(page, 'requestToPayMain');
  await button(page, 'Next').click();
  await expect(page.getByRole('alert')).toHaveText(['Payer /Wallet ID /Phone No required', 'Amount is required']);
  // The dashes are accepted and dropped: the request further down carries the ten bare digits.
  await payer(page).fill('089-876-5432');
  await amount(page).fill('0.00');
  await button(page, 'Next').click();
  await expect(page.getByRole('alert')).toHaveText('Amount is invalid');
  // The trailing point is allowed. The sum shows as 1,250.00 on the sheet and goes out as 1250.
  await amount(page).fill('1250.');
  // Looking at the other tab and coming back must keep what was typed, since the form is submitted
  // below without being filled again.
  await tab(page, 'Request history').click();
  await expect(page.getByText('No List')).toBeVisible();
  await tab(page, 'New Request').click();

  // Whoever is on the sheet is asked, whatever is typed while the server looks them up.
  const answer = await holdAnswers(page, FIND);
  // With the answer held, the double tap and the change of the payer both fall into the time of
  // the lookup.
  await tapTwice(button(page, 'Next'));
  await payer(page).fill('0866666666');
  answer();
  await expect(sheet(page).getByText('MALEE DEE')).toBeVisible();
  await expect(sheet(page).getByText('1,250.00 Baht')).toBeVisible();
  await button(page, 'Confirm').click();
  await enterDigits(page, '000000');
  await expect(page.getByRole('alert')).toHaveText('The PIN is incorrect');
  await enterDigits(page, PIN);
  await expect(page.getByText('MALEE DEE', {exact: true})).toBeVisible();
  // A second lookup would mean that the double tap had got through.
  expect(await sandbox.requests(FIND)).toHaveLength(1);
  // The last request is the one with the right PIN. It names the payer who was looked up, not the
  // number typed afterwards.
  expect((await sandbox.requests(CREATE)).at(-1)).toMatchObject({
    body: {amount: '1250', note: '', editable: false},
    secrets: {payer_wallet: MALEE},
  });
  await button(page, 'Go to Main').click();

  const other = await logInElsewhere(browser, baseURL, MALEE);
  await openWaiting(other);
  await other.getByRole('button', {name: 'PENDING'}).click();
  // The request was sent with editable false, so the payer sees the sum but cannot change it as in
  // the table above.
  await expect(amount(other)).toHaveAttribute('readonly');
  await button(other, 'Payment').click();
  await button(other, 'Confirm').click();
  await enterDigits(other, PIN);
  await expect(other.getByText('SOMCHAI JAIDEE', {exact: true})).toBeVisible();
  // The payer had 1250.50 and keeps 0.50, while the other wallet grows from 5000.00 by 1250.00.
  expect(await Promise.all([MOBILE_NO, MALEE].map(sandbox.balance))).toEqual(['6250.00', '0.50']);
  await button(other, 'Go to Main').click();
  await openWaiting(other);
  await expect(other.getByText('PAID')).toBeVisible();
  // A paid request is still listed as text but is no longer a button, so it cannot be opened and
  // paid twice.
  await expect(other.getByRole('button', {name: 'PAID'})).toBeHidden();
  await other.close();

  await openScene(page, 'requestToPayMain');
  await tab(page, 'Request history').click();
  await expect(page.getByText('PAID')).toBeVisible();
  // Who only asks for money has the balance that they had.
  expect(await sandbox.requests('/api/v1/wallet/inquiry/balance')).toEqual([]);
});

test('the sheet tells the sum first, and under it what else there is to a request', async ({page, sandbox}) => {
  // The sentence has 26 characters, so the note is 1040 long, enough to push whatever stands below
  // it far down.
  const told = {note: 'Dinner, taxi and flowers. '.repeat(40), ref1: 'A-100', ref2: 'B-7'};
  await sandbox.answer('/mobile/transaction/transfer/requesttopay/inquiry', {fields: told});
  await logIn(page);
  await openWaiting(page);
  await page.getByRole('button', {name: 'PENDING'}).click();
  await amount(page).fill('140.5');
  await button(page, 'Payment').click();
  const payment = page.getByRole('dialog');
  await expect(payment).toHaveText(/Requester.*Fee.*Total.*140\.50 Baht.*Note.*flowers.*A-100.*B-7/);
  // This check does not scroll. The account, the sum and the heading of the note must be fully in
  // view as the sheet opens, however long the note is.
  for (const text of ['999-00-0-00000001-7', '140.50 Baht', 'Note'])
    await expect(payment.getByText(text, {exact: true})).toBeInViewport({ratio: 1});

  // Resetting to the main page clears away the open payment sheet, so that the dialog found next
  // is the one of the new request.
  await openScene(page, 'main', {type: 'reset'});
  await openScene(page, 'requestToPayMain');
  await payer(page).fill(MALEE);
  await amount(page).fill('777');
  await page.getByRole('checkbox', {name: 'Payer can edit amount'}).click();
  await button(page, 'Next').click();
  await expect(sheet(page)).toHaveText(/Due date.*Total.*777\.00 Baht.*Payer can edit amount/);
});

test('a request is due within thirty days', async ({page}) => {
  await logIn(page);
  await openScene(page, 'requestToPayMain');
  await page.getByRole('button', {name: /^Payment Due Date/}).click();
  const month = page.getByRole('grid');
  // The first day that can be chosen takes the focus, since disabled days cannot be picked.
  await month.getByRole('button', {disabled: false}).first().focus();
  // From wherever it begins, the keyboard gets no further than the last day.
  for (const _ of [1, 2, 3]) await page.keyboard.press('PageDown');
  await page.keyboard.press('Enter');
  // Thirty days are added in milliseconds to the present moment, so the expected day moves along
  // with the day of the test run.
  const last = new Date(Date.now() + 30 * 24 * 3600 * 1000);
  // The day is taken in Bangkok time, because it can differ from that of the machine: 18:00 UTC is
  // already 01:00 of the next day there.
  const name = last.toLocaleDateString('en-GB', {
    timeZone: 'Asia/Bangkok',
    day: '2-digit',
    month: 'long',
    year: 'numeric',
  });
  await expect(page.getByRole('button', {name: /^Payment Due Date/})).toContainText(name);
});

test('a request that nobody has confirmed is looked for on the list before it is made again', async ({
  page,
  sandbox,
}) => {
  await logIn(page);
  await openScene(page, 'requestToPayMain');
  await payer(page).fill(MALEE);
  await amount(page).fill('777');
  await button(page, 'Next').click();
  await button(page, 'Confirm').click();
  // The request is booked but stays unanswered, so making it again would ask the payer twice.
  await sandbox.answer(CREATE, {silence: true, books: true, times: 1});
  await enterDigits(page, PIN);
  await expect.poll(() => sandbox.requests(CREATE)).toHaveLength(1);
  // Moves the page's clock past the time that the client waits, without the test waiting itself.
  await page.clock.fastForward(46_000);
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Check your requests first');
  await alert.getByRole('button').click();
  // The alert leads to the list, where the booked request can be found although its answer was
  // lost.
  await expect(page.getByText('777.00')).toBeVisible();
  // Going back from the list ends on the home page and not on the sheet, from which the request
  // could be sent once more.
  await pressBack(page);
  await expect(tab(page, 'Home')).toBeVisible();
});

test('a list that does not come says why, and can be asked for again', async ({page, sandbox}) => {
  await logIn(page);
  // The refusal is ordered before the list is opened, because opening it sends the request. It
  // holds for one request, so trying again gets the real list.
  await sandbox.answer('/mobile/requesttopay/list', {body: {res_code: '9999', res_desc: 'Closed'}, times: 1});
  await openWaiting(page);
  await expect(page.getByText('Closed')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(page.getByRole('button', {name: 'PENDING'})).toBeVisible();
});
