/*
 * Walks through the registration of a new customer: proving a phone number, personal data,
 * address, documents and a new PIN. The first test goes the whole way in each language and ends
 * with money arriving in the new wallet, while the others stay on one page and try what it
 * refuses, what it keeps and what it sends. The helpers of signUp fill in the pages that a test is
 * not about, and openScene jumps ahead where the pages between do not matter. A number has to be
 * proven before such a jump. What the client sent is read back from the sandbox by path.
 */
import type {Page} from '@playwright/test';
import type {SandboxControl} from '../sandbox/control';
import {expect, test} from './fixtures';
import {openScene, readState} from './hooks';
import {
  acceptDocuments,
  choiceLine,
  choose,
  chooseNoBank,
  choosePin,
  fill,
  NEW_NO,
  NEW_PIN,
  openSignUp,
  proveNumber,
  tellAddress,
  tellPerson,
  words,
} from './signUp';
import {button, closeAlert, enterDigits, logIn, PIN, pressBack, restartClient, tapTwice} from './steps';

const VERIFY_MOBILE = '/api/v1/wallet/register/verify_mobile';
const PROFILE = '/api/v1/wallet/register/profile/new';
const ADDRESS = '/api/v1/wallet/register/address';
const AREAS = '/api/v1/wallet/inquiry/address';
const CREATE_PIN = '/api/v1/wallet/register/create_pin/new';
const AGREE = '/api/v1/wallet/term_con/agree';

/**
 * The sandbox keeps secret fields apart from the body. They are merged here, so an expectation can
 * name a field without knowing on which side it was recorded.
 */
const sent = async (sandbox: SandboxControl, path: string) =>
  (await sandbox.requests(path)).map(({body, secrets}) => ({...(body as object), ...secrets}));

// The table holds the labels of each language, so the same steps run once per locale with the
// words of that locale.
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
    await expect(page.getByText(own.unconfirmed)).toBeVisible();

    // A new page from the browser has its own context, so this second customer shares no session
    // or storage with the first. It runs in English whatever the locale of the test, hence
    // words.EN.
    const other = await browser.newPage();
    await logIn(other);
    await expect(other.getByText(words.EN.unconfirmed)).toBeHidden();
    await button(other, 'Transfer').click();
    await other.getByLabel('Wallet number, Phone number').fill(NEW_NO);
    await other.getByLabel('Amount (THB)').fill('250');
    await button(other, 'Transfer').click();
    await button(other, 'Confirm').click();
    await enterDigits(other, PIN);
    await expect(other.getByText('Transfer Complete')).toBeVisible();
    await other.close();

    // After a restart the PIN alone is enough to get in. The new wallet was empty, so the balance
    // is exactly the 250 just sent.
    await restartClient(page);
    await enterDigits(page, NEW_PIN);
    await expect(page.getByText('250.00')).toBeVisible();

    // The year must be a Gregorian one in either language. A birth year of 2005 would be 2548 in
    // the Thai calendar and would fail the pattern.
    expect(await sent(sandbox, PROFILE)).toMatchObject([
      {citizen_id: '1101700203450', gender: 'F', birth_date: expect.stringMatching(/^20/), occupation_id: 2},
    ]);
    // Names of areas and the chosen reasons go out in Thai whatever language is shown. The
    // business address is joined into one line from its parts, and having no bank is sent as code
    // 0.
    expect(await sent(sandbox, ADDRESS)).toMatchObject([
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
    // The server gets one answer per document, in the order shown. The last one takes a number
    // where the others take a boolean.
    expect(await sent(sandbox, AGREE)).toMatchObject([
      {group_name: 'APP', is_accept: true},
      {group_name: 'PROMPTPAY', is_accept: true},
      {group_name: 'USER', is_accept: 1},
    ]);
    // The check of the phone number carries a version, but the creation of the PIN must not.
    expect((await sent(sandbox, CREATE_PIN))[0]).not.toHaveProperty('version');
  });
}

/**
 * Names match by substring unless exact is set, and several labels here are parts of longer ones.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true});
/**
 * Alert elements without text are left out, so the list holds just the messages that can be read.
 */
const errors = (page: Page) => page.getByRole('alert').filter({hasText: /./});

test('only a mobile number gets a password, which can be sent anew and leads on once', async ({page, sandbox}) => {
  await openSignUp(page);
  const number = field(page, 'Mobile Number');
  // The first number is one digit short. The second has ten digits but begins with 02, so length
  // alone is not enough.
  for (const wrong of ['081234567', '0212345678']) {
    await number.fill(wrong);
    await button(page, 'SUBMIT').click();
    await expect(errors(page)).toHaveText('Mobile Number is invalid');
  }
  // The refusal stands until clearAnswers, and the number typed stays in the field, so the same
  // button can be pressed again.
  await sandbox.answer(VERIFY_MOBILE, {res_code: '0003', res_desc: 'Too old', force: false, force_url: ''});
  await number.fill(NEW_NO);
  await button(page, 'SUBMIT').click();
  await closeAlert(page, 'Too old');
  await sandbox.clearAnswers();
  await tapTwice(button(page, 'SUBMIT'));
  await expect(page.getByText('Verify OTP')).toBeVisible();
  // One request was refused and one came from the double tap. The two invalid numbers never left
  // the client.
  expect(await sent(sandbox, VERIFY_MOBILE)).toEqual(Array(2).fill({phone_no: NEW_NO, version: '1.0.0'}));

  await sandbox.answer('/api/v1/wallet/register/resend_otp', {fields: {reference: 'R2'}});
  await button(page, 'Resend OTP').click();
  await expect(page.getByText('(ref. R2)')).toBeVisible();
  await sandbox.answer('/api/v1/wallet/register/verify_otp', {res_code: '0208', res_desc: 'Wrong password'});
  await enterDigits(page, '123456');
  await expect(errors(page)).toHaveText('Wrong password');
  // Unlike the wrong password before it, this code counts as success: the number is proven and the
  // registration goes on.
  await sandbox.answer('/api/v1/wallet/register/verify_otp', {res_code: '400', res_desc: 'No member'});
  await enterDigits(page, '123456');
  await expect(field(page, 'Citizen ID')).toBeFocused();
  await button(page, 'Back').click();
  // Going back after the proof starts over with an empty number, so the used password leads on no
  // second time.
  await expect(number).toHaveValue('');
});

test('personal data go out once, when every answer fits, and stay when they are refused', async ({page, sandbox}) => {
  await openSignUp(page);
  await proveNumber(page);
  const next = button(page, 'Next');
  // The first twelve digits weighted 13 down to 2 add up to 144. That leaves 1 when divided by 11,
  // and 11 minus 1 is 10, whose last digit is 0. The number must therefore end in 0, and with 1 it
  // is refused while still being typed, before Next is pressed.
  await field(page, 'Citizen ID').pressSequentially('1101700203451');
  await expect(errors(page)).toHaveText('Citizen ID is invalid checksum');
  await fill(page, {...words.EN.person, 'First Name (THAI)': ''});
  await next.click();
  await expect(errors(page)).toHaveText('First Name is required');
  // Latin letters in a Thai field, an empty English name and an address with a plus sign are
  // reported together, in the order of the fields.
  await fill(page, {...words.EN.person, 'Last Name (THAI)': 'Meena', 'First Name (ENG)': '', Email: 'a+b@x.co'});
  await next.click();
  await expect(errors(page)).toHaveText([
    'Please input Last Name is Thai Language',
    'Please input First Name is English Language',
    'Email is invalid',
  ]);
  // With all texts valid, the missing choices are reported one at a time in a dialog, first the
  // occupation and then the gender.
  await fill(page, words.EN.person);
  await next.click();
  await closeAlert(page, 'Please select your occupation');
  await choose(page, words.EN, 'Occupation', 1);
  await next.click();
  await closeAlert(page, 'Please select your gender');
  await page.getByRole('radio', {name: 'Male', exact: true}).click();

  await choiceLine(page, 'Birthday').click();
  // Moves the year off its preset value, so the date sent must be the one chosen. The line is read
  // back below because the test does not fix the date itself.
  await page.getByRole('listbox', {name: 'Year'}).press('ArrowDown');
  await button(page, 'SUBMIT').click();
  const birthday = (await choiceLine(page, 'Birthday').textContent())?.replace('Birthday', '');
  // The aborted request never reaches the sandbox, so it is missing from the count further down.
  // The form must survive the failure for the next press to succeed.
  await page.route(`**${PROFILE}`, route => route.abort());
  await next.click();
  await closeAlert(page, 'Internet network is unavailable. Please check with your network');
  await page.unroute(`**${PROFILE}`);
  await tapTwice(next);
  await expect(choiceLine(page, 'Province')).toBeVisible();
  // The date is read as midnight UTC, because toISOString converts to UTC. Read as local time in
  // Bangkok, 5 January would come out as 4 January.
  const birth_date = new Date(`${birthday} UTC`).toISOString().slice(0, 10);
  expect(await sent(sandbox, PROFILE)).toMatchObject([{gender: 'M', birth_date}]);
  await button(page, 'Back').click();
  // The number is shown in groups with dashes, although it was sent as bare digits.
  await expect(field(page, 'Citizen ID')).toHaveValue('1-1017-00203-45-0');

  // Whoever proves another number is another person.
  await button(page, 'Back').click();
  await expect(field(page, 'Mobile Number')).toHaveValue('');
  // A different number makes the form start empty, whereas the step back before it kept the data
  // of the same person.
  await field(page, 'Mobile Number').fill('0891239999');
  await button(page, 'SUBMIT').click();
  await enterDigits(page, '123456');
  await expect(field(page, 'Citizen ID')).toHaveValue('');
});

test('an address is sent whole, from areas that belong together, and stays when it is refused', async ({
  page,
  sandbox,
}) => {
  await openSignUp(page);
  await proveNumber(page);
  await openScene(page, 'registerAddress');
  const {EN} = words;
  const submit = button(page, 'SUBMIT');
  // The zip code is too short from the start, but missing areas are reported first, and the
  // complaint about it comes once every choice has been made.
  await fill(page, {'Home No.': '1', 'Zip Code': '123'});
  await submit.click();
  await closeAlert(page, 'Please select province');
  await expect(choiceLine(page, 'District')).toBeHidden();
  await choose(page, EN, 'Province', 2);
  await choose(page, EN, 'District', 1);
  await choose(page, EN, 'Sub-District', 1);

  // Another district, whose sub-districts do not come at first.
  await page.route(`**${AREAS}`, route => route.abort());
  // Choosing another district drops the old sub-district even though the new list fails to load.
  // Keeping it would pair a district with a sub-district of another one.
  await choose(page, EN, 'District', 2);
  await closeAlert(page, 'Internet network is unavailable. Please check with your network');
  await submit.click();
  await closeAlert(page, 'Please select sub district');
  await page.unroute(`**${AREAS}`);
  // Opening the choice once the network is back fetches the list that had failed.
  await choose(page, EN, 'Sub-District', 2);

  await submit.click();
  await expect(errors(page)).toHaveText(['Company Name required', 'Company Address required']);
  await expect(field(page, 'Company Name')).toBeFocused();
  await fill(page, {'Company Name': 'A', 'Company Address': 'B'});
  // The company has the same three labels as the home address, so these calls carry one more
  // argument than those above.
  await choose(page, EN, 'Province', 1, 1);
  await choose(page, EN, 'District', 1, 1);
  await choose(page, EN, 'Sub-District', 1, 1);
  await submit.click();
  await closeAlert(page, 'Please select objective');
  await choose(page, EN, 'Objective', 1);
  await submit.click();
  await closeAlert(page, 'Please select source of income');
  // This source has to be described in words, which is asked for near the end. The words replace
  // the option, so Lottery itself is sent as the source of income.
  await choose(page, EN, 'Source Of Income', 5);
  await submit.click();
  await closeAlert(page, 'Please select other bank account');

  // The list of banks fails once. Its error has a button of its own for loading again, and the
  // rest of the form stays filled in.
  await sandbox.answer('/api/v1/wallet/inquiry/bank', {body: {res_code: '9999', res_desc: 'Closed'}, times: 1});
  await choiceLine(page, 'Other Bank Account').click();
  await expect(errors(page)).toHaveText('Closed');
  await button(page, 'Try again').click();
  await button(page, 'Lanna Bank').click();
  await submit.click();
  await expect(errors(page)).toHaveText('Zipcode incorrect');
  await field(page, 'Zip Code').fill('50000');
  await submit.click();
  await expect(errors(page)).toHaveText('Please enter source of income');
  await field(page, 'Please Specify').fill('Lottery');

  await sandbox.answer(ADDRESS, {body: {res_code: '0241', res_desc: 'No such place'}, times: 1});
  await submit.click();
  await closeAlert(page, 'No such place');
  await tapTwice(submit);
  await expect(submit).toBeHidden();
  const address = {province: 'เชียงใหม่', district: 'แม่ริม', subdistrict: 'ริมเหนือ', sourceOfIncome: 'Lottery'};
  // The refused attempt and the repeated one carry the same address, so nothing was lost. The
  // double tap added no third request.
  expect(await sent(sandbox, ADDRESS)).toMatchObject([address, address]);
});

test('documents are answered one by one, and only what has been shown', async ({page, sandbox}) => {
  await openSignUp(page);
  await proveNumber(page);
  await tellPerson(page);
  // The failure is ordered before the terms are opened, because the next document loads as soon as
  // the first is accepted.
  await sandbox.answer('/mobile/terms/promptpay', {status: 500, times: 1});
  await openScene(page, 'registerTermCondition');
  await expect(page.getByRole('checkbox')).toBeVisible();
  await button(page, 'SUBMIT').click();
  await closeAlert(page, 'Please accept Terms & Conditions');
  // Without the tick the client stops by itself and sends no refusal to the server.
  expect(await sent(sandbox, AGREE)).toEqual([]);
  await page.getByRole('checkbox').click();
  await button(page, 'SUBMIT').click();

  await expect(errors(page)).toHaveText('This page could not be loaded');
  // No answer can be given to a document that did not load, so the buttons for it stay away until
  // the second try succeeds.
  await expect(button(page, 'Accept')).toBeHidden();
  await button(page, 'Try again').click();
  await sandbox.answer(AGREE, {body: {res_code: '0241', res_desc: 'Not now'}, times: 1});
  await button(page, 'Deny').click();
  await closeAlert(page, 'Not now');
  await expect(button(page, 'Back')).toBeHidden();
  // The page has no Back button of its own, but the step back still works and finds the earlier
  // tick in place.
  await pressBack(page);
  await expect(page.getByRole('checkbox')).toBeChecked();
  await button(page, 'SUBMIT').click();
  await expect(page.getByRole('heading')).toHaveText(/พร้อมเพย์/);
  await button(page, 'Deny').click();
  await expect(page.getByRole('heading')).toHaveText(/เปิดบัญชี/);
  // Denying either of these documents does not end the registration. The next page comes all the
  // same.
  await button(page, 'Deny').click();
  await expect(page.getByText('Enter your PIN code here')).toBeVisible();
  // The list is cut to its last two entries, because the accepted terms and the refused attempt
  // are recorded before them. One denial is false and the other 0, as each document has its own
  // form.
  expect((await sent(sandbox, AGREE)).slice(-2)).toMatchObject([{is_accept: false}, {is_accept: 0}]);
});

test('a new PIN is none that is easy to guess, and one whose answer was lost can be sent again', async ({
  page,
  sandbox,
}) => {
  await openSignUp(page);
  await proveNumber(page);
  await openScene(page, 'registerCreatePIN');
  await enterDigits(page, '123456');
  await expect(errors(page)).toHaveText('You cannot create PIN as sequence or same digits');
  await enterDigits(page, NEW_PIN);
  await expect(page.getByText('Please enter your PIN again')).toBeVisible();
  // A mismatch keeps the first entry, so the matching PIN typed below counts as its confirmation.
  await enterDigits(page, '258015');
  await expect(errors(page)).toHaveText('PIN mismatched');
  // The sandbox carries the request out but never answers, so the client cannot know that the PIN
  // was set.
  await sandbox.answer(CREATE_PIN, {silence: true, books: true, times: 1});
  await enterDigits(page, NEW_PIN);
  await expect.poll(() => sent(sandbox, CREATE_PIN)).toHaveLength(1);
  await page.clock.fastForward(46_000);
  await expect(errors(page)).toHaveText('Session time out. Please try again');
  // Sending the same PIN again has to succeed although the server already has it, or the customer
  // would be stuck at the last step.
  await enterDigits(page, NEW_PIN);
  await expect(button(page, 'Go to Main')).toBeVisible();
  expect(await sent(sandbox, CREATE_PIN)).toMatchObject([{pin_code: NEW_PIN}, {pin_code: NEW_PIN}]);
  expect(await readState(page)).not.toContain(NEW_PIN);
});

test('pages that nothing leads to work all the same', async ({page, sandbox}) => {
  await openSignUp(page);
  await proveNumber(page);
  await tellPerson(page);
  await openScene(page, 'registerTermConditionProductDevelopment');
  await button(page, 'Not Accept').click();
  await expect(page.getByRole('heading')).toHaveText(/เปิดบัญชี/);
  // This document goes to the same path as the others but is marked by a field of its own, and a
  // refusal is sent as 0.
  expect(await sent(sandbox, AGREE)).toMatchObject([{term_product_development: true, is_accept: 0}]);

  await openScene(page, 'registerMember');
  await field(page, 'Membership Number').fill('M1');
  await button(page, 'SUBMIT').click();
  // The membership number alone is enough for the server to supply the person's name, which is
  // filled in ahead.
  await expect(field(page, 'First Name (THAI)')).toHaveValue('สมชาย');
  await openScene(page, 'registerNationality');
  await button(page, 'Citizen ID').click();
  await expect(field(page, 'Citizen ID')).toBeFocused();

  for (const row of ['Orvane', 'User', 'Prompt Pay']) {
    // The list is opened anew in each round, because choosing a row leaves it for the document.
    await openScene(page, 'termConditionView');
    await button(page, row).click();
    await expect(page.getByRole('heading')).toHaveText(`Term ${row}`);
  }
  await expect(page.locator('iframe').last()).toHaveAttribute('src', /terms\/promptpay$/);
});
