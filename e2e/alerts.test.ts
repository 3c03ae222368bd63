/*
 * Goes back from the only scene left, which raises a question, and tries to get past it by Escape,
 * back and a click beside it.
 */
import {expect, test} from './fixtures';
import {button, openClient, pressBack} from './steps';

declare const velune: {open(sceneKey: string, attributes?: object): boolean};

test('a question waits for one of its buttons, and an ended client starts anew', async ({page}) => {
  await openClient(page, '?locale=EN');
  await expect(button(page, 'LOGIN')).toBeVisible();
  await page.evaluate(() => velune.open('tutorial', {type: 'reset'}));
  await pressBack(page);
  const question = page.getByRole('alertdialog');
  await expect(question).toBeVisible();

  await page.keyboard.press('Escape');
  await pressBack(page);
  await page.mouse.click(5, 5);
  // Neither closed nor asked a second time on top of the first.
  await expect(question).toHaveCount(1);

  // Accepting ends the client and leaves an empty page until it is loaded again.
  await button(page, 'Accept').click();
  await expect(page.locator('body')).toBeEmpty();
  await page.reload();
  await expect(button(page, 'LOGIN')).toBeVisible();
});
