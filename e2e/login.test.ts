import {expect, test} from './fixtures';
import {logIn} from './steps';

test('somebody new logs in with number and PIN', async ({page, sandbox}) => {
  await logIn(page);
  await expect(page.getByText('SOMCHAI JAIDEE')).toBeVisible();
});
