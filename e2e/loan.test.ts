/*
 * Walks through the loan pages against the sandbox: binding an account, drawing money, repaying
 * it, and the ways these can fail. A test first sets the answers it wants to differ, then acts in
 * the page, and finally compares the figures shown with the balance and the requests that the
 * sandbox has recorded. Sums carry over from step to step within a test, so a changed amount early
 * on alters the figures expected later. Where an answer is lost, the page's clock is moved on
 * instead of waiting.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openScene, readState} from './hooks';
import {button, closeAlert, enterDigits, holdAnswers, logIn, MOBILE_NO, PIN, pressBack, tab, tapTwice} from './steps';

const LOAN = '/api/v1/wallet/loan';
const CODE = '123456';
/**
 * Gives the customer two accounts from the start, so that a test can turn between them without
 * binding the second one first.
 */
const twoAccounts = {
  fields: {
    list_loan_account_approved: [
      {accountNo: '1200045678', accountRef: 'L0001', status: 'ACTIVE'},
      {accountNo: '1200098765', accountRef: 'L0002', status: 'ACTIVE'},
    ],
  },
};

const code = (page: Page) => page.getByLabel('Please enter SMS-OTP');
const radio = (page: Page, name: RegExp) => page.getByRole('radio', {name});
/**
 * The exact match keeps out longer texts that contain the sum, and the first match is taken
 * because a sum may stand on the page more than once, which a strict locator would refuse.
 */
const figure = (page: Page, text: string) => page.getByText(text, {exact: true}).first();

/**
 * Returns only when the button for drawing is there, so callers can act on a page that has its
 * account.
 */
async function openLoans(page: Page) {
  await logIn(page);
  await button(page, 'Bravik Loan').click();
  await expect(button(page, 'Loan utilization')).toBeVisible();
}

const enterCode = async (page: Page, digits = CODE) => {
  await code(page).fill(digits);
  await button(page, 'Confirm').click();
};

// Goes through the binding with its detours: cancelled once, a code that is too short, a wrong
// code, an expired one and a refused resend. Only then does the right code bind the account.
test('an account is bound over two documents and a password, and its page shows its own figures alone', async ({
  page,
  sandbox,
}) => {
  await openLoans(page);
  await expect(figure(page, '฿ 500.00')).toBeVisible();
  await button(page, 'Next page').click();
  await button(page, 'Add account').click();
  await button(page, 'Cancel').click();
  await button(page, 'Add account').click();
  await button(page, 'Confirm').click();
  await button(page, 'Next').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Confirm').click();

  await expect(page.getByText('1200098765')).toBeVisible();
  await expect(page.getByText('xxxxxxxxxxx6789')).toBeVisible();
  await enterCode(page, '12345');
  await closeAlert(page, 'Please complete OTP.');
  await enterCode(page, '000000');
  await closeAlert(page, 'The OTP is incorrect');
  // A wrong code is cleared, so the next one is not typed behind it.
  await expect(code(page)).toHaveValue('');
  // The countdown follows the clock, whatever the steps do in the background.
  await page.clock.fastForward(100_000);
  await expect(page.getByText(/expired in 3:(20|1\d) minutes/)).toBeVisible();
  // Goes 300 seconds further with at most 200 left, so the countdown has to stop at zero and not
  // run below it.
  await page.clock.fastForward(300_000);
  await expect(page.getByText('expired in 0:00 minutes')).toBeVisible();
  await sandbox.answer(`${LOAN}/resend/otp`, {times: 1, body: {res_code: '9999', res_desc: 'Not now'}});
  await button(page, 'please request again').click();
  await closeAlert(page, 'Not now');
  // The refused request counts as one and the double tap as one more, hence two in all.
  await tapTwice(button(page, 'please request again'));
  await expect(page.getByText(/expired in (5:00|4:5\d) minutes/)).toBeVisible();
  expect(await sandbox.requests(`${LOAN}/resend/otp`)).toHaveLength(2);
  await enterCode(page);
  await expect(page.getByText('Successfully binding account')).toBeVisible();
  await pressBack(page);

  await expect(figure(page, '฿ 21,500.00')).toBeVisible();
  await button(page, 'Next page').click();
  await expect(page.getByText('Account no. 1200098765')).toBeVisible();
  await expect(page.getByText('฿ 10,000.00').first()).toBeVisible();
  // The 500.00 belongs to the first account and must not appear on the page of the second.
  await expect(page.getByText('฿ 500.00')).toBeHidden();
  await expect(button(page, 'Loan repayment')).toBeDisabled();
  const consents = await sandbox.requests(`${LOAN}/verify/consent`);
  // The list must have exactly these two entries in this order, while each body may hold further
  // fields.
  expect(consents.map(({body}) => body)).toMatchObject([{term_accept: false}, {term_accept: true}]);
});

test('each account keeps its own weekly bill, and a refused one is not asked for with every turn of the page', async ({
  page,
  sandbox,
}) => {
  const bills = async () => (await sandbox.requests(`${LOAN}/repayment/ebill`)).length;
  // Visits the repayment page and comes back without paying; the Pay button is awaited so that the
  // page has really opened.
  const repay = async () => {
    await button(page, 'Loan repayment').click();
    await expect(button(page, 'Pay')).toBeVisible();
    await pressBack(page);
  };
  await sandbox.answer(`${LOAN}/validate/account`, twoAccounts);
  await sandbox.answer(`${LOAN}/inquiry/account`, {fields: {payment_status: '1', min_payment: '1.00'}});
  // Only the first request for a bill is refused; the later ones get the sandbox's usual answer.
  await sandbox.answer(`${LOAN}/repayment/ebill`, {times: 1, body: {res_code: '9999', res_desc: 'No bill now'}});
  // A button of a page that is still moving would be pressed on its neighbour.
  await page.emulateMedia({reducedMotion: 'reduce'});
  await logIn(page);
  await button(page, 'Bravik Loan').click();
  await closeAlert(page, 'No bill now');
  await button(page, 'Next page').click();
  await expect(page.getByText('Account no. 1200098765')).toBeVisible();
  await repay();
  await button(page, 'Previous page').click();
  // The account number proves that the page has turned before the next press, which would
  // otherwise act on the other account.
  await expect(page.getByText('Account no. 1200045678')).toBeVisible();
  await repay();
  await expect(figure(page, '฿ 500.00')).toBeVisible();
  await button(page, 'Next page').click();
  await repay();
  await button(page, 'Previous page').click();
  await expect(figure(page, '฿ 500.00')).toBeVisible();
  // The walk has one opening, four turns of the page and three visits to the repayment page. If
  // each of them asked for a bill there would be eight requests, not four.
  expect(await bills()).toBe(4);
});

test('money is drawn within the limits, once, and shows in the wallet and on the credit line', async ({
  page,
  sandbox,
}) => {
  await openLoans(page);
  await button(page, 'Loan utilization').click();
  const amount = page.getByRole('textbox');
  // The sums lie just outside the limits: 0.01 above the credit line of 21,500.00, and 0.01 below
  // 1,000.
  for (const [sum, message] of [
    ['21500.01', 'Amount is over maximum credit limit.'],
    ['999.99', 'Amount is less than credit limit'],
  ] as const) {
    await amount.fill(sum);
    await button(page, 'Next').click();
    await closeAlert(page, message);
  }
  await radio(page, /^10,000$/).click();
  await expect(amount).toHaveValue('10,000.00');
  // A point without decimals after it is accepted: the sheet shows 1,000.00 Baht, and the request
  // further down carries 1000.
  await amount.fill('1000.');
  await button(page, 'Next').click();
  await enterCode(page);
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('1,000.00 Baht')).toBeVisible();

  // The first confirmation is swallowed and nothing is booked, so the credit line and the wallet
  // must be unchanged afterwards.
  await sandbox.answer(`${LOAN}/topup/confirm`, {silence: true, times: 1});
  await button(page, 'Confirm').click();
  await expect.poll(() => sandbox.requests(`${LOAN}/topup/confirm`)).toHaveLength(1);
  // The client gives up on the answer within these 46 seconds, and then warns that the money may
  // have been drawn.
  await page.clock.fastForward(46_000);
  await closeAlert(page, 'Please try again Check your credit line first: the money may have been drawn.');
  await expect(figure(page, '฿ 21,500.00')).toBeVisible();
  expect(await sandbox.balance(MOBILE_NO)).toBe('5000.00');

  await button(page, 'Loan utilization').click();
  await amount.fill('1000');
  await button(page, 'Next').click();
  await enterCode(page);
  // Now the sandbox books the money. The double tap must draw once: 5,000 and 1,000 make 6,000,
  // while a second booking would make 7,000.
  await sandbox.answer(`${LOAN}/topup/confirm`, {books: true, body: {res_code: '0000', res_desc: ''}});
  await tapTwice(sheet.getByRole('button', {name: 'Confirm'}));
  await expect(page.getByText('Transfer Complete')).toBeVisible();
  await expect(page.getByText('1,000.00 Baht')).toBeVisible();
  expect(await sandbox.balance(MOBILE_NO)).toBe('6000.00');
  const [asked] = await sandbox.requests(`${LOAN}/request/otp`);
  expect(asked?.body).toEqual({account_ref: 'L0001', amount: '1000'});

  await button(page, 'Go To Loan Main').click();
  // The drawn 1,000 appears on both sides: the credit line falls from 21,500 to 20,500, and the
  // other figure becomes 9,500.
  for (const sum of ['฿ 9,500.00', '฿ 20,500.00']) await expect(figure(page, sum)).toBeVisible();
  await page.getByRole('button', {name: /Loan history transaction/}).click();
  await page.getByRole('button', {name: /\+ 1,000.00/}).click();
  await expect(page.getByText('1,000.00 Baht')).toBeVisible();
  // The same draw must also be found in the history of the wallet, along with the new balance.
  await openScene(page, 'historyTransaction');
  await expect(page.getByRole('button', {name: /\+ 1,000.00/})).toBeVisible();
  await expect(page.getByText('THB 6,000.00')).toBeVisible();
});

test('who draws or repays without an answer is led to the account in question, to see whether it has counted', async ({
  page,
  sandbox,
}) => {
  // Unlike a request that gets lost, this one is booked and only its answer is missing. The action
  // comes as a function because the sandbox must be told before it runs.
  const loseAnswer = async (path: string, send: () => Promise<void>) => {
    await sandbox.answer(path, {silence: true, books: true});
    await send();
    await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
    await page.clock.fastForward(46_000);
  };
  await sandbox.answer(`${LOAN}/validate/account`, twoAccounts);
  await page.emulateMedia({reducedMotion: 'reduce'});
  await openLoans(page);
  await button(page, 'Next page').click();
  await expect(figure(page, '฿ 10,000.00')).toBeVisible();
  await button(page, 'Loan utilization').click();
  await radio(page, /^1,000$/).click();
  await button(page, 'Next').click();
  await enterCode(page);
  const sheet = page.getByRole('dialog');
  await loseAnswer(`${LOAN}/topup/confirm`, () => sheet.getByRole('button', {name: 'Confirm'}).click());
  await closeAlert(page, 'Please try again Check your credit line first: the money may have been drawn.');
  // The page must return to the second account: 10,000 less the drawn 1,000. The first account
  // would show 21,500.
  await expect(figure(page, '฿ 9,000.00')).toBeVisible();

  await button(page, 'Loan repayment').click();
  await button(page, 'Pay').click();
  await button(page, 'Confirm').click();
  await loseAnswer(`${LOAN}/repayment/confirm`, () => enterDigits(page, PIN));
  await closeAlert(page, 'Please try again Check your outstanding debt first: the money may have been paid.');
  // The repayment was booked as well, so 500 comes back on top of the 9,000.
  await expect(figure(page, '฿ 9,500.00')).toBeVisible();
});

test('no amount can be drawn before the receipt’s code is there, so a press on the sheet pays at once', async ({
  page,
  sandbox,
}) => {
  await openLoans(page);
  // Holds the script of the receipt, not an answer of the server. Until it has arrived, the page
  // for drawing shows a progress bar and offers no amounts.
  const release = await holdAnswers(page, '/*ReceiptScreen*');
  await button(page, 'Loan utilization').click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(radio(page, /^1,000$/)).toBeHidden();
  release();
  await radio(page, /^1,000$/).click();
  await button(page, 'Next').click();
  await enterCode(page);
  // A handler that does nothing leaves each further script request hanging. The payment can
  // therefore finish only with code that is already loaded.
  await page.route('**/*.js', () => {});
  await page.getByRole('dialog').getByRole('button', {name: 'Confirm'}).click();
  await expect(page.getByText('Transfer Complete')).toBeVisible();
  expect(await sandbox.balance(MOBILE_NO)).toBe('6000.00');
});

test('a repayment takes what the wallet holds, forgives three wrong PINs, and lowers the debt', async ({
  page,
  sandbox,
}) => {
  // The wallet gets less than the debt of 8,500, so the balance is the limit for the repayment.
  await sandbox.change(MOBILE_NO, {balance: '1500.00'});
  await openLoans(page);
  await button(page, 'Loan repayment').click();
  await button(page, 'Pay').click();
  await expect(page.getByRole('dialog').getByText('500.00 Baht')).toBeVisible();
  await pressBack(page);
  const amount = page.getByRole('textbox');
  // One hundredth more than the wallet holds is refused, while the next attempt with the whole
  // balance goes through.
  await amount.fill('1500.01');
  await button(page, 'Pay').click();
  await closeAlert(page, 'Amount is over balance');
  await amount.fill('1500');
  await button(page, 'Pay').click();
  await button(page, 'Confirm').click();
  // Three wrong PINs leave the pad open with a message; the fourth, below, ends the transaction.
  for (const _ of [1, 2, 3]) {
    await enterDigits(page, '000000');
    await expect(page.getByRole('alert')).toHaveText('The PIN is incorrect');
  }
  await enterDigits(page, '000000');
  await closeAlert(page, 'You have exceeded the required password. Please make a new transaction.');

  // Pay is pressed without a new entry, so the amount of 1500 must have outlived the failed
  // attempt.
  await button(page, 'Pay').click();
  await button(page, 'Confirm').click();
  await enterDigits(page, PIN);
  await expect(page.getByText('1,500.00 Baht')).toBeVisible();
  // The PIN must not stay behind in the state once the payment is done.
  expect(await readState(page)).not.toContain(PIN);
  expect(await sandbox.balance(MOBILE_NO)).toBe('0.00');
  const sent = (await sandbox.requests(`${LOAN}/repayment/transaction`)).map(({body}) => body);
  // The first is the sum offered by the page, the second ended with the wrong PINs, and the third
  // was paid. The refused 1500.01 was not sent.
  expect(sent).toMatchObject([{amount: '500.00'}, {amount: '1500.00'}, {amount: '1500.00'}]);

  await button(page, 'Go To Loan Main').click();
  // The debt of 8,500 less the paid 1,500.
  await expect(figure(page, '฿ 7,000.00')).toBeVisible();
  await page.getByRole('button', {name: /Last loan payment of ฿ 1,500.00/}).click();
  await expect(page.getByText('no history')).toBeVisible();
  await tab(page, 'Fund out').click();
  await expect(page.getByText('- 1,500.00')).toBeVisible();
  await sandbox.answer('/api/v1/wallet/historys_loan', {res_code: '9999', res_desc: 'Not today'});
  await button(page, 'Previous day').click();
  await closeAlert(page, 'Not today');
  // When another day cannot be fetched, the row of the day before must go, or it would be taken
  // for that day's.
  await expect(page.getByText('- 1,500.00')).toBeHidden();
  await pressBack(page);
  await pressBack(page);
  await expect(button(page, 'Transfer')).toBeVisible();
});

test('customers whom the bank lends nothing learn why', async ({page, sandbox}) => {
  await logIn(page, {mobileNo: '0898765432'});
  await button(page, 'Bravik Loan').click();
  await expect(button(page, 'Loan Details')).toBeVisible();
  await pressBack(page);
  // The server writes the line break as a slash and an n. Both parts must appear as texts of their
  // own, which the exact match below checks.
  await sandbox.answer(`${LOAN}/validate/account`, {res_code: '8000', res_desc: 'Closed/nCall us'});
  await button(page, 'Bravik Loan').click();
  for (const line of ['Closed', 'Call us']) await expect(page.getByText(line, {exact: true})).toBeVisible();
});

test('changed documents are accepted one by one, and a refusal leaves the others', async ({page, sandbox}) => {
  const document = (title: string, type: string) => ({
    title,
    type,
    groupName: title,
    version: '2.0',
    url: '/mobile/terms/a',
  });
  // Two changed documents at once, so that the answer to one can be told from the answer to the
  // other.
  const force_term_cons_loan = [document('First', 'PERMISSION'), document('Second', 'DATA_CONSENT')];
  await sandbox.answer(`${LOAN}/validate/account`, {fields: {force_term_cons_loan}});
  await openLoans(page);
  await openScene(page, 'loanForceUpdate');
  // Only the first acceptance fails, and the page has to stay on the same document to let the user
  // try again.
  await sandbox.answer('/mobile/user/terms', {times: 1, body: {res_code: '9999', res_desc: 'Not now'}});
  await button(page, 'Accept').click();
  await closeAlert(page, 'Not now');
  await expect(page.getByRole('heading', {name: 'First'})).toBeVisible();
  await button(page, 'Accept').click();
  await expect(page.getByRole('heading', {name: 'Second'})).toBeVisible();
  await button(page, 'Not Accept').click();
  await expect(button(page, 'Loan utilization')).toBeVisible();
  const sent = (await sandbox.requests('/mobile/user/terms')).map(({body}) => body);
  const first = {term_type: 'First', term_type_name: 'PERMISSION', term_version: '2.0', term_accept: 1};
  // Both entries are for the first document, the refused attempt and the repeated one. Declining
  // the second sends nothing here.
  expect(sent).toEqual([first, first]);
});

test('nothing leads away from a payment under way, a late answer opens nothing, and a refused one ends at the home', async ({
  page,
  sandbox,
}) => {
  await openLoans(page);
  await button(page, 'Loan utilization').click();
  const release = await holdAnswers(page, `${LOAN}/request/otp`);
  await radio(page, /^1,000$/).click();
  const asked = page.waitForRequest(`**${LOAN}/request/otp`);
  await button(page, 'Next').click();
  await asked;
  // Before the payment itself the user may still leave: back returns to the loans although the
  // code has been asked for.
  await pressBack(page);
  await expect(button(page, 'Loan repayment')).toBeVisible();
  const answer = page.waitForResponse(`**${LOAN}/request/otp`);
  release();
  await answer;

  await button(page, 'Loan repayment').click();
  await button(page, 'Pay').click();
  await button(page, 'Confirm').click();
  // The answer breaks off in the middle of its JSON. It cannot be read, so the client cannot know
  // whether the money was paid and has to say so.
  await sandbox.answer(`${LOAN}/repayment/confirm`, {raw: '{"res_code":"0000","amou'});
  const confirm = await holdAnswers(page, `${LOAN}/repayment/confirm`);
  await enterDigits(page, PIN);
  await expect.poll(() => sandbox.requests(`${LOAN}/repayment/confirm`)).toHaveLength(1);
  // Back is pressed while the confirmation is under way. The message that follows must still reach
  // the user.
  await pressBack(page);
  confirm();
  const failed = 'System is not ready for this service. Please try again';
  await closeAlert(page, `${failed} Check your outstanding debt first: the money may have been paid.`);
  await expect(button(page, 'Loan utilization')).toBeVisible();
  // The unreadable answer must not make the client send the payment a second time.
  expect(await sandbox.requests(`${LOAN}/repayment/confirm`)).toHaveLength(1);
  expect(await sandbox.balance(MOBILE_NO)).toBe('5000.00');
});

test('the back key leads home from the loans, also where a message has opened them', async ({page}) => {
  await logIn(page);
  await openScene(page, 'notificationMain');
  // The loans are opened from the messages here, yet back leads to the home and not to the
  // messages.
  await openScene(page, 'LoanMain');
  await expect(button(page, 'Add account')).toBeVisible();
  await pressBack(page);
  await expect(tab(page, 'Home')).toBeVisible();
});
