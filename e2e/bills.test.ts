/*
 * Pays electricity bills and bills of the bank, from the menu through form, inquiry and PIN to the
 * receipt. The tests prepare the sandbox's answers before the step that asks for them, and read
 * from its requests what the client really sent. An answer with `times` is used up after so many
 * requests, and then the sandbox's usual one comes back. References are typed or come from a
 * favourite, a picture or the camera, whose picture is set for the whole file and can be exchanged
 * within a test.
 */
import type {Page} from '@playwright/test';
import {cameraSees, showToCamera} from './camera';
import {choosePicture, codePicture, codesPicture} from './codes';
import {expect, test} from './fixtures';
import {dispatch, openScene, scene} from './hooks';
import {
  button,
  closeAlert,
  enterDigits,
  expectIdle,
  holdAnswers,
  leaveReceipt,
  logIn,
  MOBILE_NO,
  PIN,
  pressBack,
  tapTwice,
} from './steps';

const BILLS = '/mobile/transaction/billpay';
/**
 * The second line is the reference that the form takes over.
 */
const BILL = '|1234567890123456789\n1234567890122\n77\n0';
/**
 * A code that can be read but holds no bill.
 */
const LINK = 'https://www.example.com/pay';

const reference = (page: Page) => page.getByLabel('Reference Number 1');
const customer = (page: Page) => page.getByLabel('CA/Ref. No.1');

/**
 * Ends only when the menu shows its entries, so callers can press a biller at once.
 */
async function openBills(page: Page) {
  await logIn(page);
  await button(page, 'Payment/ Mobile Top-up').click();
  await expect(button(page, 'Bravik bills')).toBeVisible();
}

// Holds for every test in this file, until one shows the camera something else.
test.use(cameraSees(BILL));

// `ownLine` is a detail that belongs to the bill of this authority, so it proves that the right
// one was looked up.
for (const [authority, payee, ownLine] of [
  ['PEA', 'Provincial Electricity Authority', 'Bill Period 08/2025'],
  ['MEA', 'Metropolitan Electricity Authority (MEA)', 'Fine'],
] as const) {
  const path = `${BILLS}/${authority.toLowerCase()}`;

  test(`an electricity bill of ${authority} is looked up, and paid once`, async ({page, sandbox}) => {
    await openBills(page);
    await button(page, authority).click();
    const next = button(page, 'Next');
    // Both entries are refused in the form itself: the list of inquiries at the end of this test
    // begins with '000'.
    for (const [entry, error] of [
      ['', 'CA/Ref. No.1 required'],
      ['12 34', 'CA/Ref. No.1 is invalid'],
    ] as const) {
      await customer(page).fill(entry);
      await next.click();
      await expect(page.getByRole('alert')).toHaveText(error);
    }
    // A number the server refuses is cleared from the field, unlike the '5' below, which is still
    // there after going back.
    await customer(page).fill('000');
    await next.click();
    await closeAlert(page, 'No customer has this number');
    await expect(customer(page)).toHaveValue('');
    // This answer makes the client ask before it goes on, and "Accept" leads to a page that wants
    // more about the customer.
    await sandbox.answer(`${path}/inquiry`, {body: {res_code: '0241', res_desc: 'Where do you live?'}, times: 1});
    await customer(page).fill('5');
    await next.click();
    await button(page, 'Accept').click();
    await expect(page.getByText('Citizen ID')).toBeVisible();
    await pressBack(page);
    await expect(customer(page)).toHaveValue('5');

    // With nothing owed there is a summary but no button to pay.
    const nothing = {reference: null, amount: '0', total: '0', details: []};
    await sandbox.answer(`${path}/inquiry`, {fields: nothing, times: 1});
    await customer(page).fill('123');
    await next.click();
    await expect(page.getByText(/Total.*Unable to find outstanding balance/)).toBeVisible();
    // Held back before the balance is doubted, or the answer could come before "Loading…" has been
    // seen.
    const release = await holdAnswers(page, '/inquiry/balance');
    await dispatch(page, 'PROFILE_DOUBT_BALANCE');
    await expect(page.getByRole('main').last().getByText('Loading…')).toBeVisible();
    release();
    await expect(page.getByRole('main').last().getByText('5,000.00 Baht')).toBeVisible();
    await expect(button(page, 'Confirm Bill Pay')).toBeHidden();
    await pressBack(page);

    // Tapped twice at both buttons, to show that a hasty finger causes one inquiry: the two calls
    // leave '123456789' exactly twice among the requests.
    const lookUp = async () => {
      await customer(page).fill('123456789');
      await tapTwice(next);
      await expect(page.getByText(payee, {exact: true})).toBeVisible();
      await expect(page.getByText(ownLine)).toBeVisible();
      await expect(page.getByText('853.25 Baht')).toBeVisible();
      await tapTwice(button(page, 'Confirm Bill Pay'));
    };
    await lookUp();
    // After a wrong PIN the pad stays, and the next one is typed straight away. The refusal of the
    // bill itself leads back to the form, so the bill is looked up again.
    await enterDigits(page, '000000');
    await expect(page.getByRole('alert')).toHaveText('The PIN is incorrect');
    await sandbox.answer(`${path}/confirm`, {body: {res_code: '9100', res_desc: 'The bill has changed'}, times: 1});
    await enterDigits(page, PIN);
    await closeAlert(page, 'The bill has changed');

    await lookUp();
    // What the answer leaves out is known from before.
    const silent = {payee_name: '', amount: null, customer_id: null, customer_name: null, details: null};
    await sandbox.answer(`${path}/confirm`, {fields: silent});
    // One digit too many, which must not send the payment again.
    await enterDigits(page, `${PIN}3`);
    await expect(page.getByText('Transfer Complete')).toBeVisible();
    for (const text of ['123456789', ownLine, '853.25 Baht']) {
      await expect(page.getByText(text, {exact: true}).last()).toBeVisible();
    }
    // 5,000.00 less 853.25: the two refused confirmations have taken nothing.
    expect(await sandbox.balance(MOBILE_NO)).toBe('4146.75');
    await leaveReceipt(page);
    await expect(page.getByText('4,146.75')).toBeVisible();
    const asked = await sandbox.requests(`${path}/inquiry`);
    expect(asked.map(({secrets}) => secrets.customer_id)).toEqual(['000', '5', '123', '123456789', '123456789']);
    // The wrong PIN, the changed bill and the payment; a fourth would mean that something was sent
    // twice.
    expect(await sandbox.requests(`${path}/confirm`)).toHaveLength(3);
  });
}

test('the menu follows the server: a closed biller says why, and unknown billers are left out', async ({
  page,
  sandbox,
}) => {
  const biller = {isActive: true, reasonTH: 'ปิด', reasonEN: 'Back at six', service: []};
  // An unknown code, an empty entry and a closed biller stand among the usual ones. Only MEA and
  // PEA may be left, in the order of the list.
  const list = [{...biller, code: 'WATER'}, {...biller, code: 'MEA'}, null, {...biller, code: 'PEA', isActive: false}];
  await sandbox.answer(BILLS, {body: {res_code: '0000', res_desc: '', list_billpay: list}});
  await openBills(page);
  // The pattern also matches AIS and WATER, so that a tile too many would show up in the
  // comparison.
  const tiles = page.getByRole('button').filter({hasText: /^.?EA$|^AIS$|^WATER$/});
  await expect(tiles).toHaveText(['MEA', 'PEA']);
  await button(page, 'PEA').click();
  await expect(button(page, 'Next')).toBeDisabled();
  await closeAlert(page, 'Back at six');
  await expect(button(page, 'PEA')).toBeVisible();

  // As a notification opens it.
  await openScene(page, 'BillPaymentPEAMain');
  await closeAlert(page, 'Back at six');
  await openScene(page, 'BillPaymentMEAMain');
  await expect(button(page, 'Next')).toBeEnabled();
});

test('while the list of billers is refused, bills of the bank can be paid', async ({page, sandbox}) => {
  await logIn(page);
  // Refused only after the login, so that the refusal meets the menu and nothing before it.
  await sandbox.answer(BILLS, {body: {res_code: '9999', res_desc: 'No list today'}});
  await openScene(page, 'billPay');
  await closeAlert(page, 'No list today');
  await button(page, 'Bravik bills').click();
  await expect(reference(page)).toBeVisible();
});

test('without the service only bills of the bank can be paid, and a notification leads past the menu', async ({
  page,
  sandbox,
}) => {
  // The switch comes with the answer to the login, so it has to be set before `openBills`.
  await sandbox.answer('/mobile/authen/login', {fields: {activation_billpayment: false}});
  await openBills(page);
  await expect(button(page, 'AIS')).toBeDisabled();
  await expect(button(page, 'Metropolitan Electricity Authority')).toBeDisabled();
  await dispatch(page, 'NOTIFICATION_ACTIONS', {actions: 'MENU_LIST_REQUEST_TO_PAY_WAIT'});
  await expect(page.getByText('MALEE DEE')).toBeVisible();
  await dispatch(page, 'NOTIFICATION_ACTIONS', {actions: 'MENU_BRAVIK_MAIN'});
  await expect(reference(page)).toBeVisible();
  // Back leads to the page on which the notification arrived, and not to the menu that it went
  // past.
  await pressBack(page);
  await expect(page.getByText('MALEE DEE')).toBeVisible();
});

test('a bill of the bank is scanned or picked from the favourites, and its reference is checked', async ({
  page,
  context,
  sandbox,
}) => {
  await context.grantPermissions(['camera']);
  await sandbox.answer('/mobile/transaction/biller', {fields: {biller_id: '123456789012345'}});
  await openBills(page);
  await button(page, 'Bravik bills').click();
  const confirm = button(page, 'Confirm');
  // Differs only in its last digit from the reference that is accepted further down.
  await reference(page).fill('1234567890121');
  await expect(page.getByRole('alert')).toHaveText('ref 1 is invalid');
  // Just 0.01 above the balance. The amount is complained of first; once it is right, the
  // reference still keeps the form from being sent, so no inquiry is made.
  await page.getByLabel('Amount (THB)').fill('5000.01');
  await confirm.click();
  await closeAlert(page, 'Your balance is not enough. Make a list.');
  await page.getByLabel('Amount (THB)').fill('5000');
  await confirm.click();
  await expect(page.getByRole('alert')).toHaveText('ref 1 is invalid');
  expect(await sandbox.requests(`${BILLS}/inquiry`)).toEqual([]);

  // Saved with a space and a hyphen, which must be gone when the number reaches the field.
  const house = {id: 3, favoriteName: 'ผ่อนบ้าน', favoriteNumber: '12000 4567-8000', typeId: 3};
  await sandbox.change(MOBILE_NO, {favourites: [house]});
  await button(page, 'Favorite').click();
  await page.getByRole('listitem').filter({hasText: 'ผ่อนบ้าน'}).getByRole('button').click();
  await expect(reference(page)).toHaveValue('1200045678000');
  // Emptied, so that the value after the scan can only come from the code.
  await reference(page).fill('');

  await button(page, 'Scan').click();
  await expect(reference(page)).toHaveValue('1234567890122');
  await confirm.click();
  await expect(page.getByRole('dialog').getByText('5,000.00 Baht')).toBeVisible();
  // The question has a "Confirm" of its own above that of the form, hence the last one.
  await confirm.last().click();
  await enterDigits(page, PIN);
  await button(page, 'Add to Favorite').click();
  const added = async () => (await sandbox.requests('/mobile/user/favorite/add')).map(({body}) => body);
  await expect.poll(added).toMatchObject([{favorite_wallet: '1234567890122', favorite_type: '3'}]);
  // The biller is the one the sandbox named at the start. The second reference is '00', although
  // the code carries 77.
  const [asked] = await sandbox.requests(`${BILLS}/inquiry`);
  expect(asked?.body).toMatchObject({
    biller_id: '123456789012345',
    ref_no1: '1234567890122',
    ref_no2: '00',
    amount: '5000.00',
    bill_type: 'LOAN_BRAVIK',
  });
});

test('a scanned biller is paid for the reference that came with it, and for no other', async ({
  page,
  context,
  sandbox,
}) => {
  // Each pair is the number as it is sent and as it is shown, the same 15 digits parted by
  // hyphens.
  const bank = ['099400016545000', '099-40-0-01654500-0'] as const;
  const company = ['099999999999900', '099-99-9-99999990-0'] as const;
  await context.grantPermissions(['notifications']);
  // Refused twice and then answered as usual: the first "Confirm" ends in the alert, and a later
  // one goes through.
  await sandbox.answer('/mobile/transaction/biller', {body: {res_code: '9100', res_desc: 'Nobody knows'}, times: 2});
  await openBills(page);
  await button(page, 'Bravik bills').click();

  // The picture also holds a link, so the bill has to be picked out of two codes. Its biller is
  // the company, not the bank.
  const scan = async (ref: string) => {
    await openScene(page, 'BillPayBravikScan');
    await choosePicture(page, await codesPicture([LINK, `|${company[0]}\n${ref}\n77\n85000`]));
    await expect(reference(page)).toHaveValue(ref);
  };
  // Checks the payee both in the question and in the latest inquiry. It leaves the question open,
  // so the caller has to go back or confirm.
  const expectPayee = async ([biller_id, shown]: readonly [string, string], ref_no1: string) => {
    await page.getByLabel('Amount (THB)').fill('850');
    await button(page, 'Confirm').click();
    await expect(page.getByRole('dialog')).toContainText(shown);
    const asked = await sandbox.requests(`${BILLS}/inquiry`);
    expect(asked.at(-1)?.body).toMatchObject({biller_id, ref_no1, amount: '850.00'});
  };

  // The scanned reference is refused. Once another has been typed in its place, the company no
  // longer counts and the bank is paid.
  await scan('1234567890129');
  await expect(page.getByRole('alert')).toBeVisible();
  await reference(page).fill('1234567890122');
  await page.getByLabel('Amount (THB)').fill('850');
  await button(page, 'Confirm').click();
  await closeAlert(page, 'Nobody knows');
  await expectPayee(bank, '1234567890122');
  await pressBack(page);

  await scan('1234567890122');
  await expectPayee(company, '1234567890122');
  await pressBack(page);
  // A favourite belongs to the bank, so choosing one must drop the company scanned just before.
  await button(page, 'Favorite').click();
  await page.getByRole('listitem').filter({hasText: 'ผ่อนบ้าน'}).getByRole('button').click();
  await expectPayee(bank, '1200045678000');
  await pressBack(page);

  await scan('1234567890122');
  await expectPayee(company, '1234567890122');
  await button(page, 'Confirm').last().click();
  await pressBack(page);
  // The same digits as scanned, but typed: they alone must not bring the company back.
  await reference(page).fill('1234567890122');
  await expectPayee(bank, '1234567890122');
  await button(page, 'Confirm').last().click();
  await enterDigits(page, PIN);
  await expect(page.getByText(bank[1])).toBeVisible();
  await expect(button(page, 'Add to Favorite')).toBeVisible();

  // A favourite would pay the bank by this company's reference.
  await button(page, 'Go to Main').click();
  await button(page, 'Payment/ Mobile Top-up').click();
  await button(page, 'Bravik bills').click();
  await scan('1234567890122');
  await expectPayee(company, '1234567890122');
  await button(page, 'Confirm').last().click();
  await enterDigits(page, PIN);
  await expect(page.getByText(company[1])).toBeVisible();
  await expect(button(page, 'Go to Main')).toBeVisible();
  await expect(button(page, 'Add to Favorite')).toBeHidden();
});

test('codes on paper fill in the number, and others are refused', async ({page, context, sandbox}) => {
  await context.grantPermissions(['notifications']);
  await openBills(page);
  // From a bar code of 16 digits PEA takes the first 12, from the second line of a QR code all 13.
  // MEA takes the first 9 of 12.
  for (const [authority, code, format, number] of [
    ['PEA', '1234567890123456', 'Code128', '123456789012'],
    ['PEA', 'bill\n1234567890123', 'QRCode', '1234567890123'],
    ['MEA', 'bill\n123456789012', 'QRCode', '123456789'],
  ] as const) {
    await button(page, authority).click();
    await openScene(page, `BillPayment${authority}Scan`);
    // First a code without a number, to show that the refusal names the kind of code and leaves
    // the field empty.
    await choosePicture(page, await codePicture('no number', format));
    await closeAlert(page, `${format === 'QRCode' ? 'QR' : 'Bar'} code Invalided`);
    await expect(customer(page)).toHaveValue('');
    await openScene(page, `BillPayment${authority}Scan`);
    await choosePicture(page, await codePicture(code, format));
    await expect(customer(page)).toHaveValue(number);
    await button(page, 'Next').click();
    await expect(button(page, 'Confirm Bill Pay')).toBeVisible();
    const asked = await sandbox.requests(`${BILLS}/${authority.toLowerCase()}/inquiry`);
    expect(asked.at(-1)?.secrets).toMatchObject({customer_id: number});
    await pressBack(page);
    // The number is gone after the way back, so the next round can't pass on what this one has
    // left.
    await expect(customer(page)).toHaveValue('');
    await pressBack(page);
  }
  await button(page, 'Bravik bills').click();
  await openScene(page, 'BillPayBravikScan');
  // The digits would be a valid reference, but here a bar code is refused whatever it says.
  await choosePicture(page, await codePicture('1234567890122', 'Code128'));
  await closeAlert(page, 'ไม่รองรับ');
  await expect(reference(page)).toHaveValue('');
});

test('of the codes on a bill its own counts, and a link is told only where it stands alone', async ({
  page,
  context,
  launchOptions,
}) => {
  await context.grantPermissions(['camera']);
  await openBills(page);
  // Each row pairs a link with a bill's own code, which must win: for PEA a bar code beside the QR
  // code, for the others a second QR code.
  for (const [biller, scanner, codes, field, number, refusal] of [
    ['PEA', 'BillPaymentPEAScan', {QRCode: LINK, Code128: '1234567890'}, customer, '1234567890', 'QR code Invalided'],
    ['MEA', 'BillPaymentMEAScan', {QRCode: [LINK, 'bill\n123456789012']}, customer, '123456789', 'QR code Invalided'],
    ['Bravik bills', 'BillPayBravikScan', {QRCode: [LINK, BILL]}, reference, '1234567890122', 'ไม่รองรับ'],
  ] as const) {
    await button(page, biller).click();
    await showToCamera(launchOptions, codes);
    await openScene(page, scanner);
    await expect(field(page)).toHaveValue(number);
    // It is filled in before the scanner goes.
    await expect.poll(() => scene(page)).not.toBe(scanner);
    await showToCamera(launchOptions, {QRCode: LINK});
    await openScene(page, scanner);
    await closeAlert(page, refusal);
    // Going back too early would close the scanner instead of the biller's page.
    await expect.poll(() => scene(page)).not.toBe(scanner);
    await pressBack(page);
  }
  // Puts back what the file's other tests expect the camera to see.
  await showToCamera(launchOptions, {QRCode: BILL});
});

test('a summary that goes on below its button is shaded there until its end is reached', async ({page}) => {
  await openBills(page);
  await button(page, 'PEA').click();
  await customer(page).fill('123456789');
  await button(page, 'Next').click();
  // The upper edge of the button, from which the strip below reaches 160 pixels up.
  const {y} = (await button(page, 'Confirm Bill Pay').boundingBox()) ?? {y: 0};
  await expectIdle(page);
  /** Of the empty margin, which looks the same wherever the page stands. */
  const edge = () => page.screenshot({clip: {x: 0, y: y - 160, width: 2, height: 160}});
  // Taken before any scrolling, while the summary still goes on below, and used as the pattern of
  // a shaded edge.
  const shaded = await edge();
  const isShaded = async () => shaded.equals(await edge());
  await page.mouse.move(180, 300);
  await page.mouse.wheel(0, 2000);
  await expect.poll(isShaded).toBe(false);
  // Below its last line is empty room, which nobody has to see.
  const lastLine = async () => (await page.getByText('Please verify').last().boundingBox())?.y ?? 0;
  const end = await lastLine();
  // Eight pixels back from the end hide only empty room, so the shade must stay away. After 50
  // more, 58 in all, text is covered again and the shade has to return.
  await page.mouse.wheel(0, -8);
  await expect.poll(lastLine).toBe(end + 8);
  expect(await isShaded()).toBe(false);
  await page.mouse.wheel(0, -50);
  await expect.poll(isShaded).toBe(true);
});
