/*
 * Checks the points portal, a page shown in a frame that talks to the client by posted messages.
 * The client fetches the portal's address, loads it, and acts on requests to check a PIN, to close
 * or to log out. The tests speak for the framed page, either by its own buttons or by posting
 * messages directly, and then compare what the sandbox received. Held and missing answers show
 * what happens when messages, navigation and replies overlap.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openScene} from './hooks';
import {button, closeAlert, enterDigits, holdAnswers, logIn, PIN, pressBack, tab} from './steps';

const ADDRESS = '/mobile-point-service/api/point/url';
const REQUEST = '/mobile-point-service/api/point/pin/request';
const VERIFY = '/mobile-point-service/api/point/pin/verify';
const REFRESH = '/mobile-point-service/api/token/refresh';

/**
 * The locator is resolved anew at each use, so it still works after the frame has loaded another
 * page.
 */
const portal = (page: Page) => page.frameLocator('iframe');
const press = (page: Page, name: string) => portal(page).getByRole('button', {name}).click();
const pad = (page: Page) => page.getByText('Enter your PIN code here');

async function openPortal(page: Page) {
  await logIn(page);
  // The action contains its own question mark and equals signs, so it reaches the server whole
  // only if the client encodes it.
  await openScene(page, 'pointWebView', {action: 'redirect_uri=/?tab=2'});
}

/** Lets the page in the frame speak, whatever is shown over it. */
const say = (page: Page, ...messages: unknown[]) =>
  portal(page)
    .locator('body')
    .evaluate(
      (_, texts) => {
        // This runs inside the frame, so parent is the client and the message has the frame's
        // window as its source. Going through the body works even while the PIN pad covers the
        // frame.
        for (const text of texts) parent.postMessage(text, '*');
      },
      messages.map(message => (typeof message === 'string' ? message : JSON.stringify(message))),
    );

test('a page has the PIN checked without seeing it, goes on, and closes itself', async ({
  page,
  sandbox,
  sandboxUrl,
}) => {
  const url = `${sandboxUrl}/service/portal/points`;
  // The token is given twice around another parameter. The first one must go out as a header, and
  // both must vanish from the address, which leaves ?x=1.
  await sandbox.answer(ADDRESS, {fields: {url: `${url}?request_token=T1&x=1&request_token=T2`}});
  await openPortal(page);
  await expect(portal(page).getByRole('heading')).toBeVisible();
  const [address] = await sandbox.requests(ADDRESS);
  expect(new URLSearchParams(address?.query).get('action')).toBe('redirect_uri=/?tab=2');
  expect(await sandbox.requests('/portal/points')).toMatchObject([{query: '?x=1', headers: {'x-request-token': 'T1'}}]);

  // Only one of these asks for the PIN, and no other transaction takes its place.
  const ask = {type: 'VERIFY_PIN', transaction_id: 'T1', callback_url: url, sign: 'S1', more: 1};
  // The first text is not JSON, the next two are JSON but no objects, and constructor is a name
  // that plain objects inherit, so a careless lookup by type would find something. The request for
  // the PIN is sent twice and must count once.
  await say(page, 'no message', 'null', '5', {type: 'constructor'}, ask, ask);
  await expect(pad(page)).toBeVisible();
  // Neither a second transaction nor a step back may disturb the open pad: the digits typed next
  // still belong to T1.
  await say(page, {...ask, transaction_id: 'T2'});
  await pressBack(page);
  await enterDigits(page, '000000');
  await expect(page.getByRole('alert')).toHaveText('The PIN is incorrect');
  await enterDigits(page, PIN);
  await expect(pad(page)).toBeHidden();
  // The callback address was loaded after the right PIN, which makes two loads with the first one.
  await expect.poll(() => sandbox.requests('/portal/points')).toHaveLength(2);

  // The page goes on with the address that it has: it is to begin anew all the same.
  await say(page, ask);
  await enterDigits(page, PIN);
  await expect.poll(() => sandbox.requests('/portal/points')).toHaveLength(3);
  // The extra field is taken out of the expectation, because the client passes on the known fields
  // and drops the rest.
  const {more: _, ...asked} = ask;
  expect((await sandbox.requests(REQUEST)).map(({body}) => body)).toEqual([asked, asked]);
  // The wrong PIN and the two right ones were all checked for T1. The sandbox lists the PIN under
  // secrets, apart from the body.
  expect((await sandbox.requests(VERIFY)).map(({body, secrets}) => [body, secrets])).toMatchObject(
    ['000000', PIN, PIN].map(pin_code => [{transaction_id: 'T1'}, {pin_code}]),
  );

  await press(page, 'Close');
  await expect(tab(page, 'Home')).toBeVisible();
  // The fields of the page's closing message are handed to the server unchanged.
  const [refresh] = await sandbox.requests(REFRESH);
  expect(refresh?.body).toEqual({type: 'CLOSE', request_id: 'R1', sign: 'S2'});
});

test('a page that has said it is finished goes, whatever else goes on', async ({page}) => {
  const heading = portal(page).getByRole('heading');
  const finish = () => say(page, {type: 'CLOSE', request_id: 'R1', sign: 'S2'});
  await openPortal(page);
  await press(page, 'Confirm with PIN');
  await expect(pad(page)).toBeVisible();
  await finish();
  await expect(tab(page, 'Home')).toBeVisible();

  await openScene(page, 'pointWebView', {action: 'a'});
  await expect(heading).toBeVisible();
  // Both answers are held, so the wish for a PIN and the closing are still open when the user
  // moves on to another page.
  const answerWish = await holdAnswers(page, REQUEST);
  const answer = await holdAnswers(page, REFRESH);
  await press(page, 'Confirm with PIN');
  await finish();
  await openScene(page, 'notificationMain');
  answer();
  await expect(page.locator('iframe')).toHaveCount(0);
  // The answer to the wish comes after its portal has gone. It must not bring up a PIN pad over
  // the notifications.
  answerWish();
  await expect(page.getByRole('heading', {name: 'Notification'})).toBeVisible();
  await pressBack(page);
  await expect(tab(page, 'Home')).toBeVisible();
});

test('a foreign page in the frame is not heard; the portal itself may end the session', async ({
  page,
  sandbox,
  sandboxUrl,
}) => {
  // The same sandbox under another host name is another origin to the browser, so the page is
  // identical and just its origin is foreign.
  const foreign = `${sandboxUrl.replace('127.0.0.1', 'other.localhost')}/service/portal/points`;
  await openPortal(page);
  await expect(portal(page).getByRole('heading')).toBeVisible();
  await portal(page)
    .locator('body')
    .evaluate((_, url) => location.assign(url), foreign);
  // The first entry of frames() is the main frame, so the second is the portal's.
  await expect.poll(() => page.frames()[1]?.url()).toBe(foreign);
  // Each of these buttons works on the real portal. Log out comes first, since obeying it would
  // spoil all the steps after it.
  for (const name of ['Log out', 'Close', 'Confirm with PIN']) await press(page, name);
  await sandbox.answer(ADDRESS, {fields: {url: `${sandboxUrl}/service/portal/points?visit=2`}});
  await openScene(page, 'pointWebView', {action: 'a', type: 'replace'});
  const loaded = async () => (await sandbox.requests('/portal/points')).map(({query}) => query);
  // The three loads are the first portal page, the foreign one and this second visit.
  await expect.poll(loaded).toContain('?visit=2');
  // Nor is the page of the last visit asked for once more.
  expect(await loaded()).toHaveLength(3);
  expect(await sandbox.requests(REQUEST)).toEqual([]);
  await press(page, 'Log out');
  await expect(button(page, 'Change User')).toBeVisible();
});

const limit = {res_code: '429', res_desc: 'Too many visitors'};
// The same code 429 leads to the home page when the address is refused, but to the login when the
// wish for a PIN is refused. The last column names a button that exists on the page expected next.
for (const [name, path, answer, message, next] of [
  ['a full portal', ADDRESS, limit, 'Too many visitors', 'Transfer'],
  [
    'a reply without a page',
    ADDRESS,
    {fields: {url: ''}},
    'System is not ready for this service. Please try again',
    'Transfer',
  ],
  ['a closed portal', ADDRESS, {res_code: '9999', res_desc: 'Closed'}, 'Closed', 'Login'],
  ['a refused wish for the PIN', REQUEST, limit, 'Too many visitors', 'Login'],
] as const)
  test(`${name} leads to "${next}"`, async ({page, sandbox}) => {
    await sandbox.answer(path, answer);
    await openPortal(page);
    // The address is asked for on opening, but the PIN request needs a press inside the frame
    // first.
    if (path === REQUEST) await press(page, 'Confirm with PIN');
    await closeAlert(page, message);
    await expect(button(page, next)).toBeVisible();
  });

test('a PIN without an answer is not asked for again, and the arrow leads back to the page', async ({
  page,
  sandbox,
}) => {
  await openPortal(page);
  await press(page, 'Confirm with PIN');
  await sandbox.answer(VERIFY, {silence: true});
  await enterDigits(page, PIN);
  // The request has to be on its way before the clock moves, otherwise there would be no wait to
  // run out.
  await expect.poll(() => sandbox.requests(VERIFY)).toHaveLength(1);
  await page.clock.fastForward(46_000);
  await expect(page.getByRole('alert')).toContainText('Please try again');
  // Typing the PIN again must send nothing, because nobody knows whether the first check was
  // carried out. The count at the end is still one.
  await page.keyboard.type(PIN);
  await button(page, 'Back').click();
  await expect(portal(page).getByRole('heading')).toBeVisible();
  expect(await sandbox.requests(VERIFY)).toHaveLength(1);
});
