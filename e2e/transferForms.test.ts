/*
 * Takes PromptPay numbers, bank accounts, bills and scanned codes from the form towards the
 * receipt, and covers what can stop them on the way: faulty input, a refused payee, a service that
 * fails. Each test logs in by itself, then works on the page while the sandbox plays the server
 * and keeps the requests for comparison. A favorite and a bill are put into the store by actions
 * sent through velune, and codes reach the scanner through a camera that plays drawn pictures.
 */
import type {Page} from '@playwright/test';
import {codePicture} from './codes';
import {expect, test} from './fixtures';
import {openScene} from './hooks';
import {button, enterDigits, logIn, MOBILE_NO, PIN, tab, tapTwice} from './steps';

/**
 * Globals of the page, not of the test process: they may be used inside functions given to
 * page.evaluate and nowhere else.
 */
declare const velune: {dispatch(action: {type: string}): void};
declare const camera: {see(picture: string): Promise<void>};

const BANKS = '/mobile/transaction/bank';
const SANCTIONS = '/mobile-point-service/api/point/sanctions/check';
const PROMPTPAY = '/mobile/transaction/withdraw/promptpay';
const CASA = '/mobile/transaction/withdraw/casa';
const FORBIDDEN = "Unable to perform transaction. Please check your recipient's account status";

const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true});
const alert = (page: Page) => page.getByRole('alertdialog');
const sheet = (page: Page) => page.getByRole('dialog');

/**
 * The actions are run in one go inside the page and in the order given, and they have to be
 * serializable to get there.
 */
const dispatch = (page: Page, ...actions: ({type: string} & Record<string, unknown>)[]) =>
  page.evaluate(given => {
    for (const action of given) velune.dispatch(action);
  }, actions);

async function openTab(page: Page, name: string) {
  await logIn(page);
  await button(page, 'Transfer').click();
  await tab(page, name).click();
}

test('a PromptPay payee is known by the kind of number, and is asked about by name before the sheet opens', async ({
  page,
  sandbox,
}) => {
  await openTab(page, 'PromptPay');
  await field(page, 'Amount (THB)').fill('5');
  const identity = page.getByRole('radio', {name: 'citizen id or tax identification number'});
  // Another kind of number starts the form afresh: the 5 is gone.
  await identity.click();
  await expect(field(page, 'Amount (THB)')).toHaveValue('');
  await page.getByRole('radio', {name: 'Mobile Number'}).click();

  const mobile = page.getByRole('textbox', {name: 'Mobile Number'});
  // The last digit, hit twice, is no amount.
  await mobile.pressSequentially('08123456788');
  await expect(field(page, 'Amount (THB)')).toHaveValue('');
  await field(page, 'Amount (THB)').fill('20');
  await mobile.fill('081-234-56789');
  await button(page, 'Transfer').click();
  await expect(page.getByRole('alert')).toHaveText('Mobile Number is invalid');
  // Typed, a digit too many leaves none of them.
  await mobile.fill('081-234-5678');
  await mobile.press('End');
  await mobile.press('9');
  await expect(mobile).toHaveValue('');
  // Thirteen digits select the identity number by themselves and are shown in groups. The 20
  // entered above must outlast this pick, as the inquiry carries it without a new entry.
  const pick = {type: 'FAVORITE_INFO_PROMPTPAY', numberInfoPP: '1234567890121'};
  await dispatch(page, pick, {type: 'FAVORITE_SUCCESS'});
  await expect(identity).toBeChecked();
  await expect(field(page, 'citizen id or tax identification number')).toHaveValue('1-2345-67890-12-1');

  // A clear yes to the payee is needed: a sanction, a ban on processing and a verdict of null all
  // end in the same refusal.
  for (const fields of [{is_sanction: true}, {allow_to_process: false}, {is_sanction: null}]) {
    await sandbox.answer(SANCTIONS, {fields});
    await button(page, 'Transfer').click();
    await expect(alert(page)).toHaveText(new RegExp(FORBIDDEN));
    await expect(sheet(page)).toBeHidden();
    await button(page, 'OK').click();
  }
  // For a check that fails outright, the alert opens with the client's general message and not
  // with the server's E-77.
  await sandbox.answer(SANCTIONS, {res_code: '9999', res_desc: 'E-77'});
  await button(page, 'Transfer').click();
  await expect(alert(page)).toHaveText(/^Please try again/);
  await button(page, 'OK').click();
  await sandbox.clearAnswers();
  await tapTwice(button(page, 'Transfer'));
  await expect(sheet(page)).toBeVisible();

  // Five inquiries in all: three refusals, one failed check and the success, whose double tap adds
  // none. So the PromptPay inquiry is repeated at each press and comes before the check.
  const [inquiry, ...others] = await sandbox.requests(`${PROMPTPAY}/inquiry`);
  expect([others.length, {...(inquiry?.body as object), ...inquiry?.secrets}]).toMatchObject([
    4,
    {payee_wallet: '1234567890121', payee_type: 'NATID', amount: '20', sender_type: 'E', channel: '99'},
  ]);
  expect((await sandbox.requests(SANCTIONS))[0]?.body).toEqual({payee_name: 'PROMPTPAY 0121'});

  await button(page, 'Confirm').click();
  await sandbox.answer(`${PROMPTPAY}/confirm`, {res_code: '1058', res_desc: 'This was paid before'});
  await enterDigits(page, PIN);
  await expect(alert(page)).toHaveText(/^This was paid before/);
  await button(page, 'OK').click();
  await expect(field(page, 'citizen id or tax identification number')).toHaveValue('');
});

test('a decimal comma stands before the satang on the form, the sheet and the receipt', async ({page, sandbox}) => {
  await openTab(page, 'Orvane');
  await field(page, 'Wallet number, Phone number').fill('0866666666');
  const amount = field(page, 'Amount (THB)');
  // The keyboard has a point.
  await expect(amount).toHaveAttribute('inputmode', 'decimal');
  // Three digits typed in a row after the comma make it a thousands separator; with two, as in
  // 1,25 below, it becomes the decimal point.
  await amount.pressSequentially('1,250');
  await expect(amount).toHaveValue('1,250');
  // A deletion would leave the same text.
  await amount.fill('1,25');
  await expect(amount).toHaveValue('1.25');
  await amount.press('Backspace');
  await expect(amount).toHaveValue('1.2');
  await amount.clear();
  await amount.pressSequentially('12,50');
  // Only keys that follow one another make thousands of a comma.
  await amount.blur();
  await amount.press('End');
  // Typed in one go, 12,500 would read as twelve thousand five hundred. After the blur the 0 is a
  // third decimal and is dropped, so 12.50 is sent.
  await amount.press('0');
  await button(page, 'Transfer').click();
  await expect(sheet(page).getByText('12.50 Baht')).toBeVisible();
  await button(page, 'Confirm').click();
  await enterDigits(page, PIN);
  await expect(button(page, 'Go to Main')).toBeVisible();
  await expect(page.getByText('12.50 Baht')).toBeVisible();
  const [inquiry] = await sandbox.requests('/mobile/transaction/transfer/inquiry');
  expect(inquiry?.body).toMatchObject({amount: '12.50'});
  expect(await sandbox.balance(MOBILE_NO)).toBe('4987.50');
});

test('an account at a bank: terms, bank, holder, fee and tax invoice', async ({page, sandbox}) => {
  await openTab(page, 'Bank Account');
  await expect(sheet(page).frameLocator('iframe').getByRole('heading')).toBeVisible();
  await button(page, 'Cancel').click();
  await button(page, 'Transfer').click();
  await expect(alert(page)).toHaveText(/^Please select the receiving bank/);
  await button(page, 'OK').click();

  await sandbox.answer(BANKS, {body: {res_code: '9999', res_desc: 'The banks are resting'}, times: 1});
  await button(page, 'Please Select').click();
  await expect(page.getByRole('alert')).toHaveText('The banks are resting');
  await button(page, 'Try again').click();
  await tapTwice(button(page, 'Andaman Bank'));

  // Each row expects the fault that the rows before have left, then fills in a text that leads to
  // the next one. Two numbers in one field turn "required" into "invalid", while fourteen digits
  // pass. The last name is a space and a zero-width space, which counts as empty.
  for (const [missing, name, text] of [
    ['Bank Account No is required', 'Bank Account No', '1234567890 0812345678'],
    ['Bank Account No is invalid', 'Bank Account No', '12345678901234'],
    ['Amount is required', 'Amount (THB)', '1000.5'],
    ['Bank Account Name is required', 'Bank Account Name', ' \u200b'],
  ] as const) {
    await button(page, 'Transfer').click();
    await expect(page.getByRole('alert')).toHaveText(missing);
    await field(page, name).fill(text);
  }
  await button(page, 'Transfer').click();
  await expect(page.getByRole('alert')).toHaveText('Bank Account Name is required');
  expect(await sandbox.requests(SANCTIONS)).toEqual([]);

  const own = page.getByRole('checkbox', {name: 'Same full name as the account owner.'});
  // Ticking the box stands in for the name: the inquiry then carries the payer's, SOMCHAI JAIDEE.
  await own.click();
  // Here the check comes before the inquiry, the other way round than for PromptPay, so a refused
  // holder leaves no inquiry behind.
  await sandbox.answer(SANCTIONS, {fields: {is_sanction: true}, times: 1});
  await button(page, 'Transfer').click();
  await expect(alert(page)).toHaveText(new RegExp(FORBIDDEN));
  expect(await sandbox.requests(`${CASA}/inquiry`)).toEqual([]);
  await button(page, 'OK').click();
  await tapTwice(button(page, 'Transfer'));
  await expect(sheet(page).getByText('1,010.50 Baht')).toBeVisible();
  await expect(sheet(page).getByText('10.00')).toBeVisible();
  const [inquiry, ...others] = await sandbox.requests(`${CASA}/inquiry`);
  expect([others, {...(inquiry?.body as object), ...inquiry?.secrets}]).toMatchObject([
    [],
    {bank_code: '104', payee_wallet: '12345678901234', payee_name: 'SOMCHAI JAIDEE', amount: '1000.5', note: ''},
  ]);

  await button(page, 'Confirm').click();
  await enterDigits(page, PIN);
  for (const text of ['1,010.50 Baht', 'ภาษีมูลค่าเพิ่ม (7%)']) await expect(page.getByText(text)).toBeVisible();
  // 5000.00 - 1000.50 - 10.00 = 3989.50, so the tax named on the receipt is not charged on top of
  // the fee.
  expect(await sandbox.balance(MOBILE_NO)).toBe('3989.50');
});

test('a bill that is paid through PromptPay ends on a receipt with its references', async ({page, sandbox}) => {
  await logIn(page);
  const order = {payer_wallet: '999000123456789', payee_wallet: '099400066666666', amount: '75.25', note: ''};
  // The references go into the store first, because the second action sets off the inquiry, which
  // has to carry them.
  await dispatch(
    page,
    {type: 'BILLPAYMENT_STORE_REFERENCE_NUMBER', ref_no1: 'SHOP0000001', ref_no2: 'T0000001'},
    {type: 'TRANSFER_INFO_PROMPTPAY', ...order, sub_type: '0206', payee_type: 'BILLERID', channel: '99'},
  );
  await expect
    .poll(() => sandbox.requests('/mobile/transaction/withdraw/billpay/inquiry'))
    .toMatchObject([{body: {ref1: 'SHOP0000001', ref2: 'T0000001'}}]);
  await openScene(page, 'transferPromptpayPin');
  await enterDigits(page, PIN);
  for (const text of ['WANIDA KHAKHAI', 'SHOP0000001', 'T0000001', '75.25 Baht'])
    await expect(page.getByText(text, {exact: true})).toBeVisible();
  // The biller is paid into the second wallet: 18200.75 + 75.25 = 18276.00.
  expect(await Promise.all([MOBILE_NO, '0866666666'].map(sandbox.balance))).toEqual(['4924.75', '18276.00']);
});

/** Lets the camera see the picture that was given to `camera.see` last. */
const drawCamera = () => {
  // This function is sent to the page as source text before the page's own scripts run, so it can
  // use nothing else from this module.
  const canvas = document.createElement('canvas');
  canvas.width = 480;
  canvas.height = 480;
  const image = new Image();
  // A canvas that stands still sends no pictures.
  setInterval(() => canvas.getContext('2d')?.drawImage(image, 0, 0, 480, 480), 50);
  navigator.mediaDevices.getUserMedia = async () => canvas.captureStream();
  const see = (picture: string) => {
    image.src = picture;
    // Resolves when the picture is ready to be drawn, so a caller knows that the next tick of the
    // interval shows it.
    return image.decode();
  };
  Object.assign(globalThis, {camera: {see}});
};

test('a code that cannot be paid is told, and leads back', async ({page, context}) => {
  const paid = '00020101021229370016A0000006770101110113006681234567853037645406100.505802TH6304FFE3';
  await context.grantPermissions(['camera']);
  await page.addInitScript(drawCamera);
  await logIn(page);
  const show = async (code: string) => {
    await button(page, 'Scan').click();
    const {buffer} = await codePicture(code, 'QRCode');
    await page.evaluate(picture => camera.see(picture), `data:image/png;base64,${buffer.toString('base64')}`);
  };
  // Only the amount differs from the code that is paid below; the ending FFE3 is left as it was.
  const damaged = paid.replace('100.50', '900.50');
  const dollars = '00020101021229370016A0000006770101110113006681234567853038405406100.505802TH630470C3';
  for (const code of [damaged, dollars, 'https://example.com/pay']) {
    await show(code);
    await expect(alert(page)).toHaveText(/^Data not found\./);
    await button(page, 'OK').click();
  }
  await show(paid);
  await expect(field(page, 'Wallet PromptPay')).toHaveValue('0812345678');
  await expect(field(page, 'Amount (THB)')).toHaveValue('100.50');
});
