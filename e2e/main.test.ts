import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {button, enterDigits, enterMobileNo, logIn, openClient, PIN, pressBack} from './steps';

const MERCHANT = '0866666666';

const expectSelected = (page: Page, tab: string) => expect(button(page, tab)).toHaveAttribute('aria-selected', 'true');

test('bookkeeping opens over the tabs, and the selected one stays', async ({page}) => {
  await logIn(page);
  await expect(button(page, 'Merchant')).toBeHidden();
  await button(page, 'History').click();
  await button(page, 'Bookkeeping').click();
  await expect(button(page, 'History')).toBeHidden();
  await pressBack(page);
  await expectSelected(page, 'History');
});

test('a merchant answers the open documents before the merchant page opens', async ({page, sandbox}) => {
  await logIn(page, {mobileNo: MERCHANT});
  await sandbox.answer('/mobile/dataconsent/merchant', {res_code: '9999', res_desc: 'Closed for today'});
  await button(page, 'Merchant').click();
  await page.getByRole('alertdialog', {name: 'Closed for today'}).getByRole('button').click();
  await expectSelected(page, 'Home');

  await sandbox.clearAnswers();
  await button(page, 'Merchant').click();
  await expect(button(page, 'Merchant')).toBeHidden();
  await pressBack(page);
  await expectSelected(page, 'Home');

  await sandbox.change(MERCHANT, {consents: {MERCHANT: true}});
  await button(page, 'Merchant').click();
  await expectSelected(page, 'Merchant');
});

for (const [type, place, goal] of [
  ['002', 'the login, for hosts that ask only who is there', 'Enter your PIN code here'],
  ['004', 'the change of the PIN', 'Current PIN'],
  ['020', 'the home page alone, when the type is unknown', 'SOMCHAI JAIDEE'],
]) {
  test(`start-up type ${type} leads to ${place}`, async ({page, sandbox}) => {
    await openClient(page, `?StartupType=${type}`);
    await enterMobileNo(page);
    await enterDigits(page, PIN);
    await expect(page.getByText(goal ?? '').last()).toBeVisible();
    await expect.poll(() => sandbox.requests('/mobile/authen/login')).toHaveLength(1);
    await expect(button(page, 'History')).toBeHidden();
  });
}
