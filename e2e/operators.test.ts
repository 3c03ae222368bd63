/*
 * Buys from three operators in a browser and compares what the page shows with what the sandbox
 * server was asked and booked. The table of purchases yields a test per entry, and each goes
 * through a refused inquiry, a wrong PIN, a payment left unanswered and one that succeeds. The
 * other tests open a scene directly to reach states such as bad entries, empty offers, a resting
 * operator or an answer meant for another one. Answers are laid down in the sandbox before the
 * page asks for them, and its record of requests proves what was sent and how often.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {dispatch, openScene, scene} from './hooks';
import {button, closeAlert, enterDigits, logIn, MOBILE_NO, PIN, pressBack, stopClock, tapTwice} from './steps';

const BILLS = '/mobile/transaction/billpay';
/**
 * Milliseconds by which the page's clock jumps while a payment stays unanswered. It has to exceed
 * the client's own limit, or the time-out alert never comes.
 */
const SILENCE = 46_000;

/**
 * Several open scenes can match this at once, and Playwright refuses to act on more than one
 * element, so callers add last() as soon as a second scene may be there.
 */
const next = (page: Page) => button(page, 'Next');
const entry = (page: Page) => page.getByRole('textbox').last();

/**
 * Besides the expected body, asked decides the course of the test. With it, a scene for the amount
 * or package comes before the inquiry; without it, the inquiry follows the number at once and the
 * bill is shown afterwards.
 */
interface Purchase {
  /** What is pressed between the number and the summary. */
  choose?: readonly string[];
  path: string;
  /** Of the summary. */
  confirm: string;
  /** What the server is asked, besides the number. */
  asked?: object;
  /**
   * Two decimals and no thousands separator, since it is both looked for as text and turned into a
   * number for the balance.
   */
  paid: string;
  receipt: readonly string[];
  number?: string;
}

/**
 * A key is also the way through the menus: 'AIS, Top up' is split into the buttons 'AIS' and 'Top
 * up'. Without choose, the preselected offer is bought, such as 10 baht at dtac. The fees are 7
 * percent of the amount (349 × 0.07 = 24.43), yet paid leaves them out.
 */
const purchases: Record<string, Purchase> = {
  'AIS, Top up': {
    choose: ['More', '150'],
    path: 'ais/topup',
    confirm: 'Confirm Top up',
    asked: {amount: '150'},
    paid: '150.00',
    receipt: ['AIS One2Call'],
  },
  'AIS, Internet packages': {
    choose: ['รายเดือน'],
    path: 'ais/package',
    confirm: 'Confirm Package',
    asked: {amount: 349, package_id: 'P30', trans_fee: 24.43},
    paid: '349.00',
    receipt: ['เน็ตไม่จำกัด นาน 30 วัน'],
  },
  'AIS, Pay bills': {path: 'ais/bill', confirm: 'Confirm Payment', paid: '599.00', receipt: ['AIS Bill']},
  'AIS, Pay fibre bills': {
    number: '1234567890',
    path: 'ais/internet',
    confirm: 'Confirm Payment',
    paid: '699.00',
    receipt: ['AIS Fibre', 'Account'],
  },
  'dtac, Top up': {
    path: 'dtac/topup',
    confirm: 'Confirm Top up',
    asked: {amount: '10'},
    paid: '10.00',
    receipt: ['dtac'],
  },
  'truemove H, Top up': {
    choose: ['50'],
    path: 'truemove/topup',
    confirm: 'Confirm Top up',
    asked: {amount: '50'},
    paid: '50.00',
    receipt: ['truemove H'],
  },
  'truemove H, Internet packages': {
    path: 'truemove/package',
    confirm: 'Confirm Package',
    asked: {amount: 20, package_id: 'P1', trans_fee: 1.4},
    paid: '20.00',
    receipt: ['เน็ต 1 GB นาน 1 วัน'],
  },
};

for (const [name, {choose = [], path, confirm, asked, paid, receipt, number = MOBILE_NO}] of Object.entries(
  purchases,
)) {
  test(`${name}: what is refused moves nothing, and one PIN pays once`, async ({page, sandbox}) => {
    const inquiry = `${BILLS}/${path}/inquiry`;
    const payment = `${BILLS}/${path}/confirm`;
    const payments = async () => (await sandbox.requests(payment)).length;
    await logIn(page);
    await button(page, 'Payment/ Mobile Top-up').click();
    for (const label of name.split(', ')) await button(page, label).click();
    await entry(page).fill(number);

    // Counts for one inquiry; the repeat gets the sandbox's usual answer.
    await sandbox.answer(inquiry, {body: {res_code: '9100', res_desc: 'Closed for today'}, times: 1});
    const offer = page.getByText(number, {exact: true});
    await next(page).click();
    // With something to choose, the first Next asks the server nothing yet. The second one sends
    // the inquiry that is refused.
    if (asked) {
      await expect(offer).toBeVisible();
      for (const label of choose) await page.getByText(label, {exact: true}).click();
      await next(page).last().click();
    }
    await closeAlert(page, 'Closed for today');
    await next(page).last().click();
    // For a bill, the repeated inquiry leads to the amount due, and one more Next to the summary.
    if (!asked) {
      await expect(offer).toBeVisible();
      await next(page).last().click();
    }

    await tapTwice(button(page, confirm));
    await enterDigits(page, '000000');
    await closeAlert(page, 'The PIN is incorrect');
    await sandbox.answer(payment, {silence: true, times: 1});
    await enterDigits(page, PIN);
    // The wrong PIN was the first request and this is the second. Waiting for it makes sure that
    // the payment is under way before the clock jumps.
    await expect.poll(payments).toBe(2);
    await page.clock.fastForward(SILENCE);
    await closeAlert(page, 'Session time out. Please try again');
    // Neither the wrong PIN nor the unanswered payment may have moved money.
    expect(await sandbox.balance(MOBILE_NO)).toBe('5000.00');

    // A payment's answer that tells nothing but its success.
    await sandbox.answer(payment, {books: true, body: {res_code: '0000', res_desc: ''}});
    // The digit after the PIN must not set off a payment of its own.
    await enterDigits(page, `${PIN}3`);
    for (const text of [...receipt, number, `${paid} Baht`])
      await expect(page.getByText(text, {exact: true}).last()).toBeVisible();
    // For a package of 349.00 this is 5000 - 349 = 4651.00, so a second booking would show.
    expect(await sandbox.balance(MOBILE_NO)).toBe((5000 - Number(paid)).toFixed(2));
    const questions = await sandbox.requests(inquiry);
    // The refused inquiry and its repeat must be alike. Spreading an undefined asked adds nothing,
    // which leaves the number alone for bills.
    expect(questions.map(({body}) => body)).toEqual([
      {phone_no: number, ...asked},
      {phone_no: number, ...asked},
    ]);
    // Wrong PIN, silence, success.
    expect(await payments()).toBe(3);
  });
}

test('an entry must be a number of its kind', async ({page, sandbox}) => {
  await logIn(page);
  // A row holds the scene, the field's first value, a number written with extra signs, and refused
  // entries with their errors. Object.entries puts keys that look like array indices first, so
  // '1234567890' is tried before the empty text; each entry is filled in anew, so the order
  // doesn't matter.
  for (const [sceneKey, start, written, entries] of [
    [
      'BillPayDtacTopupAccount',
      MOBILE_NO,
      '+66 98-765-4321',
      {
        '': 'Mobile Number is required',
        '1234567890': 'Mobile Number is invalid',
        '08123456789': 'Mobile Number is invalid',
      },
    ],
    [
      'BillPaymentAisFiberAccount',
      '',
      '098-765-4321',
      {'': 'Account No is required', '123456789': 'Account No is invalid', '123456789012': 'Account No is invalid'},
    ],
  ] as const) {
    await openScene(page, sceneKey, {menu_title: 'Numbers'});
    await expect(entry(page)).toHaveValue(start);
    await entry(page).fill(written);
    // Dashes and spaces go, and +66 becomes the leading 0.
    await expect(entry(page)).toHaveValue('0987654321');
    // The field selects its text a moment after it gets the focus.
    await entry(page).focus();
    // Lets that selection happen now; coming later, it would let the 5 replace the whole number.
    // Home and ArrowRight then put the caret behind the first digit.
    await page.clock.fastForward(1);
    // There is no room for one more, wherever it is typed.
    for (const key of ['Home', 'ArrowRight', '5']) await entry(page).press(key);
    await expect(entry(page)).toHaveValue('0987654321');
    for (const [text, error] of Object.entries(entries)) {
      await entry(page).fill(text);
      await next(page).last().click();
      await expect(page.getByRole('alert')).toHaveText(error);
      await expect(entry(page)).toBeFocused();
    }
    // Among the favourites.
    await dispatch(page, 'FAVORITE_ACCOUNT_STORE', {favorite_account: '0987654321'});
    // A favourite replaces the refused text and takes its error away without another Next.
    await expect(entry(page)).toHaveValue('0987654321');
    await expect(page.getByRole('alert')).toBeHidden();
    await pressBack(page);
  }
  expect(await sandbox.requests(`${BILLS}/dtac/list/prices`)).toEqual([]);
});

test('nothing is bought where nothing is offered, and fresh prices bring back the quick ones', async ({
  page,
  sandbox,
}) => {
  // One object serves both addresses, since it holds the empty field of either answer.
  const none = {list_prices: {hotkeys: [], prices: []}, list_package: []};
  await sandbox.answer(`${BILLS}/ais/list/prices`, {fields: none, times: 1});
  await sandbox.answer(`${BILLS}/list/ais/packages`, {fields: none, times: 1});
  await logIn(page);
  // Top-up comes last because the Refresh below acts on the scene that is left open.
  for (const [product, warning] of [
    ['PackageInternet', 'Incomplete Information'],
    ['Topup', 'Please Select Amount'],
  ]) {
    await openScene(page, `BillPayAis${product}Account`, {menu_title: 'AIS'});
    await next(page).last().click();
    await expect(page.getByText(MOBILE_NO, {exact: true}).last()).toBeVisible();
    await next(page).last().click();
    await closeAlert(page, warning ?? '');
  }
  // The empty answer was good for one request, so this one brings real prices.
  await button(page, 'Refresh').last().press('Enter');
  await page.getByText('More', {exact: true}).click();
  await expect(page.getByRole('radio', {checked: true})).toHaveText('10');
  await expect(page.getByRole('radio')).toHaveCount(10);
  // Ten prices stand open after More; new ones fold the list back to the five quick ones.
  await button(page, 'Refresh').last().press('Enter');
  await expect(page.getByRole('radio')).toHaveCount(5);
  expect(await sandbox.requests(`${BILLS}/ais/topup/inquiry`)).toEqual([]);
});

test('a tap too many does not lead past what is due', async ({page}) => {
  await logIn(page);
  await openScene(page, 'BillPaymentAisBillAccount', {menu_title: 'AIS'});
  await expect(next(page)).toBeVisible();
  // Holds the page's timers, so that the second tap falls right after the bill appears.
  await stopClock(page);
  await next(page).tap();
  await expect(page.getByText('599.00 Baht')).toBeVisible();
  // Force skips Playwright's wait for a button that is ready, as a hasty finger would.
  await next(page).last().tap({force: true});
  expect(await scene(page)).toBe('BillPaymentAisBillInquiry');
});

test('an operator that rests says why, and leads back', async ({page}) => {
  await logIn(page);
  const closed = {is_active: false, warning_message: 'Back at six', menus: []};
  // A resting operator gives its own reason. An active one without menus gets the general message,
  // even though a reason came along.
  for (const [given, message] of [
    [closed, 'Back at six'],
    [{...closed, is_active: true}, 'Out Of Service'],
  ] as const) {
    await openScene(page, 'BillPaymentDtacMain', given);
    await closeAlert(page, message);
    await expect(button(page, 'Payment/ Mobile Top-up')).toBeVisible();
  }
});

test("what another operator's late answer leaves is not sold, and a price goes out without commas", async ({
  page,
  sandbox,
}) => {
  await sandbox.answer(`${BILLS}/ais/list/prices`, {fields: {list_prices: {hotkeys: ['1,000'], prices: []}}});
  await logIn(page);
  // Each row ends with the late answer, offering something for 777, and the inquiry that must go
  // out all the same. The quick price '1,000' has to be sent as '1000'.
  for (const [product, path, late, asked] of [
    ['Topup', 'topup', ['GET_PRICE_STORE', {list_prices: {hotkeys: [777]}}], {amount: '1000'}],
    [
      'PackageInternet',
      'package',
      ['TRUE_MOVE_GET_PACKAGE_STORE', {list_package: [{packages: [{package_id: 'T7', total_pay: 777}]}]}],
      {amount: 20, package_id: 'P1'},
    ],
  ] as const) {
    await openScene(page, `BillPayAis${product}Account`, {menu_title: 'AIS'});
    await next(page).last().click();
    await expect(page.getByRole('radio', {checked: true})).toBeVisible();
    // Comes after the scene has preselected its own offer, the moment at which a shared store
    // could swap it.
    await dispatch(page, `BILLPAYMENT_${late[0]}`, late[1]);
    await next(page).last().click();
    const inquiries = async () => (await sandbox.requests(`${BILLS}/ais/${path}/inquiry`)).map(({body}) => body);
    await expect(page.getByRole('button', {name: /^Confirm /}).last()).toBeVisible();
    // The array must match in length, so there was one inquiry; its body may hold more fields,
    // such as the number.
    expect(await inquiries()).toMatchObject([asked]);
  }
});
