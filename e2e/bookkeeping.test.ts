/*
 * Drives the web page that the app shows in an iframe titled Bookkeeping, and checks what passes
 * between the two. The sandbox answers for the server and keeps the requests it got, so the tests
 * compare those requests, the app's state and the screen. The second test has the sandbox serve
 * pages that post messages to the app. Such a page adds its closing text after the last message is
 * posted, which is why the tests wait for that text.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openScene, readState} from './hooks';
import {button, closeWebPage, logIn, pressBack, tab} from './steps';

/**
 * Finds the iframe anew at each use, so it still works after one page has closed and another has
 * opened.
 */
const inPage = (page: Page) => page.frameLocator('iframe[title="Bookkeeping"]');

/** A page that says these things as soon as it has loaded. */
const saying = (...messages: string[]) => ({
  headers: {'Content-Type': 'text/html'},
  raw: `<title>Says</title><h1>Said</h1><script>
    addEventListener('load', () => setTimeout(() => {
      for (const text of ${JSON.stringify(messages)}) parent.postMessage(text, '*');
      document.body.append('all of it');
    }));
  </script>`,
});

test('the books know the customer and the phone, and lead through the form back to themselves', async ({
  page,
  context,
  sandbox,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({latitude: 13.7, longitude: 100.5});
  await logIn(page);
  await tab(page, 'Bookkeeping').click();
  const entries = () => sandbox.requests('/bookkeeping/api/entries');
  await expect.poll(entries).toHaveLength(1);
  const [own] = await entries();
  const [other] = await sandbox.requests('/bookkeeping/news');
  const phone = {'x-platform': 'android', 'x-mobile-unique-id': expect.any(String)};
  expect(own?.headers).toMatchObject({...phone, 'x-latitude': '13.7', 'x-longitude': '100.5'});
  expect(Object.keys(other?.headers ?? {})).not.toContain('x-platform');

  await pressBack(page);
  await inPage(page).getByRole('link', {name: 'Open an account book'}).click();
  await inPage(page).getByRole('link', {name: 'Send'}).click();
  // Puts T in place of the 48-character token, so that whole queries can be compared whatever
  // token was given.
  const start = async () => (await sandbox.requests('/bookkeeping/')).map(({query}) => query.replace(/\w{48}/, 'T'));
  await expect.poll(start).toEqual(['?token=T&language=EN', '?token=T&language=EN&afterGoogleForm=1']);
  await inPage(page).getByRole('link', {name: 'Open an account book'}).click();
  await inPage(page).getByRole('link', {name: 'Show my answers'}).click();
  // The first two loads are checked above. The third carries no afterGoogleForm, which only the
  // return from sending the form has.
  await expect.poll(async () => (await start()).slice(2)).toEqual(['?token=T&language=EN']);
  // It may say so while something lies over it.
  await expect(inPage(page).getByRole('button', {name: 'Something went wrong'})).toBeVisible();
  await openScene(page, 'notificationMain');
  const body = inPage(page).locator('body');
  // Posted from inside the iframe, where parent is the app, while another scene lies on top. The
  // page has to vanish from beneath that scene, so that a single step back then reaches Home.
  await closeWebPage(page, () => body.evaluate(() => parent.postMessage('ERROR|9999', '*')));
  await expect(page.locator('iframe')).toHaveCount(0);
  await pressBack(page);
  await expect(tab(page, 'Home')).toBeVisible();
});

test('the books renew the token and end the session; the form does neither', async ({page, sandbox}) => {
  await logIn(page);
  // The same kinds of message that the books may send. Here the page has to stay open after all
  // three, BACK included.
  await sandbox.answer('/bookkeeping/form', saying('NEW_TOKEN|stolen', 'ERROR|0301', 'BACK'));
  await openScene(page, 'bookkeeping');
  await inPage(page).getByRole('link', {name: 'Open an account book'}).click();
  await expect(inPage(page).getByText('all of it')).toBeVisible();
  // The history of a page that has led on would lead it back while the next one closes.
  await closeWebPage(page, () => openScene(page, 'main', {type: 'reset'}));

  await sandbox.answer('/bookkeeping/', saying());
  await openScene(page, 'bookkeeping');
  await expect(inPage(page).getByText('all of it')).toBeVisible();
  // An empty token comes before the real one, and constructor is a name that every plain object
  // inherits, so a bare lookup by name would find something for it. Of the two BACKs only one may
  // count, or the page beneath would close as well.
  await sandbox.answer('/bookkeeping/', saying('NEW_TOKEN|', 'NEW_TOKEN|renewed', 'constructor', 'BACK', 'BACK'));
  await openScene(page, 'bookkeeping');
  await expect.poll(() => readState(page)).toContain('"token":"renewed"');
  // The page has left once, to the one before.
  await expect(page.locator('iframe[title="Bookkeeping"]')).toHaveCount(1);
  await expect(inPage(page).getByText('all of it')).toBeVisible();

  await sandbox.answer('/bookkeeping/', saying('ERROR|0301'));
  await openScene(page, 'bookkeeping');
  await expect(page.getByText('Enter your PIN code here')).toBeVisible();
  const asked = await sandbox.requests('/bookkeeping/');
  // The & ends the value, so a longer token that merely begins with renewed would not pass.
  expect(asked.at(-1)?.query).toContain('token=renewed&');
  await expect(button(page, '1')).toBeEnabled();
});
