/*
 * Drives the home page in a browser against a sandbox server, from refreshing and signing out to
 * banners, bills, loans and the view of an agent. Each test logs in, acts as a user would, and
 * checks what is shown, which scene the store holds or which requests the sandbox received.
 * Answers and account changes have to be set before the step that asks for them, since the client
 * learns of them only through its next request.
 */
import type {Page} from '@playwright/test';
import type {SandboxControl} from '../sandbox/control';
import {expect, test} from './fixtures';
import {readState, scene} from './hooks';
import {button, enterDigits, expectIdle, logIn, MOBILE_NO, PIN, pressBack, pullDown, tab, tapTwice} from './steps';

const LOGIN = '/mobile/authen/login';
const PROFILE = '/mobile/user';
const LOGOUT = '/mobile/authen/logout';
const AGENT = '0811111111';

const dialog = (page: Page, message: string) => page.getByRole('alertdialog').filter({hasText: message});

/** Logs in once more, with the PIN alone. */
async function logInAgain(page: Page) {
  // The page is not loaded again, so whatever the client remembers from the last login is still
  // there for this one.
  await page.evaluate(() => {
    const {velune} = globalThis as unknown as {velune: {open(key: string, props: object): void}};
    velune.open('loginPin', {type: 'reset'});
  });
  await enterDigits(page, PIN);
  await expect(tab(page, 'Home')).toBeVisible();
}

test('pulling the page down brings balance, points and unread messages up to date, or tells why not', async ({
  page,
  sandbox,
}) => {
  await logIn(page);
  await expect(page.getByText('5,000.00 THB')).toBeVisible();
  await expect(page.getByText('999-00-0-12345678-9')).toBeVisible();

  // The account changes at the server while the page still shows 5,000.00; the pull has to fetch
  // the rest. Zero points must read "Point 0" and not disappear.
  await sandbox.change(MOBILE_NO, {balance: '12345678.50', point: 0, badges: {TRANSACTION: 3, PROMOTION: 0, ALERT: 0}});
  await pullDown(page);
  await expect(page.getByText('12,345,678.50 THB')).toBeVisible();
  await expect(button(page, 'Point 0')).toBeVisible();

  const unread = page.getByRole('img', {name: 'New messages'});
  await expect(unread).toBeVisible();
  // Two quick taps, yet one press of back has to lead home, where the mark is gone and the next
  // pull takes place.
  await tapTwice(button(page, 'Notification'));
  await expect.poll(() => scene(page)).toBe('notificationMain');
  await pressBack(page);
  await expect(unread).toBeHidden();

  // A refused refresh shows the server's own words and leaves the last known balance standing.
  await sandbox.answer(PROFILE, {res_code: '9999', res_desc: 'The books are closed'});
  await pullDown(page);
  await dialog(page, 'The books are closed').getByRole('button', {name: 'OK'}).click();
  await expect(page.getByText('12,345,678.50 THB')).toBeVisible();
});

test('terms to accept again come before everything else', async ({page, sandbox}) => {
  const forced = {
    term_app: {forceTermApp: false},
    term_user: {forceTermProfile: true},
    term_promptpay: {forceTermPromptpay: true},
    term_cashcard: {forceTermCashCard: true},
  };
  await logIn(page);
  // Here only the cash card's flag is true, and that alone must open no page.
  await sandbox.answer(PROFILE, {fields: {term_con: {...forced, term_promptpay: {}, term_user: {}}}});
  // The new balance shows that the refresh has arrived. Without it, the check for the main scene
  // could pass before the answer was there.
  await sandbox.change(MOBILE_NO, {balance: '4000.00'});
  await pullDown(page);
  await expect(page.getByText('4,000.00 THB')).toBeVisible();
  expect(await sandbox.requests(PROFILE)).toHaveLength(1);
  expect(await scene(page)).toBe('main');
  await expectIdle(page);

  // Now the flags for profile, PromptPay and cash card are all true, and the PromptPay terms are
  // the ones that come up. Back must not lead past them.
  await sandbox.answer(PROFILE, {fields: {term_con: forced}});
  await pullDown(page);
  await expect.poll(() => scene(page)).toBe('TermandConditionPromptpay');
  await pressBack(page);
  expect(await scene(page)).toBe('TermandConditionPromptpay');
});

test('the back key signs out once the server agrees, and closes the client', async ({page, sandbox}) => {
  await logIn(page);
  const question = dialog(page, 'Do You want to logout');
  const signOut = async () => {
    await pressBack(page);
    await question.getByRole('button', {name: 'Accept'}).click();
  };
  await pressBack(page);
  await question.getByRole('button', {name: 'Cancel'}).click();
  // Cancelling must not reach the server at all.
  expect(await sandbox.requests(LOGOUT)).toHaveLength(0);

  // Refused a single time, so the second attempt gets the sandbox's usual answer. After the
  // refusal the client stays open and signed in.
  await sandbox.answer(LOGOUT, {body: {res_code: '9999', res_desc: 'Not now'}, times: 1});
  await signOut();
  await dialog(page, 'Not now').getByRole('button', {name: 'OK'}).click();
  await expect(page.getByText('5,000.00 THB')).toBeVisible();

  await signOut();
  // An empty body is how a closed client looks in the browser. The two requests are the refused
  // one and the accepted one.
  await expect(page.locator('body')).toBeEmpty();
  expect(await sandbox.requests(LOGOUT)).toHaveLength(2);
  // After signing out and loading again, the PIN alone is enough: the mobile number is still
  // known.
  await page.reload();
  await enterDigits(page, PIN);
  await expect(tab(page, 'Home')).toBeVisible();

  // Here no answer comes at all. Unlike a refusal, that must not keep the client open.
  await page.route(`**${LOGOUT}`, route => route.abort());
  await signOut();
  await expect(page.locator('body')).toBeEmpty();
});

test('each picture of the banners is fetched once, with the token, and opens its link', async ({
  page,
  sandbox,
  context,
  sandboxUrl,
}) => {
  const entry = (bannerId: string, image: string | null) => ({bannerId, image, url: `http://127.0.0.1/${bannerId}`});
  const banner = [entry('a', '/mobile/views/img/banner/1'), entry('b', null), entry('c', '@127.0.0.1:1/picture')];
  await context.route('http://127.0.0.1/*', route => route.fulfill({body: 'A promotion'}));
  await sandbox.answer(LOGIN, {fields: {banner}});
  const foreign: string[] = [];
  // Only this page is listened to, so the link that opens in another page does not count.
  // Addresses that don't start with http, such as data, are left out.
  page.on('request', request => {
    if (request.url().startsWith('http') && !request.url().startsWith(sandboxUrl)) foreign.push(request.url());
  });
  // Installed before the page loads, so that the timers of the banners run on this clock from the
  // start.
  await page.clock.install();
  await logIn(page);

  const promotion = button(page, 'Promotion');
  await expect(promotion.locator('img')).toHaveCount(1);
  const opened = context.waitForEvent('page');
  await promotion.click();
  expect((await opened).url()).toBe('http://127.0.0.1/a');
  // They rest under the pointer.
  await page.mouse.move(0, 0);

  // Every 4000 ms brings the next banner, and after the last comes the first: from 1 / 3 through 2
  // / 3 and 3 / 3 back to 1 / 3.
  for (const place of ['2 / 3', '3 / 3', '1 / 3']) {
    await page.clock.runFor(4000);
    await expect(page.getByRole('img', {name: place})).toBeVisible();
  }
  // Looked up after a whole round, so a picture fetched again on its second showing would appear
  // here twice.
  const fetched = (await sandbox.requests()).filter(({path}) => path.includes('/img/'));
  expect(fetched.map(({method, path}) => `${method} ${path}`)).toEqual(['POST /mobile/views/img/banner/1']);
  expect(fetched[0]?.headers.key).toMatch(/./);
  expect(foreign).toEqual([]);
});

test('a refresh brings other banners, and a dragged one opens no link and stays for the whole pause', async ({
  page,
  sandbox,
  context,
}) => {
  const entry = (name: string, picture: number) => ({
    bannerId: name,
    image: `/mobile/views/img/banner/${picture}`,
    url: `http://127.0.0.1/${name}`,
  });
  await context.route('http://127.0.0.1/*', route => route.fulfill({body: 'A promotion'}));
  await sandbox.answer(LOGIN, {fields: {banner: [entry('old', 1)]}});
  await logIn(page);
  const promotion = button(page, 'Promotion');
  const picture = promotion.locator('img');
  // Kept to prove that the picture itself has changed, and not only the number of banners.
  const before = (await picture.getAttribute('src')) ?? '';
  await sandbox.answer(PROFILE, {fields: {banner: [entry('a', 2), entry('b', 2), entry('c', 2)]}});
  await pullDown(page);
  await expect(page.getByRole('img', {name: '1 / 3'})).toBeVisible();
  await expect(picture).not.toHaveAttribute('src', before);

  // The clock can be paused only at a time still to come, hence the 100 ms on top. From here on
  // time passes only through runFor.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 100);
  // Goes on in steps of 100 ms until the second banner shows, which pins the start of its pause
  // down to one step.
  await expect(async () => {
    await page.clock.runFor(100);
    await expect(page.getByRole('img', {name: '2 / 3'})).toBeVisible({timeout: 1});
  }).toPass({intervals: [0]});
  await page.clock.runFor(2000);
  // Waits from before the drag and takes the first page that opens. Had the drag counted as a
  // press, the address would end in b, not in c.
  const opened = context.waitForEvent('page');
  const {x, y, width, height} = (await promotion.boundingBox()) ?? {x: 0, y: 0, width: 0, height: 0};
  await page.mouse.move(x + width * 0.9, y + height / 2);
  await page.mouse.down();
  for (const place of [0.7, 0.5, 0.2]) {
    await page.clock.runFor(50);
    await page.mouse.move(x + width * place, y + height / 2);
  }
  await page.mouse.up();
  // Since the second banner came, 2000 + 150 + 2500 = 4650 ms have passed, more than a pause of
  // 4000. The third still shows only if the drag started the pause anew.
  await page.clock.runFor(2500);
  await expect(page.getByRole('img', {name: '3 / 3'})).toBeVisible();
  await promotion.click();
  expect((await opened).url()).toBe('http://127.0.0.1/c');
});

test('the banner after a login comes with every login until it is not to be shown again', async ({page, sandbox}) => {
  // Two pictures, each with a Close button of its own, hence the count of two below.
  const image = ['1', '2'].map(name => ({imagePath: `/views/img/banner/${name}`, webviewUrl: ''}));
  await sandbox.answer(LOGIN, {fields: {popupBanner: {id: 7, image}}});
  const popup = page.getByRole('dialog', {name: 'Promotion'});
  await logIn(page);
  await expect(popup.getByRole('button', {name: 'Close'})).toHaveCount(2);
  await popup.getByRole('button', {name: 'Close'}).first().click();
  await expect(popup).toBeHidden();

  // Closing with the button held for that one time only, and so does closing with the back key
  // below.
  await logInAgain(page);
  await expect(popup).toBeVisible();
  await pressBack(page);
  await expect(popup).toBeHidden();

  await logInAgain(page);
  await popup.getByRole('checkbox', {name: "Don't show again"}).click();
  await popup.getByRole('button', {name: 'Close'}).last().click();
  await expect(popup).toBeHidden();

  // The sandbox still sends the same banner, so it is the client that has to hold it back. The
  // balance is awaited first, as a popup is also hidden while the home page isn't there yet.
  await logInAgain(page);
  await expect(page.getByText('5,000.00 THB')).toBeVisible();
  await expect(popup).toBeHidden();
});

const pressLoan = async (page: Page, sandbox: SandboxControl, code: string) => {
  await sandbox.answer('/api/v1/wallet/loan/validate/account', {res_code: code, res_desc: 'About loans'});
  await button(page, 'Bravik Loan').click();
};

test('the buttons for bills and loans open the page that fits the answer', async ({page, sandbox}) => {
  await logIn(page);
  // Refused once: the first press shows the message and stays, the second opens the page.
  await sandbox.answer('/mobile/transaction/billpay', {body: {res_code: '9999', res_desc: 'No bills today'}, times: 1});
  await button(page, 'Payment/ Mobile Top-up').click();
  await dialog(page, 'No bills today').getByRole('button', {name: 'OK'}).click();
  await button(page, 'Payment/ Mobile Top-up').click();
  await expect.poll(() => scene(page)).toBe('billPayMain');
  await pressBack(page);

  // Each code of the answer has its own scene. The way back to main is awaited because the next
  // press needs the button there.
  for (const [code, key] of [
    ['0000', 'LoanMain'],
    ['8000', 'loanCloseActivity'],
    ['1100', 'LoanNotRegister'],
  ] as const) {
    await pressLoan(page, sandbox, code);
    await expect.poll(() => scene(page)).toBe(key);
    await pressBack(page);
    await expect.poll(() => scene(page)).toBe('main');
  }
  // A code without a scene of its own shows the server's description in a dialog.
  await pressLoan(page, sandbox, '9999');
  await expect(dialog(page, 'About loans')).toBeVisible();
});

test('an agent sees two amounts and one button, which leads to the scanner', async ({page, context, sandbox}) => {
  // Granted beforehand, so no question from the browser stands in front of the scanner.
  await context.grantPermissions(['camera']);
  await logIn(page, {mobileNo: AGENT});
  await expect(page.getByRole('heading', {name: 'Bravik Agent'})).toBeVisible();
  await expect(page.getByText('50,000.00 THB')).toBeVisible();
  await expect(page.getByText('12,500.00 THB')).toBeVisible();
  await expect(button(page, 'Transfer')).toBeHidden();
  // The scanner goes by how the numbers of this service begin, as far as that is known today.
  for (const prefixes of ['999000', '']) {
    await button(page, 'Top-up').click();
    await expect.poll(() => scene(page)).toBe('TransferScan');
    await expect.poll(async () => JSON.parse(await readState(page)).authen.prefixes).toBe(prefixes);
    await pressBack(page);
    // Set at the end of the first round, so it applies to the second. There the prefixes must
    // become empty instead of staying 999000, and the scanner must open all the same.
    await sandbox.answer('/mobile/transaction/prefix', {res_code: '9999', res_desc: 'Not now'});
  }
});
