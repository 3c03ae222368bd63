/*
 * Spoils, delays or withholds the sandbox's answers and checks that the client neither shows a
 * payment as made too early nor keeps a wrong balance. The tests log in, bring a transfer to its
 * PIN and set the answer before the last digit sends the request. Long waits are jumped over with
 * the page's clock, and the sandbox's own balance and request counts tell what really happened.
 * Later tests turn to odd field types, a second tab and a storage that takes nothing.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {dispatch, openScene} from './hooks';
import {
  button,
  closeAlert,
  enterDigits,
  enterTransfer,
  holdAnswers,
  logIn,
  MOBILE_NO,
  openClient,
  PIN,
  prepareTransfer,
  pressBack,
  tab,
} from './steps';

const INQUIRY = '/mobile/transaction/transfer/inquiry';
const CONFIRM = '/mobile/transaction/transfer/confirm';
const BALANCE = '/api/v1/wallet/inquiry/balance';

const busy = (page: Page) => page.getByRole('progressbar');
const receipt = (page: Page) => page.getByText('Transfer Complete');

test('a payment is complete when the server says so, and not before', async ({page, sandbox}) => {
  await logIn(page);
  await prepareTransfer(page);
  // A foreign page, an answer cut off in the middle and valid JSON that is no object: none may
  // pass for a payment, and after each the PIN can be entered again.
  for (const raw of ['<html>Sign in to the hotel</html>', '{"res_code":"0000","amou', 'null']) {
    const before = (await sandbox.requests(CONFIRM)).length;
    await sandbox.answer(CONFIRM, {raw, times: 1});
    await enterDigits(page, PIN);
    await expect.poll(async () => (await sandbox.requests(CONFIRM)).length).toBe(before + 1);
    await expect(page.getByRole('alert')).toHaveText('System is not ready for this service. Please try again');
  }
  // The sandbox books the payment while its answer is held back, so the balance falls from
  // 5,000.00 to 4,900.00 before the client can know.
  const release = await holdAnswers(page, CONFIRM, {res_code: '0000'});
  await enterDigits(page, PIN);
  await expect.poll(() => sandbox.balance(MOBILE_NO)).toBe('4900.00');
  // After 40 seconds the client is still waiting; the next test shows that by 46 seconds it has
  // given up.
  await page.clock.fastForward(40_000);
  await expect(busy(page)).toBeVisible();
  await expect(receipt(page)).toBeHidden();
  release();
  await expect(receipt(page)).toBeVisible();
  for (const text of ['WANIDA KHAKHAI', '100.00 Baht']) await expect(page.getByText(text)).toBeVisible();
  // Three spoilt answers and the held one make four; the client has repeated nothing by itself.
  expect(await sandbox.requests(CONFIRM)).toHaveLength(4);
});

test('a balance in doubt is asked for by one question at a time, and none of them ends the session but by its answer', async ({
  page,
  sandbox,
}) => {
  const questions = async () => (await sandbox.requests(BALANCE)).length;
  await logIn(page);
  // From now on two pages show the balance.
  await tab(page, 'History').click();
  await tab(page, 'Home').click();
  await prepareTransfer(page);
  // Takes the money but gives no answer, so the client can't tell whether it has paid.
  await sandbox.answer(CONFIRM, {silence: true, books: true, times: 1});
  await enterDigits(page, PIN);
  await expect.poll(() => sandbox.requests(CONFIRM)).toHaveLength(1);
  await page.clock.fastForward(46_000);
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await page.clock.fastForward(10_000);
  expect(await questions()).toBe(0);

  await sandbox.answer(BALANCE, {status: 503, times: 1});
  await closeAlert(page, 'Please try again');
  await expect.poll(questions).toBe(1);
  const release = await holdAnswers(page, BALANCE);
  await pressBack(page);
  await expect.poll(questions).toBe(2);
  // fastForward fires a due timer once at most, however far it jumps, so four jumps give a
  // repeated question four chances to show itself.
  for (const _ of [1, 2, 3, 4]) await page.clock.fastForward(6000);
  await expect(page.getByText('Loading…').first()).toBeVisible();
  expect(await questions()).toBe(2);
  release();
  await expect(page.getByText('4,900.00 THB')).toBeVisible();

  await sandbox.answer(BALANCE, {res_code: '0301', res_desc: 'Your login has expired'});
  await dispatch(page, 'PROFILE_DOUBT_BALANCE');
  await expect(page.getByRole('alertdialog')).toContainText('Your login has expired');
  await page.clock.fastForward(30_000);
  await closeAlert(page, 'Your login has expired');
  await expect(page.getByText('Enter your PIN code here')).toBeVisible();
  await page.clock.fastForward(30_000);
  // The failed, the held and the expired question make three; back at the PIN, the client asks no
  // more.
  expect(await questions()).toBe(3);
});

test('a payment that was made before its answer says so leaves no old balance on home', async ({page, sandbox}) => {
  await logIn(page);
  for (const [res_code, balance] of [
    ['1058', '4,900.00 THB'],
    ['40029', '4,800.00 THB'],
  ] as const) {
    await prepareTransfer(page);
    // The money moves although the code is a refusal: 100 Baht a round, from 5,000 to 4,900 and
    // then to 4,800.
    await sandbox.answer(CONFIRM, {books: true, body: {res_code, res_desc: 'Made already'}});
    await enterDigits(page, PIN);
    await expect(page.getByRole('alert')).toHaveText('Made already');
    await openScene(page, 'main', {type: 'reset'});
    await expect(page.getByText(balance)).toBeVisible();
  }
});

test('fields of another kind than their own keep nobody out, and leave a payment what it is', async ({
  page,
  sandbox,
}) => {
  const account = {citizen_id: '', banner: 'none', force_term_cons: {}, popupBanner: {id: 5, image: 'a'}, point: {}};
  await sandbox.answer('/mobile/authen/login', {fields: account});
  await logIn(page);
  // The sheet still has to show 100.00 Baht despite the empty amount, and the line break in the
  // name as a space.
  await sandbox.answer(INQUIRY, {fields: {amount: '', payee_name: 'WANIDA\n999-00-0-00000000-0', fee: {}}});
  await enterTransfer(page);
  const sheet = page.getByRole('dialog');
  for (const text of ['WANIDA 999-00-0-00000000-0', '100.00 Baht']) await expect(sheet.getByText(text)).toBeVisible();
  await button(page, 'Confirm').click();

  // None of these values can be printed on a receipt, so name and amount have to come from what
  // was known before the PIN.
  const paid = {amount: 'NaN', payee_name: null, payee_wallet: [], transaction_datetime: {at: 1}, balance: ' '};
  await sandbox.answer(CONFIRM, {fields: paid});
  await enterDigits(page, PIN);
  await expect(receipt(page)).toBeVisible();
  for (const text of ['WANIDA 999-00-0-00000000-0', '100.00 Baht']) await expect(page.getByText(text)).toBeVisible();
});

test('a row that lacks its texts can be opened all the same', async ({page, sandbox}) => {
  await sandbox.answer('/mobile/user/favorite', {
    fields: {favoriteDetail: [{id: 1, favoriteName: 'Uncle', typeId: 2}]},
  });
  await sandbox.answer('/mobile/dataconsent/list', {fields: {data_consent: [{group_name: 'NEWS'}]}});
  await logIn(page);
  await dispatch(page, 'FAVORITE_REQUEST_LIST');
  await openScene(page, 'favorite');
  await page.getByRole('listitem').filter({hasText: 'Uncle'}).getByRole('button').click();
  await expect(page.getByLabel('Name')).toHaveValue('Uncle');
  await openScene(page, 'termconAndDataconsentList', {titleHearder: 'Consents', isMerchant: false});
  await expect(page.getByRole('listitem')).toHaveText('1.');
});

test('a login in another tab ends this one, and its payment', async ({page, context}) => {
  await logIn(page);
  await prepareTransfer(page);
  const other = await context.newPage();
  // Both pages belong to one context and share its storage, which is why the PIN alone is enough
  // here.
  await openClient(other);
  await enterDigits(other, PIN);
  await expect(tab(other, 'Home')).toBeVisible();

  await page.bringToFront();
  await enterDigits(page, PIN);
  await closeAlert(page, 'Your login has expired. Please log in again');
  await enterDigits(page, PIN);
  // The full 5,000.00 shows that the payment sent with the ended login was not booked.
  await expect(page.getByText('5,000.00 THB')).toBeVisible();
});

test('a full storage hinders nobody, and nothing passes for saved', async ({page}) => {
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('Full', 'QuotaExceededError');
    };
  });
  await logIn(page);
  await prepareTransfer(page);
  await enterDigits(page, PIN);
  await expect(receipt(page)).toBeVisible();
  await openScene(page, 'settingsFingerprint');
  await button(page, 'Right finger').click();
  // The switch can't be kept, so the user is told and the setting goes on offering to enable it.
  await closeAlert(page, 'System is not ready for this service. Please try again');
  await expect(page.getByText('Touch your finger to enable', {exact: true})).toBeVisible();
});
