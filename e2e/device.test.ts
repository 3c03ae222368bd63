/*
 * Drives the one-time password and first-PIN scenes by tapping digits as a user does. Where a
 * refusal is wanted, the test sets the sandbox's answer for that path first, then takes the step
 * that sends the request. What the user sees is read from headings, alerts and dialogs, and what
 * was sent from the requests the sandbox has kept. The last test starts from a finished login and
 * looks for the next scene in the client's state.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openScene, readState} from './hooks';
import {button, enterDigits, enterMobileNo, logIn, openClient, PIN, tapTwice} from './steps';

const VERIFY = '/mobile/device/validate/otp/verify';
const RESEND = '/mobile/device/validate/otp/resend';
const NEW_PIN = '258014';

const dialog = (page: Page, message: string) => page.getByRole('alertdialog').filter({hasText: message});

/** Enters the number of somebody whose account is bound to another phone, or who is to prove it otherwise. */
async function enterMovedNumber(page: Page, mobileNo = '0844444444') {
  await openClient(page);
  await enterMobileNo(page, mobileNo);
  await button(page, 'OK').click();
}

test('an account moves to this phone by a one-time password', async ({page, sandbox}) => {
  await enterMovedNumber(page);
  await enterDigits(page, '000000');
  await expect(page.getByRole('alert')).toHaveText('OTP ไม่ถูกต้อง');

  await sandbox.answer(RESEND, {body: {res_code: '9999', res_desc: 'Please wait a minute'}, times: 1});
  await button(page, 'Resend OTP').click();
  await expect(page.getByRole('alert')).toHaveText('Please wait a minute');
  const hint = page.getByText('(ref. ');
  const former = await hint.innerText();
  // Two digits are left over when a new password is asked for, and they have to go with the old
  // one. Were 12 still there, four of the next five digits would fill the six places and 121234
  // would be sent.
  await enterDigits(page, '12');
  await button(page, 'Resend OTP').click();
  await expect(hint).not.toHaveText(former);
  await expect(page.getByRole('heading', {name: 'Verify Device'})).toBeVisible();

  await enterDigits(page, '12345');
  // The second tap on the last digit must not send the password again: 000000 and 123456 make two
  // requests in all.
  await tapTwice(button(page, '6'));
  await expect(page.getByRole('heading', {name: 'Enter PIN'})).toBeVisible();
  expect(await sandbox.requests(VERIFY)).toHaveLength(2);
  await enterDigits(page, PIN);
  await expect(page.getByText('NATTAYA YAIKHRUEANG')).toBeVisible();
});

for (const [what, mobileNo, path, heading, ask] of [
  ['wrong passwords', '0844444444', VERIFY, 'Login', (page: Page) => enterDigits(page, '123456')],
  ['new passwords', '0844444444', RESEND, 'Login', (page: Page) => button(page, 'Resend OTP').click()],
  [
    'new passwords for a forgotten PIN',
    '0855555555',
    '/api/v1/wallet/resend_otp/forgot_pin',
    'OTP',
    (page: Page) => button(page, 'Resend OTP').click(),
  ],
] as const)
  test(`after too many ${what} the customer service can be called`, async ({page, sandbox}) => {
    // A phone link can't be followed in a test, so a click made by script puts the link's address
    // into the title instead. This has to be set up before the client's page loads.
    await page.addInitScript(() => {
      HTMLAnchorElement.prototype.click = function () {
        document.title = this.href;
      };
    });
    await enterMovedNumber(page, mobileNo);
    await sandbox.answer(path, {res_code: '0247', res_desc: 'Please call us', tel: '+66 2 999 8888'});
    await ask(page);
    await expect(page.getByRole('alert')).toHaveText('Please call us');
    await dialog(page, 'Please call us').getByRole('button', {name: 'Call'}).click();
    // The spaces of +66 2 999 8888 are gone from the link.
    await expect(page).toHaveTitle('tel:+6629998888');
    await expect(page.getByRole('heading', {name: heading})).toBeVisible();
  });

test('refusals that end the road lead back to the landing', async ({page, sandbox}) => {
  const elsewhere = 'This account is used on other device. Please verify account again';
  await openClient(page);
  // Code 0406 brings up the client's own text although the server sends Not verified, while 0213
  // shows what the server sent.
  for (const [scene, path, res_code, message] of [
    ['loginDeviceVerify', VERIFY, '0406', elsewhere],
    ['loginDeviceVerify', VERIFY, '0213', 'Not verified'],
    ['loginPinAgentOTP', '/api/v1/wallet/verify_otp/agent', '0406', elsewhere],
  ] as const) {
    // In the second and third round this proves that the refusal before led back to the landing;
    // the check after the loop does the same for the last one.
    await expect(button(page, 'SIGN UP')).toBeVisible();
    await sandbox.answer(path, {res_code, res_desc: 'Not verified'});
    await openScene(page, scene);
    await enterDigits(page, '123456');
    await dialog(page, message).getByRole('button', {name: 'OK'}).click();
  }
  await expect(button(page, 'SIGN UP')).toBeVisible();
});

test('an agent chooses the first PIN', async ({page, sandbox}) => {
  await openClient(page);
  await enterMobileNo(page, '0822222222');
  await button(page, 'Resend OTP').click();
  await enterDigits(page, '123456');

  await expect(page.getByRole('heading', {name: 'Create PIN'})).toBeVisible();
  await enterDigits(page, '123456');
  await expect(page.getByRole('alert')).toHaveText('You cannot create PIN as sequence or same digits');
  await enterDigits(page, NEW_PIN.slice(0, 5));
  // 25801 is entered first so that the final 4 can be tapped twice; the extra tap must not keep
  // Confirm PIN from opening.
  await tapTwice(button(page, NEW_PIN.slice(5)));
  const confirm = page.getByRole('heading', {name: 'Confirm PIN'});
  await expect(confirm).toBeVisible();
  await button(page, 'Back').click();
  await expect(confirm).toBeHidden();
  await enterDigits(page, NEW_PIN);
  await expect(confirm).toBeVisible();
  // A mismatch asks for the confirmation alone again, so one more entry of the new PIN finishes
  // the scene.
  await enterDigits(page, PIN);
  await expect(page.getByRole('alert')).toHaveText('PIN is mismatch');
  await enterDigits(page, NEW_PIN);

  await expect(page.getByRole('heading', {name: 'Bravik Agent'})).toBeVisible();
  const created = await sandbox.requests('/api/v1/wallet/agent/create_pin');
  // One request in all: neither the refused sequence nor the mismatch has reached the server.
  expect(created.map(({body}) => body)).toEqual([{phone_no: '0822222222', pin_code: NEW_PIN}]);
  expect(await readState(page)).not.toContain(NEW_PIN);

  // The number of the first login serves the change of the PIN too.
  await openScene(page, 'ChangePIN');
  await enterDigits(page, NEW_PIN);
  await expect(page.getByText('Create Pin', {exact: true})).toBeVisible();
});

test('a slip that asks for the PIN first waits until it is accepted', async ({page}) => {
  await logIn(page);
  await openScene(page, 'loginPinPay');
  await enterDigits(page, '000000');
  await expect(page.getByRole('alert')).toHaveText('The PIN is incorrect');
  await enterDigits(page, PIN);
  await expect.poll(() => readState(page)).toContain('"sceneKey":"payToMerchantSlip"');
});
