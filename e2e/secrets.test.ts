import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {readState} from './hooks';
import {
  button,
  enterDigits,
  enterMobileNo,
  expectIdle,
  MOBILE_NO,
  openClient,
  PIN,
  pressBack,
  pullDown,
  restartClient,
  tab,
} from './steps';

/** Values that nothing else in a run looks like. */
const own = {pin: '739152', citizen_id: '1507734968210', wallet_id: '999000864209753'};

/** A text as it stands, as hex, and as Base64 wherever in a longer text it begins. */
const forms = (secret: string) => [
  // A cipher may hold the digits of a PIN by chance.
  `(?<![0-9a-f])${secret}(?![0-9a-f])`,
  Buffer.from(secret).toString('hex'),
  ...[0, 1, 2].map(before => {
    const text = Buffer.from(' '.repeat(before) + secret).toString('base64');
    // The characters at both ends depend on what stands beside the secret.
    return text.slice(Math.ceil((before * 4) / 3), Math.floor(((before + secret.length) * 4) / 3));
  }),
];

/** Which secrets stand where. */
const find = (secrets: Record<string, string>, places: Record<string, string>) =>
  Object.entries(places).flatMap(([place, text]) =>
    Object.keys(secrets)
      .filter(name => new RegExp(forms(secrets[name] ?? '').join('|'), 'i').test(text))
      .map(name => `${name} in ${place}`),
  );

/** The slices of the store that are not as they were. */
const changes = (before: string, after: string) => {
  const was = JSON.parse(before);
  return Object.entries(JSON.parse(after)).flatMap(([slice, fields]) =>
    JSON.stringify(fields) === JSON.stringify(was[slice]) ? [] : [slice],
  );
};

/** What can be learned by looking at the page or having it read out. */
const look = async (page: Page) => [await page.locator('body').ariaSnapshot(), await page.content()];

test('secrets stay where they belong', async ({page, context, sandbox, sandboxUrl}) => {
  await sandbox.change(MOBILE_NO, own);
  const said: string[] = [];
  page.on('console', message => said.push(message.text()));
  page.on('pageerror', error => said.push(String(error.stack)));
  const asked: string[] = [];
  context.on('request', request => {
    if (!request.url().startsWith('data:')) asked.push(request.url(), request.headers().referer ?? sandboxUrl);
  });

  await openClient(page);
  const start = await readState(page);
  await enterMobileNo(page);
  await enterDigits(page, '11111');
  await expectIdle(page);
  const withOtherDigits = await look(page);
  for (const _ of '11111') await button(page, 'Delete').click();
  await enterDigits(page, own.pin.slice(0, 5));
  expect(await look(page)).toEqual(withOtherDigits);
  await page.keyboard.type(own.pin.slice(5));
  await expect(tab(page, 'Home')).toBeVisible();
  const loggedIn = await readState(page);

  await pullDown(page);
  await expect.poll(() => sandbox.requests('/mobile/user')).toHaveLength(1);
  await button(page, 'Transfer').click();
  await page.getByLabel('Wallet number, Phone number').fill('0898765432');
  await page.getByLabel('Amount (THB)').fill('10');
  await button(page, 'Transfer').click();
  await button(page, 'Confirm').click();
  await enterDigits(page, own.pin);
  await expect(page.getByText('Transfer Complete')).toBeVisible();
  const paid = await readState(page);
  await button(page, 'Go to Main').click();
  await expect(page.getByText('4,990.00 THB')).toBeVisible();
  await pressBack(page);
  await button(page, 'Accept').click();
  await expect(page.locator('body')).toBeEmpty();
  const signedOut = await readState(page);

  const {profile, crypto} = JSON.parse(loggedIn);
  const secrets = {...own, token: profile.token, key: crypto.privateMobileKey};
  expect(find({pin: own.pin}, {loggedIn, paid})).toEqual([]);
  expect(find(secrets, {signedOut})).toEqual(['wallet_id in signedOut', 'key in signedOut']);
  // Beside the device's own, this is what a login by finger would not bring again.
  expect(changes(start, signedOut)).toEqual(['authen', 'routes', 'billpayment', 'crypto']);
  const places = {
    storage: JSON.stringify(await context.storageState({indexedDB: true})),
    session: await page.evaluate(() => JSON.stringify(sessionStorage)),
    console: said.join(),
    addresses: asked.join(),
    requests: JSON.stringify((await sandbox.requests()).map(({body}) => body)),
  };
  // The device remembers whose wallet it opens, and the server is asked about that wallet.
  expect(find(secrets, places)).toEqual(['wallet_id in storage', 'wallet_id in requests']);
  expect(asked.filter(address => !address.startsWith(sandboxUrl))).toEqual([]);
});

test('a device that changes hands knows nothing of its former user', async ({page, context, sandbox}) => {
  const logIn = async () => {
    await enterMobileNo(page);
    await enterDigits(page, PIN);
    await expect(tab(page, 'Home')).toBeVisible();
  };
  const expectForgotten = async () => {
    await expect(button(page, 'LOGIN')).toBeVisible();
    const places = {store: await readState(page), storage: JSON.stringify(await context.storageState())};
    const user = {phone: MOBILE_NO, wallet: '999000123456789', name: 'SOMCHAI', id: 'U812345678'};
    expect(find(user, places)).toEqual([]);
  };

  await openClient(page);
  await logIn();
  await sandbox.change(MOBILE_NO, {device: 'another phone'});
  await pullDown(page);
  await button(page, 'OK').click();
  await expectForgotten();

  await sandbox.change(MOBILE_NO, {device: ''});
  await logIn();
  const [, login] = await sandbox.requests('/mobile/authen/login');
  expect(login?.headers['x-access-token']).toBe('');
  await restartClient(page);
  await button(page, 'Change User').click();
  await expectForgotten();
});
