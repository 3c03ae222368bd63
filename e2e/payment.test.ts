import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {button, enterDigits, logIn, PIN, pressBack} from './steps';

const CONFIRM = '/mobile/transaction/transfer/confirm';

const receipt = (page: Page) => page.getByText('Transfer Complete');

/** Ends on the page that asks for the PIN of a transfer. */
async function preparePayment(page: Page) {
  await logIn(page);
  await button(page, 'Transfer').click();
  await page.getByLabel('Wallet number, Phone number').fill('0866666666');
  await page.getByLabel('Amount (THB)').fill('100');
  await button(page, 'Transfer').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Enter your PIN code here')).toBeVisible();
}

/** Keeps the answers of a path back, until the function that it gives is called. */
async function holdAnswers(page: Page, path: string) {
  let release = () => {};
  const released = new Promise<void>(resolve => {
    release = resolve;
  });
  await page.route(`**${path}`, async route => {
    const response = await route.fetch();
    await released;
    await route.fulfill({response});
  });
  return release;
}

test('nothing leads away from a running payment, and the browser asks before it closes the page', async ({
  page,
  sandbox,
}) => {
  await preparePayment(page);
  const release = await holdAnswers(page, CONFIRM);
  await enterDigits(page, PIN);
  await expect.poll(() => sandbox.requests(CONFIRM)).toHaveLength(1);
  await button(page, 'Back').press('Enter');
  await page.evaluate(async () => {
    // Quicker than the page can answer.
    for (let press = 0; press < 3; press += 1) {
      history.back();
      await new Promise(resolve => setTimeout(resolve, 2));
    }
  });
  const question = page.waitForEvent('dialog');
  const closing = page.evaluate(() => location.reload());
  await (await question).dismiss();
  await closing;
  release();
  await expect(receipt(page)).toBeVisible();
  await pressBack(page);
  await expect(page.getByText('4,900.00 THB')).toBeVisible();
});
