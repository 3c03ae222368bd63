/*
 * Checks the history of a wallet day by day, and the statement that is opened from it. The tests
 * read rows, sums and balance from the screen and count the requests kept by the sandbox, because
 * a repeated tap or a return to the tab must not ask again needlessly. An answer set on the
 * sandbox holds until it is cleared, replaced or used up by its times, so the order of these calls
 * decides what each load receives. Known amounts for today and the day before tell which day is on
 * the screen.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {pressPush} from './hooks';
import {button, closeAlert, enterDigits, holdAnswers, logIn, PIN, pressBack, stopClock, tab, tapTwice} from './steps';

// The history is that of Thailand wherever the phone is.
test.use({timezoneId: 'America/Los_Angeles'});

const DAY = '/mobile/transaction/history';
const STATEMENT = '/mobile/transaction/summary';

const rows = (page: Page) => page.getByRole('listitem');
/**
 * Money in comes first and money out last, an order that first() and last() rely on below.
 */
const sums = (page: Page) => page.getByRole('tab', {name: /^Fund/});
const openHistory = async (page: Page, mobileNo?: string) => {
  await logIn(page, {mobileNo});
  await tab(page, 'History').click();
};

test('what was just paid stands in the history of both sides, as on its receipt', async ({page, browser, baseURL}) => {
  await openHistory(page);
  await expect(sums(page)).toHaveText([/THB 250\.00/, /THB 620\.50/]);
  await tab(page, 'Home').click();
  await button(page, 'Transfer').click();
  await page.getByLabel('Wallet number, Phone number').fill('0898765432');
  await page.getByLabel('Amount (THB)').fill('1234.5');
  await button(page, 'Transfer').click();
  await button(page, 'Confirm').click();
  await enterDigits(page, PIN);
  const number = page.getByText(/^Transaction No\. \d+$/);
  const time = page.getByText(/^\d\d:\d\d:\d\d$/);
  // Both are read from the receipt now, because the same locators later find the number and time
  // in the history's details.
  const receipt = await Promise.all([number, time].map(each => each.innerText()));
  await button(page, 'Go to Main').click();

  await tab(page, 'History').click();
  // Only the money out has grown: 620.50 + 1,234.50 = 1,855.00.
  await expect(sums(page)).toHaveText([/THB 250\.00/, /THB 1,855\.00/]);
  await expect(page.getByText('THB 3,765.50')).toBeVisible();
  await sums(page).last().click();
  // The newest entry comes first. The s flag lets the dot run across line breaks between the name
  // and the amount.
  await expect(rows(page)).toHaveText([/^Wallet.*- 1,234\.50/s, /- 120\.50/, /^PromptPay.*- 500\.00/s]);
  await rows(page).first().getByRole('button').click();
  await expect(page.getByText('1,234.50 Baht')).toBeVisible();
  expect(await Promise.all([number, time].map(each => each.innerText()))).toEqual(receipt);

  // A page opened from the browser has a context of its own, so both customers can be logged in
  // side by side. The test has to close it itself.
  const other = await browser.newPage({baseURL});
  await openHistory(other, '0898765432');
  await expect(rows(other).first()).toHaveText(/^Wallet.*\+ 1,234\.50/s);
  await expect(other.getByText('THB 2,485.00')).toBeVisible();
  await other.close();
});

test('each tap on the way back to a day counts, however quickly they follow', async ({page}) => {
  await openHistory(page);
  await expect(rows(page)).toHaveCount(1);
  // Measured once beforehand, because the taps below go to bare coordinates and don't wait for the
  // button as a locator's click would.
  const box = await button(page, 'Previous day').boundingBox();
  if (!box) throw new Error('The arrow is not there');
  await stopClock(page);
  const name = page.getByRole('button', {name: /^\d\d \w+ \d{4}$/});
  const names = new Set<string>();
  for (let taps = 1; taps <= 5; taps += 1) {
    await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
    // A set counts a name once, so it reaches 3 after the third tap only if three different days
    // have been shown.
    await expect.poll(async () => names.add(await name.innerText()).size).toBe(taps);
    await expect(page.getByRole('progressbar')).toHaveCount(0);
  }
});

test('a history that was refused is not asked for again by whoever comes home from elsewhere', async ({
  page,
  sandbox,
}) => {
  // No times is given, so a second request would be refused too, and would show in the count at
  // the end.
  await sandbox.answer(DAY, {res_code: '9999', res_desc: 'The books are closed'});
  await openHistory(page);
  await closeAlert(page, 'The books are closed');
  await tab(page, 'Home').click();
  await button(page, 'Transfer').click();
  // Makes sure the other page is open before the step back, which would otherwise leave from the
  // wrong place.
  await expect(page.getByLabel('Amount (THB)')).toBeVisible();
  await pressBack(page);
  await tab(page, 'Me').click();
  expect(await sandbox.requests(DAY)).toHaveLength(1);
});

test('a day that could not be loaded says so, and shows no money of another day', async ({page, sandbox}) => {
  await openHistory(page);
  await expect(rows(page)).toHaveCount(1);
  await sandbox.answer(DAY, {res_code: '9999', res_desc: 'The books are closed'});
  // Moves back by one day only: the amounts after the next attempt are those of the day before
  // today.
  await tapTwice(button(page, 'Previous day'));
  await button(page, 'OK').click();
  await expect(page.getByText('The books are closed')).toBeVisible();
  await expect(rows(page)).toHaveCount(0);
  // A dash stands for a sum that is not known. An answer that arrives with an empty sum shows THB
  // 0.00 instead, as below.
  await expect(sums(page)).toHaveText(['Fund in\n-', 'Fund out\n-']);

  await sandbox.clearAnswers();
  await button(page, 'Try again').click();
  await expect(rows(page)).toHaveText([/^Top Up.*\+ 2,000\.00/s]);
  await expect(sums(page).last()).toHaveText(/THB 1,083\.25/);
  // None of these three can be used as it is: the missing list has to read as no history, the
  // empty sum as zero, and the balance must not appear as NaN.
  await sandbox.answer(DAY, {fields: {cashInDetail: null, sumCashIn: '', balance: 'NaN'}});
  await button(page, 'Refresh').press('Enter');
  await expect(page.getByText('no history')).toBeVisible();
  await expect(sums(page).first()).toHaveText(/THB 0\.00/);
  await expect(page.getByText('THB 5,000.00')).toBeVisible();
  // One for opening, one for the two taps together, one for trying again and one for refreshing.
  expect(await sandbox.requests(DAY)).toHaveLength(4);
});

test('the statement is asked for once, and opens also when it is empty', async ({page, sandbox}) => {
  await openHistory(page);
  await expect(rows(page)).toHaveCount(1);
  await sandbox.answer(STATEMENT, {res_code: '9999', res_desc: 'No statement today', times: 1});
  await button(page, 'Statement').click();
  await closeAlert(page, 'No statement today');

  // The month has only one of its sums, given as text with a single decimal, and must still be
  // shown as 1,234,567.50.
  await sandbox.answer(STATEMENT, {fields: {sumStatement: [{month: 'March', sum_cash_in: '1234567.5'}]}});
  await tapTwice(button(page, 'Statement'));
  await expect(page.getByRole('heading', {name: 'March'})).toBeVisible();
  await expect(page.getByText('1,234,567.50')).toBeVisible();
  // The refused request and one more, so the two quick taps asked once.
  expect(await sandbox.requests(STATEMENT)).toHaveLength(2);
  await pressBack(page);

  await sandbox.answer(STATEMENT, {fields: {sumStatement: null}});
  await button(page, 'Statement').click();
  await expect(page.getByText('no history')).toBeVisible();
});

test('a history that is open twice shows one day, with the money of that day', async ({page, sandbox}) => {
  await logIn(page);
  // Page and tab open together, and both ask.
  await pressPush(page, '501');
  await expect(button(page, 'Back')).toBeVisible();
  // Elements hidden from view don't count for a search by role, so exactly two sums are found
  // although the history is open twice.
  await expect(sums(page)).toHaveText([/THB 250\.00/, /THB 620\.50/]);
  await expect(rows(page)).toHaveCount(1);
  await button(page, 'Previous day').click();
  await expect(rows(page)).toHaveText([/^Top Up.*\+ 2,000\.00/s]);
  const yesterday = page.getByRole('button', {name: /^\d\d \w+ \d{4}$/});
  // The locator matches whichever day is in front, so the text itself is kept to compare the tab
  // with the page just closed.
  const name = await yesterday.innerText();
  await button(page, 'Back').click();
  await expect(button(page, 'Back')).toBeHidden();
  await expect(yesterday).toHaveText(name);
  await expect(sums(page)).toHaveText([/THB 2,000\.00/, /THB 1,083\.25/]);

  // What is asked for on a page that is left at once counts for the other one, too.
  await pressPush(page, '501');
  // Opening the page again starts from today, although the tab was left on the day before.
  await expect(button(page, 'Today')).toBeVisible();
  await expect(sums(page).first()).toHaveText(/THB 250\.00/);
  // Has to be in place before the tap, so that the page can be left while its answer is still on
  // the way.
  const answer = await holdAnswers(page, DAY);
  await button(page, 'Previous day').click();
  await pressBack(page);
  // Let go only after the step back, so the tab has to take over the day and sums that the closed
  // page had asked for.
  answer();
  await expect(button(page, 'Back')).toBeHidden();
  await expect(sums(page).first()).toHaveText(/THB 2,000\.00/);
  await expect(yesterday).toHaveText(name);
  await sandbox.clearAnswers();
});
