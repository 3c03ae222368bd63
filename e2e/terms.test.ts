/*
 * Drives the pages on which terms and consents are answered, and checks the outcome by the
 * requests that the sandbox has recorded. Terms may stand between the login and the home page,
 * consents lie behind the Me tab and need the PIN, and some documents are opened straight by their
 * scene. Whatever the sandbox is told to answer is set before the step that asks for it.
 */
import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {openPinLogin, openScene} from './hooks';
import {button, enterDigits, logIn, openClient, PIN, pressBack, tab, tapTwice} from './steps';

/** Has not answered the new terms. */
const KANYA = '0888888888';
const ANSWER = '/mobile/user/terms';

const heading = (page: Page, text: string | RegExp) => page.getByRole('heading', {name: text, level: 1});
const dialog = (page: Page, message: string) => page.getByRole('alertdialog').filter({hasText: message});
const dismiss = (page: Page, message: string) => dialog(page, message).getByRole('button').click();

test('changed terms are answered one after the other before the wallet opens', async ({page, sandbox}) => {
  await openClient(page);
  await openPinLogin(page, KANYA);
  await enterDigits(page, PIN);
  await expect(heading(page, /แอปพลิเคชัน/)).toBeVisible();
  await button(page, 'Accept').click();
  await dismiss(page, 'Please accept Terms & Conditions');
  await page.getByRole('checkbox').click();
  // Accept without the tick was refused by the client itself, and the tick alone sends nothing.
  expect(await sandbox.requests(ANSWER)).toEqual([]);

  // With times: 1 this refusal is spent on the next Accept; the one after it gets the sandbox's
  // usual answer.
  await sandbox.answer(ANSWER, {body: {res_code: '9999', res_desc: 'The archive is closed'}, times: 1});
  await button(page, 'Accept').click();
  await dismiss(page, 'The archive is closed');
  await pressBack(page);
  await expect(heading(page, /แอปพลิเคชัน/)).toBeVisible();
  // Both clicks come before the client can react. A second request would show up as a second APP
  // answer in the list below.
  await tapTwice(button(page, 'Accept'));

  await expect(heading(page, /พร้อมเพย์/)).toBeVisible();
  await button(page, 'Deny').click();
  await expect(heading(page, /เปิดบัญชี/)).toBeVisible();
  await button(page, 'Accept').click();
  await expect(tab(page, 'Home')).toBeVisible();

  const answer = (term_type: string, term_accept: number) => ({
    term_type,
    term_type_name: '',
    term_version: '1.0',
    term_accept,
  });
  // Drops the first request, the one refused with 9999. What remains must be exactly three answers
  // in the order of the pages, Deny counting as 0.
  const [, ...answers] = await sandbox.requests(ANSWER);
  expect(answers.map(({body}) => body)).toEqual([answer('APP', 1), answer('PROMPTPAY', 0), answer('USER', 1)]);
});

test('terms that do not load can be left by signing out alone', async ({page, sandbox}) => {
  // Has to be set before the login, because the terms are loaded right after it.
  await sandbox.answer('/mobile/terms/app', {status: 500});
  await openClient(page);
  await openPinLogin(page, KANYA);
  await enterDigits(page, PIN);
  await button(page, 'Go back').click();
  await dialog(page, 'Do You want to logout').getByRole('button', {name: 'Accept'}).click();
  await expect(page.locator('body')).toBeEmpty();
  expect(await sandbox.requests(ANSWER)).toEqual([]);
});

test('a consent is given with the PIN, and a refused PIN leaves it as it was', async ({page, sandbox}) => {
  await logIn(page);
  await tab(page, 'Me').click();
  await button(page, 'Manage personal information').click();
  const row = button(page, '2. ความยินยอมรับข่าวสารและข้อเสนอ');
  await button(page, '1. นโยบายความเป็นส่วนตัว').click();
  await expect(page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
  // A document that is only to be read has no switch, unlike the consent in the second row.
  await expect(page.getByRole('switch')).toBeHidden();
  await pressBack(page);
  await row.click();
  const consent = page.getByRole('switch', {name: 'ความยินยอมรับข่าวสารและข้อเสนอ'});
  await expect(consent).toBeEnabled();
  await consent.click();
  // The click on the switch only asks; closing this dialog leads to the PIN pad.
  await dismiss(page, 'Confirm Activateความยินยอม');

  await enterDigits(page, '000000');
  await dismiss(page, 'The PIN is incorrect');
  await expect(page.getByRole('alert')).toHaveText('The PIN is incorrect');
  await pressBack(page);
  await expect(consent).not.toBeChecked();

  await consent.click();
  await dismiss(page, 'Confirm Activateความยินยอม');
  await enterDigits(page, PIN);
  await expect(consent).toBeChecked();
  // Skips the first request to this path, so the second must be the one with the right PIN. The
  // sandbox lists the PIN apart from the body.
  const [, update] = await sandbox.requests('/mobile/dataconsent/MARKETING');
  expect(update).toMatchObject({method: 'PATCH', body: {version: '1.0', is_accept: true}, secrets: {pin_code: PIN}});

  // The list is asked for anew and tells the new state.
  await pressBack(page);
  await row.click();
  await expect(consent).toBeChecked();
  // The consent is given now, so the same switch asks for the opposite: Close instead of Activate.
  await consent.click();
  await expect(dialog(page, 'Confirm Closeความยินยอม')).toBeVisible();
});

test('a consent that can not be read can not be given', async ({page, sandbox}) => {
  await logIn(page);
  await sandbox.answer('/mobile/terms/marketing', {status: 500});
  const document = {label: 'News', groupName: 'MARKETING', version: '1.0', url: '/mobile/terms/marketing'};
  await openScene(page, 'termconAndDataconsentView', {...document, typed: 'DATA_CONSENT', isAccept: false});
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(page.getByRole('switch')).toBeDisabled();
});

test('documents that no page leads to record their answers', async ({page, sandbox}) => {
  const pages = ['TERM_CON', 'DATA_CONSENT'].map(type => ({
    type,
    title: type,
    groupName: `${type} GROUP`,
    version: '3',
    url: '/mobile/terms/app',
  }));
  await sandbox.answer('/mobile/authen/login', {fields: {force_term_cons: pages}});
  await logIn(page);
  await openScene(page, 'forceUpdateVersionApp');
  await button(page, 'Confirm').click();
  await button(page, 'Not Accept').click();
  await expect(tab(page, 'Home')).toBeVisible();
  // An array has to match in length too: two documents, two answers. Confirm is recorded as 1, Not
  // Accept as 0.
  expect((await sandbox.requests(ANSWER)).map(({body}) => body)).toMatchObject([
    {term_type: 'TERM_CON GROUP', term_type_name: 'TERM_CON', term_version: '3', term_accept: 1},
    {term_type: 'DATA_CONSENT GROUP', term_accept: 0},
  ]);

  await openScene(page, 'TermandConditionCashcard');
  await button(page, 'Next').click();
  await dismiss(page, 'please accept terms and conditions');
  await page.getByRole('checkbox').click();
  await button(page, 'Next').click();
  await expect(tab(page, 'Home').last()).toBeVisible();
  const [agreement] = await sandbox.requests('/api/v1/wallet/term_con/agree');
  // This page answers for the cash card alone; the other three flags go out as false.
  expect(agreement?.body).toEqual({term_app: false, term_user: false, term_promptpay: false, term_cashcard: true});
});
