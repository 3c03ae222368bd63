/*
 * Drives the client in a browser through changing a known PIN, replacing a forgotten one, and
 * reaching the contact page from the login. The tests act through the helpers of steps, while the
 * sandbox fixture stands in for the server, recording requests by path and giving the answers that
 * a test orders. Most steps are therefore checked twice, by what the page shows and by what the
 * sandbox received or stored. The order within a test matters, since an answer must be ordered or
 * held before the digit or button that sends its request.
 */
import {expect, test} from './fixtures';
import {openScene, readState} from './hooks';
import {
  button,
  enterDigits,
  enterMobileNo,
  holdAnswers,
  MOBILE_NO,
  openClient,
  PIN,
  pressBack,
  tab,
  tapTwice,
} from './steps';

/**
 * Six digits that are neither a run nor all alike, because the client refuses those before it asks
 * for a confirmation.
 */
const NEW_PIN = '258014';

test('a client that was started for it changes the PIN', async ({page, sandbox}) => {
  await openClient(page, '?StartupType=004');
  await enterMobileNo(page);
  await enterDigits(page, PIN);

  const current = page.getByText('Enter your current PIN');
  await expect(current).toBeVisible();
  await enterDigits(page, '000000');
  await expect(page.getByRole('alert')).toHaveText('The PIN is incorrect');
  // Five digits are typed and the sixth is tapped twice, so the second tap lands when the entry is
  // already complete.
  await enterDigits(page, PIN.slice(0, 5));
  await tapTwice(button(page, PIN.slice(5)));
  await expect(page.getByText('Create Pin')).toBeVisible();
  // One request is for 000000 and one for the right PIN. A third would mean that the double tap
  // had sent the PIN twice.
  expect(await sandbox.requests('POST /mobile/user/pin')).toHaveLength(2);

  // Whoever gives up leaves no PIN behind.
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await expect(current).toBeHidden();
  expect(await readState(page)).not.toContain(PIN);

  await openScene(page, 'ChangePIN');
  await enterDigits(page, PIN);
  await expect(page.getByText('Create Pin')).toBeVisible();
  // The refusal keeps the page where it is, so the next six digits count as a fresh first entry.
  await enterDigits(page, '111111');
  await expect(page.getByRole('alert')).toHaveText('You cannot create PIN as sequence or same digits');
  await enterDigits(page, NEW_PIN);
  await expect(page.getByText('Confirm Pin')).toBeVisible();
  await enterDigits(page, NEW_PIN);

  await expect(tab(page, 'Home')).toBeVisible();
  expect((await sandbox.user(MOBILE_NO)).pin).toBe(NEW_PIN);
  expect(await readState(page)).not.toContain(NEW_PIN);
  // With the change the session is over.
  await openScene(page, 'fotgotPINMain');
  await expect(page.getByText('E-mail : help@example.com')).toBeVisible();
  const [request] = await sandbox.requests('/mobile/support/contact');
  expect(request?.headers['x-access-token']).toBe('');
});

test('a forgotten PIN is replaced', async ({page, sandbox}) => {
  await openClient(page);
  await enterMobileNo(page, '0855555555');
  await button(page, 'OK').click();

  // The answer is held before the sixth digit is typed, because that digit sends the request.
  // Everything up to answer() happens while the client is still waiting.
  const answer = await holdAnswers(page, '/api/v1/wallet/verify_otp/forgot_pin');
  await enterDigits(page, '12345');
  await tapTwice(button(page, '6'));
  await expect(page.getByRole('img', {name: '0 / 6'})).toBeVisible();
  // A dispatched event reaches the button even if it is disabled or covered, where an ordinary
  // click would wait for it to become usable.
  await button(page, 'Resend OTP').dispatchEvent('click');
  await pressBack(page);
  answer();
  await expect(page.getByText('Create PIN')).toBeVisible();
  // The double tap made one request, and neither the resend nor the step back had any effect while
  // that one was under way.
  expect(await sandbox.requests('/api/v1/wallet/verify_otp/forgot_pin')).toHaveLength(1);
  expect(await sandbox.requests('/api/v1/wallet/resend_otp/forgot_pin')).toHaveLength(0);

  await enterDigits(page, NEW_PIN);
  await expect(page.getByText('Confirm PIN')).toBeVisible();
  // Without a session there is none to end.
  const refusal = {res_code: '0301', res_desc: 'Please try again later'};
  // Refuses the change once. The first entry is kept, so repeating the confirmation alone is
  // enough to finish.
  await sandbox.answer('/api/v1/wallet/forgot/change_pin/new', {body: refusal, times: 1});
  await enterDigits(page, NEW_PIN);
  await expect(page.getByRole('alert')).toHaveText(refusal.res_desc);
  await enterDigits(page, NEW_PIN);
  await expect(page.getByText('Create new pin success')).toBeVisible();
  expect(await readState(page)).not.toContain(NEW_PIN);

  await pressBack(page);
  await button(page, 'Login').click();
  // Logging in with the new PIN shows that the server took it over, which the success page alone
  // would not prove.
  await enterMobileNo(page, '0855555555');
  await enterDigits(page, NEW_PIN);
  await expect(page.getByText('SOMSAK LUEMRAHAT')).toBeVisible();
});

test('whoever has forgotten the PIN finds the customer service', async ({page, sandbox}) => {
  await openClient(page);
  await enterMobileNo(page);
  await sandbox.answer('/mobile/support/contact', {body: {res_code: '9999', res_desc: 'Not now'}, times: 1});
  await button(page, 'Forgot PIN').click();
  await expect(page.getByRole('alert')).toHaveText('Not now');
  await button(page, 'Back').click();
  await button(page, 'Forgot PIN').click();
  await expect(page.getByText('E-mail : help@example.com')).toBeVisible();
  await page.getByRole('button', {name: 'Tel : 021234567'}).click();
  await page.getByRole('alertdialog', {name: 'Please Call 021234567'}).getByRole('button', {name: 'Cancel'}).click();
  // One request for each press of the button: a refused answer is not kept, and the second visit
  // asks again.
  expect(await sandbox.requests('/mobile/support/contact')).toHaveLength(2);
  await button(page, 'LOGIN').click();
  await expect(button(page, 'SIGN UP')).toBeVisible();
});
