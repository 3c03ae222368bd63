/*
 * Takes fingerprint login through its whole life in one test: offered at the start, switched on,
 * used for a login, switched off and gone after a restart. The buttons Right finger and Wrong
 * finger stand in for the sensor. The steps build on each other, since what one of them leaves on
 * the device and in the sandbox is what the next restart finds.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openScene} from './hooks';
import {button, closeAlert, enterDigits, enterMobileNo, openClient, PIN, pressBack, restartClient} from './steps';

const settings = (page: Page, change: 'enable' | 'disable') =>
  page.getByText(`Touch your finger to ${change}`, {exact: true});

test('a user switches fingerprint login on and off by finger', async ({page, sandbox}) => {
  const requests = async (operation: string) =>
    (await sandbox.requests(`/mobile/fingerprint/${operation}`)).map(({body}) => body);

  await openClient(page, '?StartupType=005');
  await enterMobileNo(page);
  await enterDigits(page, PIN);
  await expect(button(page, 'Right finger')).toBeVisible();
  // Leaving the scene must also end its wait for a finger, or the button would still be there on
  // home.
  await openScene(page, 'main', {type: 'reset'});
  await expect(button(page, 'Right finger')).toBeHidden();

  await openScene(page, 'settingsFingerprint');
  await expect(page.getByText('Touch to enable')).toBeVisible();
  // What waits below an alert stays as it is.
  for (const _ of [1, 2]) await pressBack(page);
  await expect(page.getByText('Touch to enable')).toBeVisible();
  await button(page, 'Wrong finger').click();
  await button(page, 'Cancel').click();
  await expect(settings(page, 'enable')).toBeVisible();
  // Going back, a wrong finger and Cancel have sent nothing to the server.
  expect(await requests('authen')).toEqual([]);

  // One refusal leaves the setting off, and the same two steps succeed when they are repeated.
  await sandbox.answer('/mobile/fingerprint/authen', {body: {res_code: '9999', res_desc: 'Not today'}, times: 1});
  await settings(page, 'enable').click();
  await button(page, 'Right finger').click();
  await closeAlert(page, 'Not today');
  await settings(page, 'enable').click();
  await button(page, 'Right finger').click();
  await expect(settings(page, 'disable')).toBeVisible();

  // The reply need not tell whether bills can be paid, and the client's own question may get no answer: it covers
  // nothing, and is asked again when somebody wants to pay one.
  await sandbox.answer('/mobile/fingerprint/login', {fields: {activation_billpayment: null}});
  await sandbox.answer('/mobile/user', {silence: true, times: 1});
  await restartClient(page);
  await button(page, 'Right finger').click();
  await expect(settings(page, 'disable')).toBeVisible();
  await openScene(page, 'main', {type: 'reset'});
  await expect.poll(() => sandbox.requests('/mobile/user')).toHaveLength(1);
  await sandbox.answer('/mobile/user', {body: {res_code: '9999', res_desc: 'Not now'}, times: 1});
  await button(page, 'Payment/ Mobile Top-up').click();
  await closeAlert(page, 'Not now');
  await expect(button(page, 'Bravik bills')).toBeEnabled();
  await pressBack(page);
  await button(page, 'Payment/ Mobile Top-up').click();
  await expect(button(page, 'AIS')).toBeEnabled();
  await openScene(page, 'settingsFingerprint');
  const [login] = await requests('login');
  // A login that the server no longer knows is as good as deleted, so this refusal still has to
  // switch the setting off.
  await sandbox.answer('/mobile/fingerprint/delete', {res_code: '0302', res_desc: 'Fingerprint login has expired'});
  await button(page, 'Right finger').click();
  await expect(settings(page, 'enable')).toBeVisible();
  // Deleting sends the very body that the fingerprint login sent, so both name the same
  // registration.
  expect(await requests('delete')).toEqual([login]);

  await restartClient(page);
  await expect(page.getByText('Enter your PIN code here')).toBeVisible();
  await expect(button(page, 'Right finger')).toBeHidden();
  await expect(button(page, 'Fingerprint')).toBeHidden();
});
