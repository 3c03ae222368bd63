/*
 * Opens two parts of the interface on their own by way of openControl: an older transfer form,
 * judged by its alerts and by the calls that told reports, and the dialog with a wallet's code,
 * judged by its text and by reading the code back.
 */
import {gallery, openControl, readCode, told} from './controls';
import {expect, test} from './fixtures';
import {button, closeAlert} from './steps';

test.use(gallery);

test('the older transfer form tells known refusals in its own words, and others as they come', async ({page}) => {
  await openControl(page, 'otherWallet');
  await page.getByLabel('Wallet number, Phone number').fill('999-00-0-66666666-6');
  await page.getByLabel('Amount (THB)').fill('1250.5');
  // The note picks the refusal here. Four codes get the form's own words, while 9100 shows the
  // text it came with.
  for (const [code, text] of [
    ['155', 'กรุณากรอกหมายเลขว็อลเล็ทหรือเบอร์มือถือและระบุจำนวนเงิน'],
    ['1041', 'หมายเลขว็อลเล็ทหรือเบอร์มือถือไม่ถูกต้อง'],
    ['X27', 'จำนวนเงินไม่ถูกต้อง'],
    ['1021', 'ยอดเงินของคุณไม่พอทำรายการ'],
    ['9100', 'Refused'],
  ] as const) {
    await page.getByLabel('Note').fill(code);
    await button(page, 'Transfer').click();
    await closeAlert(page, text);
  }
  await page.getByLabel('Note').fill('');
  await button(page, 'Transfer').click();
  // The refused tries may have left entries of their own, so the last two count.
  await expect
    .poll(async () => (await told(page)).slice(-2))
    .toEqual([['transfer', '999000666666666', '1250.5'], ['agreed']]);
});

test("a wallet's code shows whose it is, without the whole number, and a press closes it", async ({page}) => {
  await openControl(page, 'walletCode');
  const dialog = page.getByRole('dialog', {name: 'SOMCHAI JAIDEE'});
  await expect(dialog.getByText('Orvane : xxxxxxxxxxx6789')).toBeVisible();
  expect(await readCode(page, dialog)).toBe('PAY-1');
  await dialog.getByRole('button').click();
  await expect(dialog).toBeHidden();
});
