/*
 * Walks the tab bar of the client in a real browser, with the sandbox giving the server's answers.
 * Apart from the start-up types, the tests log in first and then judge by two signs: a hidden tab
 * means that a page lies over the tab bar, and aria-selected tells which tab waits beneath it.
 * Answers are set, changed or held back before the click that meets them, since a click sends its
 * request at once.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {
  button,
  closeAlert,
  enterDigits,
  enterMobileNo,
  holdAnswers,
  logIn,
  openClient,
  PIN,
  pressBack,
  tab,
} from './steps';

const MERCHANT = '0866666666';

const expectSelected = (page: Page, name: string) => expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');

test('bookkeeping opens over the tabs, and the selected one stays', async ({page}) => {
  await logIn(page);
  await expect(tab(page, 'Merchant')).toBeHidden();
  await tab(page, 'History').click();
  await tab(page, 'Bookkeeping').click();
  await expect(tab(page, 'History')).toBeHidden();
  await page.frameLocator('iframe').getByRole('button', {name: 'Back'}).click();
  await expectSelected(page, 'History');
});

test('the tabs keep their icons in sight while another one is chosen', async ({page}) => {
  await logIn(page);
  await expect(page.getByRole('tab').locator('img:visible')).toHaveCount(4);
  // The handle keeps the set alive inside the page, where the observer goes on filling it during
  // the clicks below. It holds distinct counts of visible icons, so [4] at the end means that no
  // change of the bar was seen with an icon missing. Without a single change the set would stay
  // empty and the test would fail too.
  const counts = await page.getByRole('tablist').evaluateHandle(tabs => {
    const seen = new Set<number>();
    const look = () => seen.add([...tabs.querySelectorAll('img')].filter(icon => icon.checkVisibility()).length);
    new MutationObserver(look).observe(tabs, {subtree: true, childList: true, attributes: true});
    return seen;
  });
  for (const name of ['History', 'Home']) {
    await tab(page, name).click();
    await expectSelected(page, name);
  }
  expect(await counts.evaluate(seen => [...seen])).toEqual([4]);
});

test('a tab whose code is on its way says so, and keeps nobody from the others', async ({page}) => {
  await logIn(page);
  // Held before the first click, so that the History code is still on its way until arrive() is
  // called.
  const arrive = await holdAnswers(page, '/HistoryMain-*');
  const loading = page.getByRole('progressbar');
  await tab(page, 'History').click();
  await expect(loading).toBeVisible();
  await tab(page, 'Home').click();
  await expect(loading).toBeHidden();
  // Opening and leaving another page shows that the pending tab blocks nothing.
  await button(page, 'Transfer').click();
  await pressBack(page);
  await tab(page, 'History').click();
  await expect(loading).toBeVisible();
  arrive();
  await expect(button(page, 'Statement')).toBeVisible();
  await expect(loading).toBeHidden();
});

test('a merchant answers the open documents before the merchant page opens', async ({page, sandbox}) => {
  await logIn(page, {mobileNo: MERCHANT});
  // This refusal stays in force until clearAnswers, after which the default answer puts a page
  // over the tabs.
  await sandbox.answer('/mobile/dataconsent/merchant', {res_code: '9999', res_desc: 'Closed for today'});
  await tab(page, 'Merchant').click();
  await closeAlert(page, 'Closed for today');
  await expectSelected(page, 'Home');

  await sandbox.clearAnswers();
  await tab(page, 'Merchant').click();
  await expect(tab(page, 'Merchant')).toBeHidden();
  await pressBack(page);
  await expectSelected(page, 'Home');

  // With the consent on record nothing is left to answer, and the tab is selected directly.
  await sandbox.change(MERCHANT, {consents: {MERCHANT: true}});
  await tab(page, 'Merchant').click();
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
    // Polled, since the page can be in sight before the sandbox has noted the request; a second
    // login would fail the count.
    await expect.poll(() => sandbox.requests('/mobile/authen/login')).toHaveLength(1);
    await expect(tab(page, 'History')).toBeHidden();
  });
}
