/*
 * Sends money from wallet to wallet in a browser page, against a sandbox that the tests can tell
 * how to answer. The path is login, form, inquiry, a sheet to confirm, PIN and receipt, and the
 * tests break it off at several points. Page, client store, recorded requests and booked balances
 * are compared, so that a screen which looks right can't hide a payment sent twice or a PIN kept
 * too long. The helpers follow the same order: openPin needs a form that openForm has opened.
 */
import type {Page} from '@playwright/test';
import type {SandboxControl} from '../sandbox/control';
import {expect, test} from './fixtures';
import {
  button,
  closeAlert,
  enterDigits,
  holdAnswers,
  leaveReceipt,
  logIn,
  MOBILE_NO,
  PIN,
  pressBack,
  tab,
  tapTwice,
} from './steps';

const WANIDA = '0866666666';
const INQUIRY = '/mobile/transaction/transfer/inquiry';
const CONFIRM = '/mobile/transaction/transfer/confirm';

const payee = (page: Page) => page.getByLabel('Wallet number, Phone number');
const amount = (page: Page) => page.getByLabel('Amount (THB)');
const alert = (page: Page) => page.getByRole('alertdialog');
const sheet = (page: Page) => page.getByRole('dialog', {name: 'Confirm transfer e-Wallet'});
const receipt = (page: Page) => page.getByText('Transfer Complete');

async function openForm(page: Page) {
  await logIn(page);
  await tapTwice(button(page, 'Transfer'));
  await expect(page.getByText('THB 5,000.00')).toBeVisible();
}

async function ask(page: Page, sum: string) {
  await payee(page).fill(WANIDA);
  await amount(page).fill(sum);
  await button(page, 'Transfer').click();
}

async function openPin(page: Page) {
  await ask(page, '100');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Enter your PIN code here')).toBeVisible();
}

/** Moves a finger across the page, to the left or to the right. */
async function swipe(page: Page, from: number, to: number) {
  // Playwright's own touchscreen can tap but not swipe, so the touches go through the DevTools
  // protocol, which ties this helper to Chromium.
  const screen = await page.context().newCDPSession(page);
  // The protocol wants a point for a start or a move and none for an end, so the last call sends
  // an empty list.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
    screen.send('Input.dispatchTouchEvent', {type, touchPoints: xs.map(x => ({x, y: 450}))});
  await touch('touchStart', from);
  await touch('touchMove', to);
  await touch('touchEnd');
}

/** What the store holds of the transfer. */
const held = (page: Page) =>
  page.evaluate(() => {
    const {velune} = globalThis as unknown as {velune: {state(): {transfer: Record<string, unknown>}}};
    return velune.state().transfer;
  });

const balances = (sandbox: SandboxControl) => Promise.all([MOBILE_NO, WANIDA].map(sandbox.balance));

test('money goes to another wallet, and a receipt proves it', async ({page, sandbox}) => {
  await openForm(page);
  await payee(page).fill('999-00-0-66666666-6');
  await button(page, 'Transfer').click();
  await expect(page.getByRole('alert')).toHaveText('Amount is required');
  // The third decimal is dropped: 1250.505 becomes 1250.50 on the sheet and in the inquiry.
  await amount(page).pressSequentially('1250.505');
  await page.getByLabel('Note').fill('Lunch');
  // A second inquiry from the double tap would show below, where the list of inquiries must have
  // exactly one entry.
  await tapTwice(button(page, 'Transfer'));
  for (const text of ['SOMCHAI JAIDEE', '999-00-0-12345678-9', 'WANIDA KHAKHAI', '999-00-0-66666666-6'])
    await expect(sheet(page).getByText(text, {exact: true})).toBeVisible();
  await expect(sheet(page).getByText('1,250.50 Baht')).toBeVisible();
  await button(page, 'Confirm').click();

  // Six zeros are a wrong PIN. The refusal empties the PIN but keeps the payee, so the next try
  // needs no new inquiry, and no money has moved yet.
  await enterDigits(page, '000000');
  await expect(page.getByRole('alert')).toHaveText('The PIN is incorrect');
  expect(await held(page)).toMatchObject({pin_code: '', payee_name: 'WANIDA KHAKHAI'});
  expect(await balances(sandbox)).toEqual(['5000.00', '18200.75']);

  // Waited for from here on, because the picture may be saved before the receipt has been checked.
  const picture = page.waitForEvent('download');
  // A seventh digit follows the PIN without a pause. It must neither change the PIN nor start
  // another confirmation, as the two entries expected for CONFIRM show.
  await page.keyboard.type(`${PIN}3`);
  await expect(receipt(page)).toBeVisible();
  await expect(page.getByText('1,250.50 Baht')).toBeVisible();
  expect((await picture).suggestedFilename()).toMatch(/^Orvane-.*\.png$/);
  // 5000.00 - 1250.50 = 3749.50 for the payer, and 18200.75 + 1250.50 = 19451.25 for the payee.
  expect(await balances(sandbox)).toEqual(['3749.50', '19451.25']);

  await sandbox.answer('/mobile/user/favorite/add', {body: {res_code: '9100', res_desc: 'Too many'}, times: 1});
  await tapTwice(button(page, 'Add to Favorite'));
  await button(page, 'OK').click();
  await tapTwice(button(page, 'Add to Favorite'));
  await expect(page.getByText('Save to favorites successfully.')).toBeVisible();
  await pressBack(page);
  await button(page, 'Go to Main').click();
  await expect(page.getByText('3,749.50')).toBeVisible();
  expect(await held(page)).toMatchObject({pin_code: '', payee_name: '', reference: ''});
  await tab(page, 'Me').click();
  await button(page, 'Favorite').click();
  await expect(page.getByRole('listitem').filter({hasText: 'WANIDA KHAKHAI'})).toBeVisible();

  const sent = async (path: string) =>
    (await sandbox.requests(path)).map(({body, secrets}) => ({...(body as object), ...secrets}));
  expect(await sent(INQUIRY)).toMatchObject([
    {payer_wallet: '999000123456789', payee_wallet: '999000666666666', amount: '1250.50', sub_type: '0205'},
  ]);
  expect(await sent(CONFIRM)).toMatchObject([{pin_code: '000000'}, {pin_code: PIN}]);
  const favorite = {
    favorite_wallet: '999000666666666',
    favorite_name: 'WANIDA KHAKHAI',
    wallet_id: '999000123456789',
    favorite_type: '1',
  };
  expect(await sent('/mobile/user/favorite/add')).toEqual([favorite, favorite]);
});

test('tabs and back lead through the steps, and a refused inquiry says why, also after one that was granted', async ({
  page,
  sandbox,
}) => {
  await openForm(page);
  await amount(page).fill('7');
  // There is no tab before the first, so a finger moving right changes nothing. Had it changed the
  // tab, the swipe back would show the payee field again instead of hiding it.
  await swipe(page, 80, 300);
  await swipe(page, 300, 80);
  await expect(payee(page)).toBeHidden();
  await swipe(page, 80, 300);
  await expect(amount(page)).toHaveValue('');

  await ask(page, '10.');
  await expect(sheet(page)).toBeVisible();
  // Back closes the sheet but keeps the form, so Transfer can be pressed again at once; back from
  // the PIN, further down, empties it.
  await pressBack(page);
  await expect(sheet(page)).toBeHidden();
  await button(page, 'Transfer').click();
  await tapTwice(button(page, 'Confirm'));
  await expect(button(page, '1')).toBeVisible();
  await pressBack(page);
  await expect(payee(page)).toHaveValue('');

  await ask(page, '5000.01');
  await closeAlert(page, 'Your balance is not enough');

  await sandbox.answer(INQUIRY, {silence: true});
  await ask(page, '20');
  // The fourth inquiry, after 10 twice and 5000.01 once. It has to be on its way before the clock
  // jumps, or there would be no wait to run out.
  await expect.poll(() => sandbox.requests(INQUIRY)).toHaveLength(4);
  await page.clock.fastForward(46_000);
  await closeAlert(page, 'Session time out. Please try again');
  // Two inquiries were granted before, and neither result may open the sheet for this one.
  await expect(sheet(page)).toBeHidden();
  await expect(amount(page)).toHaveValue('20');
  const [first] = await sandbox.requests(INQUIRY);
  // The trailing point of "10." is gone, and an empty note travels as a single space.
  expect(first?.body).toMatchObject({amount: '10', note: ' '});

  await sandbox.answer(INQUIRY, {status: 500});
  await button(page, 'Transfer').click();
  await closeAlert(page, 'System is not ready for this service. Please try again');
  await expect(button(page, 'Change User')).toBeVisible();
});

test('a payment without an answer shows no receipt and is not sent again; the next one ends on its own', async ({
  page,
  sandbox,
}) => {
  await openForm(page);
  await openPin(page);
  // The sandbox books the payment but keeps silent, so the client can't know that the 100 Baht
  // have left.
  await sandbox.answer(CONFIRM, {silence: true, books: true, times: 1});
  await enterDigits(page, PIN);
  await expect.poll(() => sandbox.requests(CONFIRM)).toHaveLength(1);
  await pressBack(page);
  await page.clock.fastForward(46_000);
  await closeAlert(page, 'Please try again');
  await expect(payee(page)).toHaveValue('');
  // The money has moved all the same, and the next try is to be made with that in sight.
  await expect(page.getByText('THB 4,900.00')).toBeVisible();
  expect(await held(page)).toMatchObject({pin_code: ''});
  expect(await sandbox.requests(CONFIRM)).toHaveLength(1);

  // The money moves, and everything after that goes wrong.
  await openPin(page);
  // The answer's own fields are useless now, so the receipt has to take payee and amount from what
  // the client knew before.
  await sandbox.answer(CONFIRM, {fields: {payee_wallet: 'unreadable', amount: null, balance: '-'}});
  // Held back until answer() is called, so that both attempts to go back fall into the time when
  // the payment is pending.
  const answer = await holdAnswers(page, CONFIRM);
  await page.evaluate(() => {
    HTMLCanvasElement.prototype.toDataURL = () => {
      throw new Error('No picture');
    };
  });
  const sent = page.waitForRequest(`**${CONFIRM}`);
  await enterDigits(page, PIN);
  await sent;
  await pressBack(page);
  await button(page, 'Back').press('Enter');
  answer();
  await expect(receipt(page)).toBeVisible();
  for (const text of ['999-00-0-66666666-6', '100.00 Baht']) await expect(page.getByText(text)).toBeVisible();
  await closeAlert(page, "Can't save slip transaction");
  await leaveReceipt(page);
  await expect(tab(page, 'Home')).toBeVisible();
});

for (const [fault, answer, message] of [
  ['a server error', {status: 500}, 'System is not ready for this service. Please try again'],
  ['an ended session', {res_code: '0301', res_desc: 'You have logged in elsewhere'}, 'You have logged in elsewhere'],
] as const)
  test(`${fault} at the confirmation leads to the login and leaves nothing behind`, async ({page, sandbox}) => {
    await openForm(page);
    await openPin(page);
    await sandbox.answer(CONFIRM, answer);
    await enterDigits(page, PIN);
    await expect(alert(page)).toHaveText(new RegExp(message));
    await button(page, 'OK').click();
    await expect(button(page, 'Change User')).toBeVisible();
    // Unlike a wrong PIN, these faults clear the payee and the reference as well as the PIN.
    expect(await held(page)).toMatchObject({pin_code: '', payee_name: '', reference: ''});
  });
