/*
 * Puts codes before a faked camera, or into a chosen picture, and follows them from the Scan
 * button to the transfer form, or to the alert that takes its place. WALLET is in view from the
 * start. A test that needs another view swaps it with `showToCamera` and ends by putting WALLET
 * back, so that the next test finds the view it counts on. Which code was read shows in the
 * amount: 250.00 stands for WALLET and 99.00 for OTHER.
 */
import {cameraSees, showToCamera, watchCamera} from './camera';
import {choosePicture, codesPicture} from './codes';
import {expect, test} from './fixtures';
import {readState, scene} from './hooks';
import {button, closeAlert, enterDigits, holdAnswers, logIn, MOBILE_NO, PIN, pressBack} from './steps';

const MALEE = '0898765432';
const WALLET = '00020101021229390016A000000677010111031599900000000001753037645406250.005802TH5909MALEE DEE6304DE04';
const OTHER = '00020101021229390016A00000067701011103159990000000000175303764540599.005802TH5909MALEE DEE6304C096';
const LINK = 'https://www.example.com/menu';

test.use(cameraSees(WALLET));

test('a code before the camera is paid', async ({page, context, sandbox}) => {
  await context.grantPermissions(['camera']);
  await logIn(page);
  await button(page, 'Scan').click();
  await expect(page.getByRole('textbox', {name: 'Wallet number, Phone number'})).toHaveValue('999000000000017');
  await expect(page.getByRole('textbox', {name: 'Amount (THB)'})).toHaveValue('250.00');
  await button(page, 'Transfer').click();
  await button(page, 'Confirm').click();
  await enterDigits(page, PIN);
  await expect(page.getByText('Transfer Complete')).toBeVisible();
  // Both sides of the one payment count: 5000.00 less 250.00 for the payer, and 250.00 more for
  // Malee. `balance` goes to `map` without its object, so it has to work detached from `sandbox`.
  expect(await Promise.all([MOBILE_NO, MALEE].map(sandbox.balance))).toEqual(['4750.00', '1500.50']);
});

test('a barcode beside the code is none to pay; back from the payment, another code is read, not the same', async ({
  page,
  context,
  launchOptions,
}) => {
  await showToCamera(launchOptions, {Code128: '123456789012', QRCode: WALLET});
  await context.grantPermissions(['camera']);
  await logIn(page);
  await button(page, 'Scan').click();
  const amount = page.getByRole('textbox', {name: 'Amount (THB)'});
  await expect(amount).toHaveValue('250.00');
  // The camera is off for longer than a code has to be out of sight.
  await page.clock.fastForward(5000);
  // WALLET is still in view when the scanner comes back. Were it read again, the form would show
  // 250.00 and the wait for 99.00 would fail.
  await pressBack(page);
  await watchCamera(page);
  await showToCamera(launchOptions, {QRCode: OTHER});
  await expect(amount).toHaveValue('99.00');
  await showToCamera(launchOptions, {QRCode: WALLET});
});

test('of the codes in a picture the one to pay counts, and a link is told only where it stands alone', async ({
  page,
  context,
  launchOptions,
}) => {
  await context.grantPermissions(['camera']);
  await logIn(page);
  for (const codes of [
    [LINK, WALLET],
    [WALLET, LINK],
    [WALLET, OTHER],
  ]) {
    // The codes of a row share one view. A link may stand before or after the wallet, and of two
    // wallets the first one counts, since 99.00 would be the second's.
    await showToCamera(launchOptions, {QRCode: codes});
    await button(page, 'Scan').click();
    await expect(page.getByRole('textbox', {name: 'Amount (THB)'})).toHaveValue('250.00');
    // The first step back leads from the form to the scanner, where the same codes are still in
    // view and the link must raise no alert. The second one leads home, where the next round finds
    // its Scan button.
    await pressBack(page);
    await watchCamera(page);
    await expect(page.getByRole('alertdialog')).toBeHidden();
    await pressBack(page);
  }
  await showToCamera(launchOptions, {QRCode: LINK});
  await button(page, 'Scan').click();
  await closeAlert(page, 'Data not found.');
  await expect(button(page, 'Scan')).toBeVisible();
  await showToCamera(launchOptions, {QRCode: WALLET});
});

test("an answer slower than the camera still tells which wallets are the service's own", async ({page, context}) => {
  await context.grantPermissions(['camera']);
  await logIn(page);
  // Held back until the form is open, so that the code is surely read before the prefixes are
  // known.
  const release = await holdAnswers(page, '/mobile/transaction/prefix');
  await button(page, 'Scan').click();
  await expect.poll(() => scene(page)).toBe('TransferScanPromptPayMain');
  release();
  // Polled, because the answer reaches the store some time after its release.
  await expect.poll(async () => JSON.parse(await readState(page)).authen.prefixes).toBe('999000');
});

test('a picture can be chosen before the service has told which wallets are its own; of its codes the one to pay counts', async ({
  page,
  context,
  launchOptions,
}) => {
  // With nothing before the camera, the amount can come from the picture alone.
  await showToCamera(launchOptions, {});
  await context.grantPermissions(['camera']);
  await logIn(page);
  const release = await holdAnswers(page, '/mobile/transaction/prefix');
  await button(page, 'Scan').click();
  await choosePicture(page, await codesPicture([LINK, WALLET]));
  await expect(page.getByRole('textbox', {name: 'Amount (THB)'})).toHaveValue('250.00');
  release();
  await showToCamera(launchOptions, {QRCode: WALLET});
});

test('who has refused the camera is told what scanning needs', async ({page, context}) => {
  // Granting some other permission makes the browser refuse the camera outright, where it would
  // otherwise ask.
  await context.grantPermissions(['notifications']);
  await logIn(page);
  await button(page, 'Scan').click();
  const needed = 'Please allow access to camera by going to setting and enable camera';
  await closeAlert(page, `Velune Would Like to Access the camera${needed}`);
});
