/*
 * Drives the ways money moves in and out of a wallet: the own QR code, a top-up by bank card, and
 * the payment of a merchant. Where money moves, a test goes through the forms to a PIN pad and
 * then holds the screen, the recorded requests or the sandbox's balances against fixed sums. Some
 * answers are held back, cut off or left out on purpose, to see that the money moves once.
 * Somchai's wallet starts at 5,000.00 Baht, on which his balances below rest.
 */
import type {Page} from '@playwright/test';
import {choosePicture, codePicture} from './codes';
import {expect, test} from './fixtures';
import {dispatch, openScene, readState, scene} from './hooks';
import {testRoads} from './roads';
import {button, closeAlert, enterDigits, holdAnswers, logIn, MOBILE_NO, PIN, pressBack, stopClock, tab} from './steps';

const MALEE = '0898765432';
const DEBIT = '/mobile/transaction/topup/direct-debit';
const ATM_PIN = '123456';

/** Wanida's wallet, which asks for 1,250.50 Baht. */
const SHOP = '00020101021129390016A0000006770101110315999000666666666530376454071250.505802TH5911WANIDA SHOP63043B95';

const amountField = (page: Page) => page.getByRole('textbox', {name: 'Amount (THB)'});

/**
 * Starts on the home page and ends with the pad for the ATM PIN in front, so digits can follow at
 * once. Confirm is looked for inside the dialog, apart from the form behind it.
 */
const openBankTopup = async (page: Page, amount: string) => {
  await button(page, 'Top-up Orvane').click();
  await button(page, 'Bravik Bank').click();
  await amountField(page).fill(amount);
  await button(page, 'Top-up').click();
  await page.getByRole('dialog').getByRole('button', {name: 'Confirm'}).click();
  await expect(page.getByText('Enter your PIN ATM')).toBeVisible();
};

test('others pay by the own code as it stands on the screen, with and without an amount', async ({
  page,
  context,
  sandbox,
}) => {
  await context.grantPermissions(['camera']);
  const screen = async () => ({
    name: 'screen.png',
    mimeType: 'image/png',
    buffer: Buffer.from(await page.screenshot()),
  });
  // The pages before it tell the same name and amount.
  const code = page.getByRole('img', {name: 'QR code'});
  await logIn(page);
  await button(page, 'Request Money').click();
  await expect(code).toBeVisible();
  // The whole name has to be in sight before the picture is taken, or the page could still be
  // sliding in.
  await expect(page.getByText('SOMCHAI JAIDEE').last()).toBeInViewport({ratio: 1});
  const open = await screen();
  await button(page, 'Specify amount').click();
  // The comma is typed as the decimal sign: 1234,5 becomes 1,234.50.
  await enterDigits(page, '1234,5');
  await button(page, 'Generate QR Code').click();
  await expect(code).toBeVisible();
  await expect(page.getByText('1,234.50 baht').last()).toBeInViewport({ratio: 1});
  const withAmount = await screen();
  await pressBack(page);
  await pressBack(page);
  await expect(button(page, 'Specify amount')).toBeVisible();
  // The client steps forward after a press, and would end the loading of a page.
  await page.waitForFunction(() => !navigation.canGoForward);

  await logIn(page, {mobileNo: MALEE});
  for (const [picture, asked] of [
    [open, ''],
    [withAmount, '1234.50'],
  ] as const) {
    await button(page, 'Scan').click();
    await choosePicture(page, picture);
    // A code without an amount leaves the field empty for the payer, who then types 0.25; the
    // other one fills it in.
    await expect(amountField(page)).toHaveValue(asked && '1,234.50');
    if (!asked) await amountField(page).fill('0.25');
    await button(page, 'Transfer').click();
    await button(page, 'Confirm').click();
    await enterDigits(page, PIN);
    await expect(page.getByText('SOMCHAI JAIDEE').last()).toBeVisible();
    await button(page, 'Go to Main').click();
  }
  // Somchai has received 0.25 + 1,234.50 = 1,234.75 on top of 5,000.00, and Malee has paid the
  // same sum.
  expect(await Promise.all([MOBILE_NO, MALEE].map(sandbox.balance))).toEqual(['6234.75', '15.75']);
});

test('a top-up takes the money once, however often the PIN is entered', async ({page, sandbox}) => {
  await logIn(page);
  await openBankTopup(page, '1500.5');
  await enterDigits(page, '000000');
  await expect(page.getByRole('alert')).toHaveText('The ATM PIN is incorrect');
  const answer = await holdAnswers(page, DEBIT);
  // Twelve digits: the first six send the top-up, the other six reach the client while the answer
  // is held back.
  await enterDigits(page, ATM_PIN + ATM_PIN);
  answer();
  await expect(page.getByText('1,500.50 Baht')).toBeVisible();
  await expect(page.getByText('4000 12XX XXXX 8901')).toBeVisible();
  // One request for the refused PIN and one for the right one; the repeated digits have sent none.
  expect(await sandbox.requests(DEBIT)).toHaveLength(2);
  await button(page, 'Go to Main').click();
  await expect(page.getByText('6,500.50 THB')).toBeVisible();
});

test('a top-up that nobody has answered is not offered again beside the old balance', async ({page, sandbox}) => {
  await logIn(page);
  await openBankTopup(page, '100');
  // The sandbox books the 100 Baht but stays silent, as when an answer is lost on the way.
  await sandbox.answer(DEBIT, {silence: true, books: true, times: 1});
  await enterDigits(page, ATM_PIN);
  // The request has to be on its way before the clock jumps, or the client's wait for the answer
  // might not have begun.
  await expect.poll(() => sandbox.requests(DEBIT)).toHaveLength(1);
  await page.clock.fastForward(46_000);
  await closeAlert(page, 'Session time out. Please try again Check your balance first: the money may have arrived.');
  await expect(tab(page, 'Home')).toBeVisible();
  await expect(page.getByText('5,100.00 THB')).toBeVisible();
});

test('without a card of the bank only the ATM is offered', async ({page}) => {
  await logIn(page, {mobileNo: MALEE});
  await button(page, 'Top-up Orvane').click();
  await expect(button(page, 'Bravik Bank')).toBeDisabled();
  await button(page, 'Top-up from ATM').click();
  await expect(page.getByText('999-00-0-00000001-7', {exact: true})).toBeVisible();
});

test("a merchant is paid by the server's quote, after a summary", async ({page, sandbox}) => {
  await logIn(page);
  await dispatch(page, 'PAY_TO_MERCHANT_REQUEST', {qrcode: SHOP});
  // The quote has to be in the state before the form opens. The pattern takes it with or without
  // the thousands comma and the last zero.
  await expect.poll(() => readState(page)).toMatch(/1,?250\.5/);
  await openScene(page, 'payToMerchantInfo');
  await expect(amountField(page)).toHaveValue('1,250.50');
  await page.getByRole('textbox', {name: 'Note'}).fill('Lunch');
  const confirm = button(page, 'Confirm pay');
  await stopClock(page);
  await button(page, 'Next').tap();
  // A tap too many falls on the button of the summary.
  await confirm.tap({force: true});
  expect(await scene(page)).toBe('payToMerchantConfirm');
  await page.clock.resume();
  await confirm.click();
  await enterDigits(page, PIN);
  for (const text of ['1,250.50 Baht', 'Lunch']) await expect(page.getByText(text)).toBeVisible();
  expect(await Promise.all([MOBILE_NO, '0866666666'].map(sandbox.balance))).toEqual(['3749.50', '19451.25']);
});

test('a scanned merchant has a form of its own, and whoever has paid already is led home', async ({page, sandbox}) => {
  await page.context().grantPermissions(['camera']);
  await logIn(page);
  await dispatch(page, 'PAYMENT_SET_HEAD', {title_head: '', payee_wallet: MALEE, amount: '20'});
  await openScene(page, 'payToMerchantBillPayment');
  await expect(amountField(page)).toHaveValue('20');
  await openScene(page, 'payToMerchantScan');
  await choosePicture(page, await codePicture(SHOP, 'QRCode'));
  await expect(amountField(page)).toHaveValue('1,250.50');
  await button(page, 'Transfer').click();
  await button(page, 'Confirm').click();
  // The payment is booked, but its answer breaks off in the middle of the JSON, so the client can
  // not tell that it has gone through.
  await sandbox.answer('/api/v1/consumers/payment_pin', {books: true, raw: '{"res_code":"0000","amou', times: 1});
  await enterDigits(page, PIN);
  await expect(page.getByRole('alert')).toContainText('System is not ready');
  // Nothing more is booked, so the balance at the end shows one payment of 1,250.50, though the
  // PIN was entered twice.
  await sandbox.answer('/api/v1/consumers/payment_pin', {res_code: '1058', res_desc: 'Paid already'});
  await enterDigits(page, PIN);
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Paid already');
  await alert.getByRole('button').click();
  await expect(page.getByText('3,749.50 THB')).toBeVisible();
});

testRoads({
  'to a merchant': {
    // Stops at the filled form, with the amount taken from the code and only the note typed in.
    enter: async page => {
      await page.context().grantPermissions(['camera']);
      await openScene(page, 'payToMerchantScan');
      await choosePicture(page, await codePicture(SHOP, 'QRCode'));
      await page.getByRole('textbox', {name: 'Note'}).fill('Lunch');
    },
    inquiry: '/api/v1/consumers/payment_info',
    confirm: '/api/v1/consumers/payment_pin',
    receipt: {'Transfer to Wallet': 'WANIDA KHAKHAI 999-00-0-66666666-6', Total: '1,250.50 Baht', Note: 'Lunch'},
    balances: {[MOBILE_NO]: '3749.50', '0866666666': '19451.25'},
  },
});
