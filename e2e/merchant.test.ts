/*
 * Follows a merchant through the shop page, its QR code, the documents that must be answered
 * first, and the registration that turns a user into a merchant. The sandbox plays the server:
 * tests set an answer, press a button, and compare the page or the log of requests. The order of
 * requests matters most in the registration, where becoming a merchant and answering the terms are
 * two calls that can fail separately. The QR tests read the picture back into text.
 */
import type {Page} from '@playwright/test';
import {thaiDay} from '../sandbox/clock';
import {readCode} from './codes';
import {expect, test} from './fixtures';
import {openScene} from './hooks';
import {button, closeAlert, enterDigits, logIn, MOBILE_NO, PIN, pressBack, tab} from './steps';

const MERCHANT = '0866666666';

const openShop = async (page: Page) => {
  await logIn(page, {mobileNo: MERCHANT});
  await openScene(page, 'merchantMain');
  // The sum of the sandbox's two payments of the day, 185.00 + 75.00. Waiting for it means that
  // the list has arrived before a test goes on.
  await expect(page.getByText('THB 260.00')).toBeVisible();
};

test('a merchant reads the payments of a day, the receipt of one and the sums of the months', async ({
  page,
  sandbox,
}) => {
  await openShop(page);
  const payments = page.getByRole('listitem');
  // A list of patterns checks the number and the order of the rows as well as their texts.
  await expect(payments).toHaveText([/\+185\.00/, /\+75\.00/]);

  const invoice = {tax_invoice_header: 'Zendra', taxInvoiceId: 'INV1', quantity: 1, total: '1.07', fee: '0.07'};
  const view = {
    referenceNo: 'R1',
    payeeName: 'WANIDA SHOP',
    ref_no1: 'M1',
    net: '185.00',
    total: '185.00',
    tax_invoice: invoice,
  };
  // Refused first: the alert closes and the list must still be there to press.
  await sandbox.answer('/mobile/transaction/merchant/view', {res_code: '9100', res_desc: 'Not found'});
  await payments.first().getByRole('button').click();
  await closeAlert(page, 'Not found');
  for (const [fee, invoices] of [
    ['0.00', 0],
    ['1.07', 1],
  ] as const) {
    // Both rounds send the same invoice and differ in the fee alone. With 0.00 the invoice stays
    // out of the receipt; with 1.07 it appears once.
    await sandbox.answer('/mobile/transaction/merchant/view', {fields: {view: {...view, fee}}});
    await payments.first().getByRole('button').click();
    await expect(page.getByRole('heading', {name: 'Received payment success'})).toBeVisible();
    await expect(page.getByText(`${fee} Baht`)).toBeVisible();
    await expect(page.getByText('เลขที่เอกสาร : INV1')).toHaveCount(invoices);
    await pressBack(page);
  }

  await button(page, 'Statement').click();
  // Yesterday's payment stands in this month or in the last one.
  const months = thaiDay().endsWith('-01')
    ? [/Orvane185\.00Another bank75\.00Total260\.00/, /Orvane240\.00Another bank0\.00Total240\.00/]
    : [/Orvane425\.00Another bank75\.00Total500\.00/];
  // Where both days share a month, Orvane has 185 + 240 = 425, and with 75 from the other bank the
  // total is 500. On the first of a month they part into 260 and 240, the current month on top.
  await expect(payments).toHaveText(months);
});

test("a shop's QR code names the shop, and the amount that was entered", async ({page}) => {
  await openShop(page);
  const code = () => readCode(page.getByRole('img', {name: 'QR code'}));
  // Every part is a two-digit tag, a two-digit length and the value: 02, 09, M66666666 has nine
  // characters. A change of a value therefore needs its length changed too.
  const shop = '0115099400066666666' + '0209M66666666' + '0308T0000001' + '5303764';

  await button(page, 'My QR').click();
  await expect.poll(code).toContain(`${shop}5802TH`);
  await button(page, 'Specify amount').click();
  await enterDigits(page, '12.');
  await button(page, 'Generate QR Code').click();
  // The amount sits between the two parts that touched before: tag 54, length 02, value 12. The
  // point typed after 12 does not reach the code.
  await expect.poll(code).toContain(`${shop}5402125802TH`);
  // The page with the keys says it too, while it leaves.
  await expect(page.getByText('12.00 baht').first()).toBeVisible();

  await button(page, 'Done').click();
  await button(page, 'My QR').click();
  // Done drops the amount, so the page opens again without one.
  await expect(page.getByText('baht')).toBeHidden();
});

test('the shop opens once its documents are answered; a refused one is an answer, a missing tick is none', async ({
  page,
  sandbox,
}) => {
  const document = (id: number, type: string) => ({id, type, title: type, version: '2.0', url: '/mobile/terms/shop'});
  const data_consent = [document(1, 'DATA_CONSENT'), document(2, 'TERM_CON')];
  await logIn(page, {mobileNo: MERCHANT});
  await sandbox.answer('/mobile/dataconsent/merchant', {fields: {data_consent}});
  await tab(page, 'Merchant').click();
  // A step within the first document must not lead away from the second.
  const first = page.frameLocator('iframe').locator('body');
  await first.evaluate(() => location.assign('#chapter'));
  // Refusing counts as an answer: it is sent with accept 0 and leads on to the second document.
  await button(page, 'Not Accept').click();
  await expect(page.getByRole('heading', {name: 'TERM_CON'})).toBeVisible();
  await button(page, 'Accept').click();
  // Accept without the tick sends nothing, which is why the log below holds two answers and not
  // three.
  await closeAlert(page, 'Please accept Terms & Conditions');
  await page.getByRole('checkbox').click();
  await button(page, 'Accept').click();
  await expect(tab(page, 'Merchant')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, 'My QR')).toBeVisible();

  const answers = await sandbox.requests('PUT /mobile/user/merchant/terms');
  expect(answers.map(({body}) => body)).toEqual([
    {merchant_term_id: 1, merchant_term_version: '2.0', merchant_term_accept: 0},
    {merchant_term_id: 2, merchant_term_version: '2.0', merchant_term_accept: 1},
  ]);
  const [terms] = await sandbox.requests('GET /mobile/terms/shop');
  // The document gives a bare path; the client adds the token when it fetches the page.
  expect(terms?.query).toMatch(/^\?token=\w+$/);
});

test('whoever registers a shop becomes a merchant before answering its terms, confirms by PIN, and gets the tab', async ({
  page,
  sandbox,
}) => {
  await logIn(page);
  const [create, terms] = ['/mobile/user/merchant/create', '/mobile/user/merchant/terms'];
  // One object serves both calls, and each refuses once. The first Accept fails at create; the
  // second passes create and fails at terms; the third passes terms without calling create again.
  // That gives create, create, terms, terms.
  const refuse = {body: {res_code: '9100', res_desc: 'Not now'}, times: 1};
  await sandbox.answer(create, refuse);
  await sandbox.answer(terms, refuse);
  await tab(page, 'Me').click();
  await button(page, 'Register Merchant').click();
  await page.getByRole('checkbox').click();
  for (let refusals = 0; refusals < 2; refusals += 1) {
    await button(page, 'Accept').click();
    await closeAlert(page, 'Not now');
  }
  await button(page, 'Accept').click();
  const inPage = page.frameLocator('iframe[title="Register Merchant"]');
  await inPage.getByRole('button', {name: 'Confirm with PIN'}).click();
  // Taken from the whole log and filtered afterwards, because separate queries would lose the
  // order between the two paths.
  const sent = (await sandbox.requests()).map(({path}) => path).filter(path => [create, terms].includes(path));
  expect(sent).toEqual([create, create, terms, terms]);

  await enterDigits(page, PIN);
  await expect(inPage.getByText('Your shop is registered.')).toBeVisible();
  // The registration page still covers the bar here. After Close the Merchant tab can be pressed,
  // and its own document has to be accepted before the empty shop shows.
  await expect(tab(page, 'Merchant')).toBeHidden();
  await inPage.getByRole('button', {name: 'Close'}).click();
  await tab(page, 'Merchant').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Accept').click();
  await expect(page.getByText('No History')).toBeVisible();
});

test('whoever broke off after becoming a merchant goes on from the terms, though nobody becomes one twice', async ({
  page,
  sandbox,
}) => {
  await sandbox.change(MOBILE_NO, {isMerchant: true, isMerchantStatusMock: true});
  // Set without a limit, so create is refused however often it is called. The flow must take that
  // for this user as done and go on to the terms.
  await sandbox.answer('/mobile/user/merchant/create', {res_code: '9100', res_desc: 'You are one'});
  await logIn(page);
  await tab(page, 'Me').click();
  await button(page, 'Register Merchant').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Accept').click();
  await expect(page.locator('iframe[title="Register Merchant"]')).toBeVisible();
  // A single request shows that the refusal was not answered by trying again.
  expect(await sandbox.requests('/mobile/user/merchant/create')).toHaveLength(1);
});
