/*
 * Drives the client in a browser and checks two things: that a start query decides where the login
 * ends, and that the settings scenes take effect. The name form is judged twice, on the screen and
 * by the requests the sandbox has recorded.
 */
import {expect, test} from './fixtures';
import {dispatch, openScene} from './hooks';
import {button, enterDigits, enterMobileNo, logIn, openClient, PIN} from './steps';

test('started for the bank account, the client leads there after the login', async ({page}) => {
  await openClient(page, '?StartupType=003');
  // Whatever starts the client anew leaves the host's wish as it is.
  await dispatch(page, 'STARTUP');
  await enterMobileNo(page);
  await enterDigits(page, PIN);
  await expect(page.getByRole('heading', {name: 'Account'})).toBeVisible();
  await expect(page.getByText('ผูกบัญชีธนาคาร')).toBeVisible();
});

test('language and name are changed on their pages', async ({page, sandbox}) => {
  await logIn(page);
  await openScene(page, 'profileSettingsLanguage');
  await page.getByRole('radio', {name: 'Thai'}).click();
  await expect(page.getByRole('heading', {name: 'ตั้งค่า'})).toBeVisible();
  // The labels are Thai by now, so English is looked up by its Thai name. Going back to it is
  // needed for the English labels below.
  await page.getByRole('radio', {name: 'อังกฤษ'}).click();

  await openScene(page, 'profileSettingsProfile', {toggle: true});
  const firstName = page.getByRole('textbox', {name: 'First Name (THAI)'});
  await expect(firstName).toBeFocused();
  await expect(page.getByRole('textbox', {name: 'Mobile Number'})).toHaveValue('081-234-xxxx');

  const edits = async () => (await sandbox.requests('/mobile/user')).filter(({method}) => method === 'PUT');
  await firstName.fill('');
  await button(page, 'SUBMIT').click();
  // An alert without text does not count, so exactly one message must be there.
  await expect(page.getByRole('alert').filter({hasText: /./})).toHaveCount(1);
  expect(await edits()).toEqual([]);

  await firstName.fill('สมหญิง');
  await button(page, 'SUBMIT').click();
  await page.getByRole('alertdialog').filter({hasText: 'Success'}).getByRole('button').click();
  await expect(firstName).toBeHidden();
  // The untouched last name goes along with the changed first name.
  expect((await edits()).map(({body}) => body)).toEqual([{first_name: 'สมหญิง', last_name: 'ใจดี'}]);
});
