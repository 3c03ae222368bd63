/*
 * Covers the inbox, what a pressed message opens, pushes that arrive from outside, and the
 * merchant's own list. Messages are built here and given to the sandbox as its answer, then the
 * inbox is opened and read like a user would. Pressing a message does two things, marking it as
 * read on the server and opening its page, and several tests hold back one of these answers to see
 * what happens to someone who leaves meanwhile. The timestamps sent are shown seven hours later on
 * the page.
 */
import type {Page} from '@playwright/test';
import type {SandboxControl} from '../sandbox/control';
import {expect, test} from './fixtures';
import {openPinLogin, openScene, pressPush, scene} from './hooks';
import {
  button,
  closeAlert,
  enterDigits,
  holdAnswers,
  logIn,
  MOBILE_NO,
  openClient,
  PIN,
  pressBack,
  pullDown,
  tab,
} from './steps';

const INBOX = '/mobile/user/notification';
const MERCHANT = '0866666666';

const ok = {res_code: '0000', res_desc: ''};

const rows = (page: Page) => page.getByRole('listitem');
/**
 * Matched by the exact title, since one title may be contained in another row's text.
 */
const row = (page: Page, title: string) => rows(page).filter({has: page.getByText(title, {exact: true})});
const unread = (page: Page) => rows(page).getByRole('img', {name: 'New messages'});

/**
 * The rest is spread last, so a test's own fields win over these defaults. The id comes from the
 * title, so titles must differ within one inbox.
 */
const message = (title: string, rest: object) => ({
  id: `N${title}`,
  title,
  message: 'Details',
  notificationType: '',
  notificationGroup: 'TRANSACTION',
  timeStamp: '2026-01-05T10:00:00',
  notificationIcon: '-',
  redirectType: 'IN_APP',
  redirectUri: '',
  isRead: false,
  ...rest,
});

/**
 * The answer is set before the scene opens and replaces the one of an earlier call. At least one
 * message must fall into the tab that opens, or the wait for a first row fails.
 */
async function openInbox(page: Page, sandbox: SandboxControl, messages: object[], counts: object = {}) {
  await sandbox.answer(INBOX, {body: {...ok, list_notification: messages, ...counts}});
  await openScene(page, 'notificationMain', {type: 'push-or-pop'});
  await expect(rows(page).first()).toBeVisible();
}

test('the inbox opens at the newest message, and its tabs tell what is new until they are looked at', async ({
  page,
  sandbox,
}) => {
  await logIn(page);
  const alerts = {notificationGroup: 'ALERT'};
  // Newest has the latest readable time, so its tab opens. The time "soon" cannot be read and must
  // not win, and "toString" is a name that every plain object inherits: it must not pass for a
  // known group.
  const messages = [
    message('Bonus', {notificationGroup: 'PROMOTION', timeStamp: 'soon'}),
    message('Old', {...alerts, timeStamp: '2026-01-04T10:30:00'}),
    message('Newest', {...alerts, timeStamp: '2026-02-04T17:30:00', isRead: true}),
    message('Paid', {}),
    message('Elsewhere', {notificationGroup: 'toString'}),
  ];
  await openInbox(page, sandbox, messages, {badge_count_promotion: '2', badge_count_alert: 1});
  // 17:30 on 4 February becomes 00:30 on the 5th, so the date moves along with the time.
  await expect(rows(page)).toHaveText([/^04 January 2026.*17:30:00.*Old/, /^05 February 2026.*00:30:00.*Newest/]);
  await expect(unread(page)).toHaveCount(1);
  await expect(page.getByRole('tab')).toHaveText(['Transaction', 'Promotion', 'Announcement']);
  await button(page, 'Read All').click();
  await expect(unread(page)).toHaveCount(0);

  const promotions = page.getByRole('tab', {name: 'Promotion'});
  await expect(promotions.getByRole('img')).toBeVisible();
  await promotions.click();
  await expect(promotions.getByRole('img')).toBeHidden();
  // Looking at the tab clears its badge, but the message in it stays unread.
  await expect(unread(page)).toHaveCount(1);

  await sandbox.answer(INBOX, {res_code: '9999', res_desc: 'No post today'});
  await pullDown(page);
  await closeAlert(page, 'No post today');
  // A refused refresh keeps the messages that were there.
  await expect(row(page, 'Bonus')).toBeVisible();

  const sent = (path: string) => sandbox.requests(`${INBOX}/${path}`).then(all => all.map(({body}) => body));
  // Counted from zero, 2 is the third tab, Announcement, where Read All was pressed.
  expect(await sent('updatenotiall')).toEqual([{tab_index: 2}]);
  expect([await sent('clearbadgealert'), await sent('clearbadgepromotion')].map(all => all.length)).toEqual([1, 1]);
});

test('a message shows its picture where another one has had none', async ({page, sandbox, sandboxUrl}) => {
  await logIn(page);
  const lost = `${sandboxUrl}/lost.png`;
  const found = `${sandboxUrl}/favicon.ico`;
  const picture = rows(page).locator('img');
  await openInbox(page, sandbox, [message('Old', {notificationIcon: lost})]);
  // The picture cannot be loaded, so another source has taken its place.
  await expect(picture).not.toHaveAttribute('src', lost);
  await openInbox(page, sandbox, [message('Newest', {notificationIcon: found})]);
  // The inbox is open already, and pulling down fetches the new answer. The row must not keep the
  // replacement it needed for the former message.
  await pullDown(page);
  await expect(picture).toHaveAttribute('src', found);
});

test('"Read All" marks the tab on which it was pressed, and keeps nobody who leaves', async ({page, sandbox}) => {
  await logIn(page);
  const messages = [message('Newest', {}), message('Bonus', {notificationGroup: 'PROMOTION', timeStamp: 'soon'})];
  await openInbox(page, sandbox, messages);
  const promotions = page.getByRole('tab', {name: 'Promotion'});
  await promotions.click();
  // Held so that the user can leave and open the inbox again before the marking is answered.
  const release = await holdAnswers(page, `${INBOX}/updatenotiall`);
  await button(page, 'Read All').click();
  await expect(page.getByRole('progressbar')).toHaveCount(1);
  await pressBack(page);
  await button(page, 'Notification').click();
  await expect(row(page, 'Newest')).toBeVisible();
  const marked = page.waitForResponse(/updatenotiall$/);
  release();
  await marked;
  await promotions.click();
  await expect(row(page, 'Bonus')).toBeVisible();
  // The late answer applies to Promotion, where the button was pressed, although the inbox had
  // been opened anew on Transaction. The message there is still unread at the end.
  await expect(unread(page)).toHaveCount(0);
  await tab(page, 'Transaction').click();
  await expect(row(page, 'Newest')).toBeVisible();
  await expect(unread(page)).toHaveCount(1);
});

test('a pressed message leads to its page, once', async ({page, context, sandbox}) => {
  // Given beforehand, so that no request for the camera stands in the way of the pages below.
  await context.grantPermissions(['camera']);
  await logIn(page, {mobileNo: MERCHANT});
  // A row holds the redirect target, which also serves as the title, then the scene expected and
  // any fields that differ. In the last two the target is no code at all, and the notification
  // type decides.
  const places: [code: string, scene: string, rest?: object][] = [
    ['101', 'transferInfos'],
    ['201', 'TransferScan'],
    ['301', 'billPayMain'],
    ['302', 'billPayMain'],
    ['303', 'BillPayBravikMain'],
    ['304', 'BillPaymentMEAMain'],
    ['305', 'BillPaymentPEAMain'],
    ['306', 'BillPaymentAisMain'],
    ['307', 'BillPaymentDtacMain'],
    ['308', 'BillPayTrueMoveHMain'],
    ['401', 'LoanNotRegister'],
    ['501', 'historyTransaction'],
    ['601', 'bookkeeping'],
    ['701', 'main'],
    ['702', 'registerMerchantTermAndCon'],
    ['001', 'MyQR'],
    ['002', 'InputAmount'],
    ['003', 'requestToPayMain'],
    ['redirect_uri=/?tab=1', 'pointWebView', {redirectType: 'ZENDRA_WEB_VIEW'}],
    ['of a loan', 'LoanNotRegister', {notificationType: 'BINDING_LOAN'}],
    ['of a request', 'billPayMain', {notificationType: 'REQUEST_TO_PAY'}],
  ];
  const messages = places.map(([code, , rest]) => message(code, {redirectUri: code, ...rest}));
  for (const [code, opened] of places) {
    await test.step(code, async () => {
      await openInbox(page, sandbox, messages);
      // Registered before the click. The $ keeps updatenotiall from matching.
      const marked = page.waitForResponse(/updatenoti$/);
      await row(page, code).getByRole('button').click();
      await marked;
      await expect.poll(() => scene(page)).toBe(opened);
      // The id of a scene's main element begins with its key, so a count of 1 shows that it was
      // not opened twice.
      await expect(page.locator(`main[id^="${opened}-"]`)).toHaveCount(1);
    });
  }
});

test('a message opens web pages outside of the client, and nothing that it may not name', async ({
  page,
  context,
  sandbox,
}) => {
  await logIn(page);
  const link = {redirectType: 'URL'};
  // A names an inherited property and B a scene key where a code belongs; C is a script with the
  // type of a link. None of them may open anything. D is a web page, and E is one that also
  // belongs to a loan, so it opens both the page and a scene.
  const messages = [
    message('A', {redirectUri: 'toString'}),
    message('B', {redirectUri: 'TransferScan'}),
    message('C', {redirectUri: 'javascript:velune.open("main")', ...link}),
    message('D', {redirectUri: 'http://127.0.0.1/a', ...link}),
    message('E', {redirectUri: 'http://127.0.0.1/a', ...link, notificationType: 'BINDING_LOAN'}),
  ];
  await openInbox(page, sandbox, messages);
  // Set on the context, because the page opens in a new browser tab that a route on this page
  // would not cover.
  await context.route('http://127.0.0.1/a', route => route.fulfill({body: 'A shop'}));
  const opened = context.waitForEvent('page');
  // Pressed in this order, the first new tab must be D's. Had A, B or C opened one, it would be
  // found in place of the shop.
  for (const title of ['A', 'B', 'C', 'D']) await row(page, title).getByRole('button').click();
  await expect((await opened).getByText('A shop')).toBeVisible();
  expect(await scene(page)).toBe('notificationMain');

  const openedToo = context.waitForEvent('page');
  await row(page, 'E').getByRole('button').click();
  await expect((await openedToo).getByText('A shop')).toBeVisible();
  await expect.poll(() => scene(page)).toBe('LoanMain');
});

test('a message waits for what its page needs', async ({page, sandbox}) => {
  await logIn(page);
  const places = {'Top up': '306', Requests: '302', Bills: '301'};
  const messages = Object.entries(places).map(([title, redirectUri]) => message(title, {redirectUri}));
  await openInbox(page, sandbox, messages);
  const billers = '/mobile/transaction/billpay';
  // Top up needs the list of billers. When that is refused, the reason is shown and the inbox
  // stays; the next press asks again and waits for the list.
  await sandbox.answer(billers, {body: {res_code: '9999', res_desc: 'No bills today'}, times: 1});
  await row(page, 'Top up').getByRole('button').click();
  await closeAlert(page, 'No bills today');
  const list = await holdAnswers(page, billers);
  await row(page, 'Top up').getByRole('button').click();
  list();
  await expect.poll(() => scene(page)).toBe('BillPaymentAisMain');

  await pressBack(page);
  const asked = (await sandbox.requests(billers)).length;
  await row(page, 'Requests').getByRole('button').click();
  await expect(page.getByText('MALEE DEE')).toBeVisible();
  // The page for requests does without the billers, so the count has not moved.
  expect(await sandbox.requests(billers)).toHaveLength(asked);

  // A biller that was known before may have changed.
  await pressBack(page);
  const closed = {code: 'MEA', isActive: false, reasonTH: 'ปิด', reasonEN: 'Back at six', service: []};
  // Sent once, for the fetch that Bills makes. The biller's reason then proves that the fresh list
  // was used and not the one from before.
  await sandbox.answer(billers, {body: {...ok, list_billpay: [closed]}, times: 1});
  await row(page, 'Bills').getByRole('button').click();
  await button(page, 'MEA').click();
  await closeAlert(page, 'Back at six');
  await pressBack(page);

  // Whoever has gone on by then stays there.
  const mark = await holdAnswers(page, `${INBOX}/updatenoti`);
  const marked = page.waitForResponse(/updatenoti$/);
  await row(page, 'Top up').getByRole('button').click();
  await pressBack(page);
  mark();
  // Waits until the whole answer has come. If it still opened the page, the scene at the end would
  // no longer be main.
  await (await marked).finished();
  await tab(page, 'Me').click();
  expect(await scene(page)).toBe('main');
});

test('a pressed push waits for the login, and opens nothing over a payment', async ({page}) => {
  await openClient(page);
  // Pressed before anyone is logged in: the push is kept and leads to its page after the PIN.
  await pressPush(page, '101');
  await openPinLogin(page, MOBILE_NO);
  await enterDigits(page, PIN);
  await expect.poll(() => scene(page)).toBe('transferInfos');

  await page.getByLabel('Wallet number, Phone number').fill(MERCHANT);
  await page.getByLabel('Amount (THB)').fill('20');
  await button(page, 'Transfer').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await pressPush(page, '001');
  await expect.poll(() => scene(page)).toBe('MyQR');
  // Before the payment is confirmed a push may still take over, and the question closes with it.
  await expect(page.getByRole('dialog')).toBeHidden();

  await pressPush(page, '101');
  await page.getByLabel('Wallet number, Phone number').fill(MERCHANT);
  await page.getByLabel('Amount (THB)').fill('20');
  await button(page, 'Transfer').click();
  await button(page, 'Confirm').click();
  let shownWhilePaying = '';
  // The handler runs while the payment's request is held, which makes the push fall exactly into
  // the payment. It goes on only after the scene has been read, so the payment cannot finish
  // first.
  await page.route('**/transfer/confirm', async route => {
    await pressPush(page, '001');
    shownWhilePaying = await scene(page);
    await route.continue();
  });
  await enterDigits(page, PIN);
  await expect(page.getByText('Transfer Complete')).toBeVisible();
  await button(page, 'Go to Main').click();
  await expect(tab(page, 'Home')).toBeVisible();
  // The PIN page stayed during the payment, and the push did not open later either, since the
  // client ends on main.
  expect([shownWhilePaying, await scene(page)]).toEqual(['transferEwalletPin', 'main']);
});

test('a merchant reads of the payments, and goes home from there', async ({page, sandbox}) => {
  await logIn(page, {mobileNo: MERCHANT});
  const path = `${INBOX}/merchant`;
  // Refused once, so the page opens without a list; the answer set after the alert is met by Try
  // again.
  await sandbox.answer(path, {body: {res_code: '9999', res_desc: 'No post today'}, times: 1});
  await openScene(page, 'merchantNotification');
  await button(page, 'OK').click();
  await sandbox.answer(path, {
    body: {...ok, list_merchant_notification: [{timeStamp: '2026-01-04T17:30:00', message: 'Paid 20 Baht'}]},
  });
  await button(page, 'Try again').click();
  await expect(rows(page)).toHaveText([/^05 January 2026.*00:30:00.*Paid 20 Baht/]);
  await button(page, 'Back').click();
  await expect(tab(page, 'Home')).toBeVisible();
});
