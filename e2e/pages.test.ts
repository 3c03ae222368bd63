/*
 * Shows single controls by themselves, picked by the address, and reads with told() what they have
 * reported since the page was loaded: messages, presses of the back key, answers, leaving. The
 * sandbox serves the framed pages and can replace, delay or withhold them. The tests settle whose
 * messages are heard, how the history that a framed page leaves behind is kept apart from the
 * user's own back presses, and what happens when a page fails. The last two deal with documents
 * that the user accepts or declines.
 */
import type {Page} from '@playwright/test';
import {gallery, openControl, told} from './controls';
import {expect, test} from './fixtures';
import {button, closeWebPage, holdAnswers, pressBack, tapTwice} from './steps';

test.use(gallery);

/**
 * Encoded, so that an address with a query of its own stays one parameter.
 */
const openServicePage = (page: Page, address: string) =>
  page.goto(`/?control=servicePage&address=${encodeURIComponent(address)}`);

/**
 * The content type makes the browser draw the raw body as a page instead of showing its source.
 */
const html = (raw: string) => ({raw, headers: {'Content-Type': 'text/html'}});

test('a page of the service gets its header and script, and stays apart from the client', async ({
  page,
  sandbox,
  sandboxUrl,
}) => {
  await openServicePage(page, `${sandboxUrl}/service/portal/points?a=1`);
  // The message holds a closing script tag on purpose: it arrives whole only if that text didn't
  // end the script early.
  await expect.poll(() => told(page)).toEqual([['message', '</script> ran on Orvane Points', sandboxUrl]]);
  await page.frameLocator('iframe[title="Points"]').getByRole('button', {name: 'Close'}).click();
  await expect
    .poll(() => told(page))
    .toContainEqual(['message', '{"type":"CLOSE","request_id":"R1","sign":"S2"}', sandboxUrl]);

  // The sandbox records paths without the leading /service.
  const [request] = await sandbox.requests('/portal/points');
  expect(request).toMatchObject({query: '?a=1', headers: {'x-request-token': 'T1'}});
  // The first frame is the page itself, the second the iframe. The framed page must still see its
  // real path and query, but reading its parent has to throw.
  const [, frame] = page.frames();
  expect(await frame?.evaluate(() => location.pathname + location.search)).toBe('/service/portal/points?a=1');
  await expect(frame?.evaluate(() => parent.document.title)).rejects.toThrow('cross-origin');
});

test('a page is heard while it stands there itself, or a site that it is known to lead to', async ({
  page,
  sandbox,
  sandboxUrl,
}) => {
  // Another host name for the same server makes another origin, with the port unchanged.
  const at = (host: string) => sandboxUrl.replace('127.0.0.1', host);
  const say = (text: string) => `<script>parent.postMessage('${text}', '*')</script>`;
  await sandbox.answer('/portal/foreign', html(`${say('foreign')}<p>Elsewhere</p>`));
  await sandbox.answer(
    '/portal/points',
    html(`<title>Links</title>
<iframe srcdoc="<script>top.postMessage('nested', '*')</script>"></iframe>
${say('x'.repeat(1e6))}
<script>parent.postMessage(null, '*')</script>
<a href="${at('form.localhost')}/bookkeeping/form">Form</a>
<a href="${at('other.localhost')}/service/portal/foreign">Elsewhere</a>`),
  );
  const frame = page.frameLocator('iframe');
  // The one entry expected from the links page. It also sends a message from a nested frame, one
  // of a million characters and a null, and none of these may be reported.
  const own = ['message', '</script> ran on Links', sandboxUrl];

  await openServicePage(page, `${sandboxUrl}/service/portal/points`);
  await frame.getByRole('link', {name: 'Elsewhere'}).click();
  // The script stands before this text, so its message has been sent once the text shows. Without
  // this wait, the list could be read too early to prove anything.
  await expect(frame.getByText('Elsewhere')).toBeVisible();
  expect(await told(page)).toEqual([own]);

  // Loading the client again empties the list and puts the links page back.
  await openServicePage(page, `${sandboxUrl}/service/portal/points`);
  await frame.getByRole('link', {name: 'Form'}).click();
  const form = ['message', '</script> ran on Account book', at('form.localhost')];
  await expect.poll(() => told(page)).toEqual([own, form]);
});

for (const [where, tellsEntries] of [
  ['', true],
  [', also where the browser doesn’t tell its entries', false],
] as const)
  test(`however a page has led on, closing it is no press of the back key and swallows none${where}`, async ({
    page,
    sandboxUrl,
  }) => {
    // Runs before the client's scripts, so they find no navigation object. It is kept aside and
    // given back later; where nothing was kept, Object(undefined) is an empty object and the
    // giving back changes nothing.
    if (!tellsEntries)
      await page.addInitScript(() => {
        const {navigation} = window;
        Reflect.deleteProperty(window, 'navigation');
        Object.assign(window, {kept: {navigation}});
      });
    await openServicePage(page, `${sandboxUrl}/bookkeeping/`);
    const frame = page.frameLocator('iframe');
    await expect(frame.getByRole('heading')).toBeVisible();
    // The client has looked by now; the test needs it.
    await page.evaluate(() => Object.assign(window, Object(Reflect.get(window, 'kept'))));
    const presses = async () => (await told(page)).filter(([what]) => what === 'back key').length;
    // The index doubles as the number of presses made so far, since each visit ends with one. The
    // values are the steps that the page takes before it is closed, down to none.
    for (const [visit, steps] of [3, 1, 0].entries()) {
      // Gives the frame a user's gesture, because browsers may skip history entries that a page
      // added without one.
      await frame.getByRole('heading').click();
      await frame.locator('body').evaluate((_, count) => {
        // Each new hash adds an entry to the history that frame and client share: three steps give
        // #0, #1 and #2.
        for (let step = 0; step < count; step += 1) location.hash = `${step}`;
      }, steps);
      await closeWebPage(page, () => frame.getByRole('button', {name: 'Back'}).click());
      // Closing must not be reported as a press, whatever entries it had to undo.
      expect(await presses()).toBe(visit);
      await pressBack(page);
      // The press after closing has to arrive, and once; a leftover entry of the web page would
      // swallow it.
      await expect.poll(presses).toBe(visit + 1);
      await button(page, 'Open again').click();
    }
  });

test('every press counts in a tab that has seen many pages, and after a page that has led on as often', async ({
  page,
  sandboxUrl,
}) => {
  // As many as the browser keeps, so that it gives up the client's own entries.
  const many = 50;
  // Starting at zero keeps the hour at which the clock is paused below well ahead, as pauseAt
  // can't go back.
  await page.clock.install({time: 0});
  for (let visit = 0; visit < many; visit += 1) await page.goto(`data:text/plain,${visit}`);
  await openServicePage(page, `${sandboxUrl}/bookkeeping/`);
  const frame = page.frameLocator('iframe');
  const close = frame.getByRole('button', {name: 'Back'});
  const presses = async () => (await told(page)).filter(([what]) => what === 'back key').length;
  await closeWebPage(page, () => close.click());
  await button(page, 'Open again').click();
  await expect(close).toBeVisible();
  // All of them before the client steps forward.
  await page.clock.pauseAt(3_600_000);
  for (let press = 0; press < 5; press += 1) await pressBack(page);
  // The web page stays open meanwhile, as the gallery merely records the presses.
  await expect.poll(presses).toBe(5);
  await page.clock.resume();

  // Fills the history once more, this time from within the frame.
  await frame.locator('body').evaluate((_, count) => {
    for (let step = 0; step < count; step += 1) history.pushState(step, '');
  }, many);
  await closeWebPage(page, () => close.click());
  await pressBack(page);
  await expect.poll(presses).toBe(6);
});

test('an address that is no page of the service is left, not loaded', async ({page}) => {
  // If the first address were run, it would add "ran" to the list, and the comparison below would
  // fail.
  for (const address of ['javascript:parent.kit.told.push("ran")', 'https://evil.example/']) {
    await openServicePage(page, address);
    await expect(page.getByRole('alert')).toHaveText('This page could not be loaded');
    // Another try could not change the address, so none is offered.
    await expect(button(page, 'Try again')).toBeHidden();
    await button(page, 'Go back').click();
    expect(await told(page)).toEqual([['leave']]);
  }
});

/**
 * Each value is spread into an answer of the sandbox, and its key completes the test's name.
 */
const failures = {
  // The page is complete only when its picture is, long after the answer.
  'is refused': {status: 500, ...html('<img src="/service/slow">')},
  'never comes': {silence: true},
};
for (const [name, answer] of Object.entries(failures)) {
  for (const control of ['terms', 'servicePage']) {
    test(`${control}: a page that ${name} can be tried again or left`, async ({page, sandbox, sandboxUrl}) => {
      // Must come before the page loads, so that the client's timers obey this clock.
      await page.clock.install();
      const path = control === 'terms' ? '/mobile/terms/app' : '/portal/points';
      // Fails once, so that trying again gets the usual page.
      await sandbox.answer(path, {...answer, times: 1});
      await sandbox.answer('/slow', {status: 404, delay: 300});
      await page.goto(`/?control=${control}&address=${sandboxUrl}/service${path}`);
      // After 10 seconds of silence there must be a way back, and after 50 in all the page is
      // given up. The clock moves once the request has arrived, otherwise the limit might not be
      // running yet.
      if ('silence' in answer) {
        await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
        await expect(page.getByRole('progressbar')).toBeVisible();
        await page.clock.runFor(10_000);
        await expect(button(page, 'Go back')).toBeVisible();
        await page.clock.runFor(40_000);
      }
      await expect(page.getByRole('alert')).toHaveText('This page could not be loaded');
      // What could not be read must not be open to agreement.
      await expect(button(page, 'Accept')).toBeHidden();
      await button(page, 'Try again').click();
      await expect(page.frameLocator('iframe').getByRole('heading')).toBeVisible();
      await expect(page.getByRole('progressbar')).toBeHidden();
    });
  }
}

test('a document is answered once it has loaded, and each one agreed to by itself', async ({page, sandbox}) => {
  // Holds the document back until the returned function is called, which leaves time to see both
  // buttons disabled.
  const answer = await holdAnswers(page, '/mobile/terms/app');
  await openControl(page, 'terms');
  await expect(button(page, 'Deny')).toBeDisabled();
  await expect(button(page, 'Accept')).toBeDisabled();

  answer();
  await button(page, 'Accept').click();
  const missing = page.getByRole('alertdialog');
  await expect(missing).toHaveText(/Please accept Terms & Conditions/);
  await missing.getByRole('button').click();
  const agreement = page.getByRole('checkbox', {name: 'I have read and agreed to the'});
  await agreement.click();
  await button(page, 'Accept').click();

  await expect.poll(() => sandbox.requests('/mobile/terms/user')).toHaveLength(1);
  // The tick belongs to the document just answered. For the next one it is gone, and Accept asks
  // for it again.
  await expect(agreement).not.toBeChecked();
  await button(page, 'Accept').click();
  await expect(missing).toBeVisible();
});

test('the next document comes when the server has taken the answer', async ({page}) => {
  await openControl(page, 'consents');
  await button(page, 'Accept').click();
  const refusal = page.getByRole('alertdialog', {name: 'Closed'});
  await refusal.getByRole('button').click();
  // The refused answer leaves the same document standing.
  await expect(page.getByRole('heading', {name: 'Document A'})).toBeVisible();
  await tapTwice(button(page, 'Accept'));
  await expect(page.getByRole('heading', {name: 'Document B'})).toBeVisible();
  await button(page, 'Not Accept').click();
  await button(page, 'Confirm').click();
  // A is listed twice because its refused answer counts too. The double tap adds one entry, not
  // two, and doesn't reach through to B.
  await expect
    .poll(() => told(page))
    .toEqual([['answer', 'A', true], ['answer', 'A', true], ['answer', 'B', false], ['answer', 'C', true], ['done']]);
});
