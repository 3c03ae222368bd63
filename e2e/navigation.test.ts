/*
 * Opens scenes by their keys before any login, through the global that the client puts in the
 * page, and checks how they are covered, left and fetched. A scene opened with push lies over the
 * former one, while reset leaves it standing alone, and the back key behaves differently in the
 * two cases. The last tests cut the network or answer 404 for a page's code and follow the ways
 * out that the client offers.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {button, openClient, pressBack} from './steps';

/**
 * A declaration for the compiler alone: the global exists in the browser, so it can be used just
 * inside functions given to evaluate.
 */
declare const velune: {open(sceneKey: string, attributes?: object): boolean};

const openScene = (page: Page, sceneKey: string, type = 'push') =>
  page.evaluate(([key, opening]) => velune.open(key, {type: opening}), [sceneKey, type] as const);

test.beforeEach(async ({page}) => {
  // The texts below are English, hence the locale. The wait for LOGIN makes sure that the client
  // has started before a scene is opened.
  await openClient(page, '?locale=EN');
  await expect(button(page, 'LOGIN')).toBeVisible();
});

test('a covered scene keeps what was entered; a reset starts it afresh', async ({page}) => {
  await openScene(page, 'loginPin');
  const number = page.getByRole('textbox');
  await number.fill('0812345678');
  // Read back instead of reusing the literal, so that the test holds even if the field formats
  // what is typed.
  const entered = await number.inputValue();

  await openScene(page, 'fotgotPINMain');
  await expect(number).toBeHidden();
  await pressBack(page);
  await expect(number).toHaveValue(entered);

  await openScene(page, 'loginPin', 'reset');
  await expect(number).toHaveValue('');
});

test('the back key leaves a page that stands alone as its arrow does, and says so where there is none', async ({
  page,
}) => {
  // Nothing lies beneath this scene, yet it has a place to go back to. The next one has none and
  // must stay where it is.
  await openScene(page, 'loginPin', 'reset');
  await expect(page.getByRole('textbox')).toBeVisible();
  await pressBack(page);
  await expect(button(page, 'LOGIN')).toBeVisible();

  await openScene(page, 'fotgotPINMain', 'reset');
  const title = page.getByRole('heading', {name: 'Forgot PIN'});
  await expect(title).toBeVisible();
  await pressBack(page);
  await expect(page.getByText('Cannot pop. Exiting the app...')).toBeVisible();
  await expect(title).toBeVisible();
});

test('the back key asks before it ends the client', async ({page}) => {
  await openScene(page, 'tutorial', 'reset');
  await pressBack(page);
  await expect(page.getByText('Do you want to exit app')).toBeVisible();
  await button(page, 'Cancel').click();
  // Cancel leaves the client running with the scene that was there.
  await expect(button(page, 'LOGIN')).toBeVisible();
});

test('a page that cannot be fetched is asked for again, and the client stays where its host is out of reach', async ({
  page,
  context,
}) => {
  // Collects the query of each request for the page's code, in order.
  const asked: string[] = [];
  page.on('request', request => {
    if (/ForgotPINMain/.test(request.url())) asked.push(new URL(request.url()).search);
  });
  await context.setOffline(true);
  await openScene(page, 'fotgotPINMain');
  await expect(page.getByRole('alert')).toContainText('Internet network is unavailable');
  for (const count of [1, 2, 3]) {
    await button(page, 'Try again').click();
    // Opening the scene made the first request, so after the first click there must be more than
    // 1, after the third more than 3. The wait for the progress bar keeps the next click from
    // falling into a running attempt.
    await expect.poll(() => asked.length).toBeGreaterThan(count);
    await expect(page.getByRole('progressbar')).toBeHidden();
  }
  await context.setOffline(false);
  await button(page, 'Try again').click();
  await expect(page.getByRole('heading', {name: 'Forgot PIN'})).toBeVisible();
  // Each time by another name: browsers keep what has answered for the former one.
  expect(asked).toEqual(['', '?try=2', '?try=3', '?try=4', '?try=5']);
});

test('a page that the host no longer has is found by loading the client anew', async ({page}) => {
  // The route goes on answering 404, so trying again cannot help; loading anew brings back the
  // first page.
  await page.route(/ForgotPINMain/, route => route.fulfill({status: 404}));
  await openScene(page, 'fotgotPINMain');
  await button(page, 'Try again').click();
  await button(page, 'Load the page anew').click();
  await expect(button(page, 'LOGIN')).toBeVisible();
});
