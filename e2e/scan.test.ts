import {cameraSees} from './camera';
import {expect, test} from './fixtures';
import {button, enterDigits, logIn, MOBILE_NO, PIN} from './steps';

const MALEE = '0898765432';
const WALLET = '00020101021229390016A000000677010111031599900000000001753037645406250.005802TH5909MALEE DEE6304DE04';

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
  expect(await Promise.all([MOBILE_NO, MALEE].map(sandbox.balance))).toEqual(['4750.00', '1500.50']);
});
