import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {dispatch, openScene} from './hooks';
import {button, closeAlert, logIn, MOBILE_NO, pressBack, pullDown, tab, tapTwice} from './steps';

const LIST = '/mobile/user/favorite';

const cards = (page: Page) => page.getByRole('listitem');
const radio = (page: Page, name: string) => page.getByRole('radio', {name, exact: true});

async function openFavorites(page: Page) {
  await logIn(page);
  await dispatch(page, 'FAVORITE_REQUEST_LIST');
  await openScene(page, 'favorite');
  await expect(cards(page)).toHaveCount(5);
}

test('a favourite is added, renamed and deleted', async ({page, sandbox}) => {
  await openFavorites(page);
  await button(page, 'Add to favorites').click();
  const save = button(page, 'Save');
  await page.getByRole('button', {name: 'Please select favorites type'}).click();
  await radio(page, 'Orvane').click();
  await page.getByLabel('Name').fill('Uncle');
  // Pasted, since no more than 15 digits can be typed.
  await page.getByLabel('Wallet number, Phone number').fill('99900000000001700');
  await save.click();
  await expect(page.getByText('Wallet Number is invalid')).toBeVisible();

  await page.getByRole('button', {name: 'Orvane'}).click();
  await radio(page, 'Prompt Pay').click();
  await expect(page.getByLabel('Mobile Number')).toBeHidden();
  await page.getByRole('button', {name: 'Please select number type'}).click();
  await radio(page, 'Phone Number').click();
  await expect(save).toBeDisabled();
  await page.getByLabel('Mobile Number').fill('0866666666');
  await expect(page.getByLabel('Mobile Number')).toHaveValue('086-666-6666');

  await sandbox.answer(`${LIST}/add`, {body: {res_code: '9100', res_desc: 'Too many favourites'}, times: 1});
  await save.click();
  await closeAlert(page, 'Too many favourites');
  await tapTwice(save);
  await cards(page).filter({hasText: 'Uncle'}).getByRole('button').click();

  // Its name can't be taken away.
  await expect(save).toBeHidden();
  await page.getByLabel('Name').fill('');
  await save.click();
  await cards(page).filter({hasText: 'Uncle'}).getByRole('button').click();
  await page.getByLabel('Name').fill('Uncle Wan');
  await tapTwice(save);
  await cards(page).filter({hasText: 'Uncle Wan'}).getByRole('button').click();

  await button(page, 'Delete').click();
  await button(page, 'Cancel').click();
  await button(page, 'Delete').click();
  await button(page, 'Ok').click();
  await expect(cards(page)).toHaveCount(5);
  await expect(page.getByText('Uncle')).toBeHidden();

  const sent = async (path: string) => (await sandbox.requests(`${LIST}/${path}`)).map(({body}) => body);
  const added = {favorite_wallet: '0866666666', favorite_name: 'Uncle', wallet_id: '999000123456789', favorite_type: 2};
  expect(await sent('add')).toMatchObject([added, added]);
  expect(await sent('update')).toMatchObject([{favorite_name: 'Uncle'}, {favorite_name: 'Uncle Wan'}]);
  expect(await sent('delete')).toHaveLength(1);
});

test('a reference that was typed with dashes can be deleted again', async ({page}) => {
  await openFavorites(page);
  await button(page, 'Add to favorites').click();
  await page.getByRole('button', {name: 'Please select favorites type'}).click();
  await radio(page, 'Bravik Bill Payment').click();
  await page.getByLabel('Reference Number').fill('1234-56789-0122');
  await page.getByLabel('Name').fill('Car');
  await button(page, 'Save').click();
  await cards(page).filter({hasText: 'Car'}).getByRole('button').click();
  await button(page, 'Delete').click();
  await button(page, 'Ok').click();
  await expect(cards(page)).toHaveCount(5);
});

test('favourites are fetched after a change alone, and nobody is told when that fails', async ({page, sandbox}) => {
  const look = async () => {
    await cards(page).getByRole('button').first().click();
    await expect(page.getByLabel('Name')).toBeVisible();
  };
  const fetched = async () => (await sandbox.requests(LIST)).length;
  await openFavorites(page);
  const before = await fetched();
  await look();
  await pressBack(page);
  await expect(page.getByLabel('Name')).toBeHidden();

  // The answer gets lost, the change does not.
  await look();
  await page.getByLabel('Name').fill('Aunt');
  await sandbox.answer(`${LIST}/update`, {books: true, raw: '', times: 1});
  await button(page, 'Save').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await pressBack(page);
  await expect(cards(page).first()).toContainText('Aunt');
  expect(await fetched()).toBe(before + 1);

  await look();
  await page.getByLabel('Name').fill('Aunt Wan');
  await sandbox.answer(LIST, {body: {res_code: '9100', res_desc: 'Not now'}, times: 1});
  await button(page, 'Save').click();
  await expect.poll(fetched).toBe(before + 2);
  await look();
  await pressBack(page);
  await expect(cards(page).first()).toContainText('Aunt Wan');
  await pullDown(page);
  await expect.poll(fetched).toBe(before + 4);
});

test('payment forms take a number from the favourites of their own kind', async ({page, sandbox}) => {
  await openFavorites(page);
  // From the receipt of a scanned payment to another service's wallet, which no form can type.
  const {favourites} = await sandbox.user(MOBILE_NO);
  const scanned = {id: 9, favoriteName: 'ร้านกาแฟ', favoriteNumber: '004999012345678', typeId: 2};
  await sandbox.change(MOBILE_NO, {favourites: [...favourites, scanned]});
  await pressBack(page);
  await button(page, 'Transfer').click();
  const picks: [tab: string, field: string, favorite: string, number: string][] = [
    ['Orvane', 'Wallet number, Phone number', 'มาลี', '999000000000017'],
    ['PromptPay', 'Mobile Number', 'แม่', '089-111-2233'],
  ];
  for (const [name, field, favorite, number] of picks) {
    await tab(page, name).click();
    await page.getByRole('textbox', {name: field}).press('Enter');
    const error = page.getByText('is required');
    await expect(error).toBeVisible();
    await button(page, 'Favorite').click();
    await expect(cards(page)).toHaveText([new RegExp(favorite)]);
    await tapTwice(cards(page).getByRole('button'));
    await expect(page.getByRole('textbox', {name: field})).toHaveValue(number);
    await expect(error).toBeHidden();
  }
  expect((await sandbox.requests(LIST)).slice(-2).map(({body}) => body)).toEqual(
    [1, 2].map(fav_type => ({wallet_id: {wallet_id: '999000123456789'}, fav_type})),
  );
});

test('a picker that fails to load offers no payee of another kind', async ({page, sandbox}) => {
  await openFavorites(page);
  await sandbox.answer(LIST, {body: {res_code: '9100', res_desc: 'Favourites are resting'}, times: 1});
  await openScene(page, 'FavortieBillPay');
  await closeAlert(page, 'Favourites are resting');
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(cards(page)).toHaveCount(0);
  await button(page, 'Try again').click();
  await expect(cards(page)).toHaveText([/ผ่อนบ้าน/]);
});
