/*
 * Opens single controls by name, without a login, and tries them at their edges: a list of 2000
 * rows, a history by days and a QR code with a logo. The history test steers the page's clock, so
 * its steps build on each other, and at the end it compares all the requests that the control has
 * reported.
 */
import {gallery, openControl, readCode, told} from './controls';
import {expect, test} from './fixtures';
import {button, pullDown} from './steps';

test.use(gallery);

test('a long list draws what is near the window, and is fetched anew when pulled down or by a key', async ({page}) => {
  await openControl(page, 'cards');
  const rows = page.getByRole('listitem');
  await expect(rows.first()).toHaveText('Row 1');
  await page.mouse.move(180, 300);
  // The wheel is turned again until the last row is drawn, since one turn need not reach the end.
  await expect(async () => {
    await page.mouse.wheel(0, 1e7);
    await expect(rows.last()).toHaveText('Row 2000', {timeout: 1000});
  }).toPass();
  // Of 2000 rows fewer than 100 may be in the document, even at the end of the list.
  expect(await rows.count()).toBeLessThan(100);

  await page.mouse.wheel(0, -1e7);
  await expect(rows.first()).toBeInViewport();
  await pullDown(page);
  await expect(page.getByText('No rows')).toBeVisible();
  await button(page, 'Refresh').press('Enter');
  await expect(rows).toHaveCount(20);
});

test('a history shows the chosen day and no other', async ({page}) => {
  // In Bangkok the 2nd of March has begun.
  await page.clock.install({time: '2024-03-01T17:30:00Z'});
  await openControl(page, 'days');
  const failure = page.getByText('Please try again');
  const row = page.getByRole('listitem');
  await expect(button(page, 'Today')).toBeVisible();
  await button(page, 'OK').click();
  await expect(failure).toBeVisible();

  await button(page, 'Previous day').click();
  await expect(page.getByText('No history')).toBeVisible();
  await button(page, 'Previous day').click();
  await expect(button(page, '29 February 2024')).toBeVisible();
  await expect(row).toHaveText('Paid on 2024-02-29');
  await button(page, 'Next day').click();
  await expect(page.getByText('No history')).toBeVisible();
  // Back on the first day the request fails again, and the row of 29 February must not remain
  // under the failure.
  await button(page, 'Next day').click();
  await button(page, 'OK').click();
  await expect(failure).toBeVisible();
  await expect(row).toBeHidden();
  await expect(button(page, 'Next day')).toBeHidden();

  // Past midnight the page that is still open offers the new day.
  await page.clock.fastForward('24:00:00');
  // A day later it is 3 March in Bangkok, so the chosen day has lost the name Today, and 4 March
  // is still to come.
  await button(page, '02 March 2024').click();
  await expect(button(page, '4 March 2024')).toBeDisabled();
  await button(page, '2 March 2024').focus();
  await page.keyboard.press('ArrowDown');
  await expect(button(page, '3 March 2024')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(row).toHaveText('Paid on 2024-03-03');
  await expect(button(page, 'Today')).toBeVisible();

  // The timers of a phone that sleeps past midnight stand still.
  await expect(button(page, 'Next day')).toBeHidden();
  // Moves the clock by one day, 86,400,000 ms, without firing timers; the visibility event alone
  // must make the page look at the date.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 86_400_000);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(button(page, 'Next day')).toBeVisible();
  // Six requests for six choices of a day: the passing of midnight has asked for nothing by
  // itself.
  expect(await told(page)).toEqual(
    ['2024-03-02', '2024-03-01', '2024-02-29', '2024-03-01', '2024-03-02', '2024-03-03'].map(day => ['request', day]),
  );
});

test('a code with its logo can be read whatever the length of the name', async ({page}) => {
  await openControl(page, 'code');
  const code = page.getByRole('img', {name: 'QR code'});
  await expect(code.locator('img')).toHaveJSProperty('complete', true);
  const longest = 'สมชายใจดีรักเรียนขยันเก่ง';
  // Goes from no name to all 25 characters, so each length in between yields a code of its own to
  // read.
  for (let length = 0; length <= longest.length; length += 1) {
    const name = longest.slice(0, length);
    await page.getByRole('textbox').fill(name);
    expect(await readCode(page, code)).toContain(name);
  }
});
