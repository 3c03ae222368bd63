import type {SandboxControl} from '../sandbox/control';
import {expect, test} from './fixtures';
import {
  acceptDocuments,
  chooseNoBank,
  choosePin,
  NEW_NO,
  NEW_PIN,
  openSignUp,
  proveNumber,
  tellAddress,
  tellPerson,
  words,
} from './signUp';
import {button, enterDigits, logIn, PIN, pressBack, restartClient} from './steps';

const sent = async (sandbox: SandboxControl, path: string) =>
  (await sandbox.requests(path)).map(({body, secrets}) => ({...(body as object), ...secrets}));

for (const [locale, own] of Object.entries(words)) {
  test(`somebody new gets a wallet that money can be sent to, in ${locale}`, async ({page, sandbox, browser}) => {
    await openSignUp(page, own, `?locale=${locale}`);
    await proveNumber(page, own);
    await tellPerson(page, own);
    await tellAddress(page, own);
    await chooseNoBank(page, own);
    await button(page, own.submit).click();
    await acceptDocuments(page, own);
    await choosePin(page, own);
    // Nothing leads back into a registration that is done.
    await pressBack(page);
    await button(page, own.toMain).click();
    await expect(page.getByText(own.name)).toBeVisible();

    const other = await browser.newPage();
    await logIn(other);
    await button(other, 'Transfer').click();
    await other.getByLabel('Wallet number, Phone number').fill(NEW_NO);
    await other.getByLabel('Amount (THB)').fill('250');
    await button(other, 'Transfer').click();
    await button(other, 'Confirm').click();
    await enterDigits(other, PIN);
    await expect(other.getByText('Transfer Complete')).toBeVisible();
    await other.close();

    await restartClient(page);
    await enterDigits(page, NEW_PIN);
    await expect(page.getByText('250.00')).toBeVisible();

    expect(await sent(sandbox, '/api/v1/wallet/register/profile/new')).toMatchObject([
      {citizen_id: '1101700203450', first_nameEN: 'MANEE', gender: 'F', national: 'ไทย', occupation_id: 2},
    ]);
    expect(await sent(sandbox, '/api/v1/wallet/register/address')).toMatchObject([
      {
        province: 'ขอนแก่น',
        alley: '',
        is_skip: false,
        businessAddress: '8 Rama IV Somdee พระสิงห์ เมืองเชียงใหม่ เชียงใหม่',
        objective: 'เพื่อใช้จ่ายในชีวิตประจำวัน',
        sourceOfIncome: 'เงินเดือน',
        bankCode: '0',
      },
    ]);
    expect(await sent(sandbox, '/api/v1/wallet/term_con/agree')).toMatchObject([
      {group_name: 'APP', is_accept: true},
      {group_name: 'PROMPTPAY', is_accept: true},
      {group_name: 'USER', is_accept: 1},
    ]);
  });
}
