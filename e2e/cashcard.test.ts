/*
 * Takes a cash card through its life: resting and waking, binding a new card, changing its PIN and
 * reporting it lost. Each test logs in, jumps straight to the card's scene and types codes on the
 * keypad, often a wrong one first to see that the same screen can be used again. The requests kept
 * by the sandbox then show what reached the server and how often. Where a PIN was typed, the app's
 * state is searched to see that it was not kept there.
 */
import type {Page} from '@playwright/test';
import {choosePicture, codePicture} from './codes';
import {expect, test} from './fixtures';
import {openScene, readState} from './hooks';
import {button, closeAlert, enterDigits, logIn, PIN, pressBack, tab, tapTwice} from './steps';

const CARD = '/api/v1/cashcard';
/**
 * The code that the sandbox accepts. The tests type 000000 where they want a refusal.
 */
const OTP = '123456';
/**
 * Neither a run nor one repeated digit, because the screen for a first PIN refuses both.
 */
const ATM_PIN = '971358';
/** Stands on no card, but can be read. */
const CODE = '00020101021229370016A0000006770101110113006681234567853037645406100.505802TH6304FFE3';

const heading = (page: Page, name: string) => page.getByRole('heading', {name, exact: true});
const accept = (page: Page) => page.getByRole('dialog').getByRole('button', {name: 'Accept'}).click();

async function openCard(page: Page) {
  await logIn(page);
  await openScene(page, 'CashCardMain');
}

test('a card rests once the server has taken the password, and wakes again', async ({page, sandbox}) => {
  await openCard(page);
  const card = page.getByRole('switch');
  const changePin = button(page, 'เปลี่ยนรหัสบัตร');
  await card.click();
  await accept(page);
  const reference = page.getByText(/\(ref\. /);
  // Kept from the first attempt, to be compared with the reference shown after the code has been
  // sent again.
  const first = await reference.textContent();
  await enterDigits(page, '000000');
  await expect(page.getByRole('alert')).toHaveText('OTP wrong');
  await pressBack(page);
  // A wrong code followed by a step back must leave the card awake, so the switch can't simply
  // follow the tap.
  await expect(card).toBeChecked();

  await card.click();
  await accept(page);
  await button(page, 'Resend OTP').click();
  await expect(reference).not.toHaveText(first ?? '');
  await enterDigits(page, OTP);
  await button(page, 'เสร็จสิ้น').click();
  await expect(tab(page, 'Home')).toBeVisible();
  // Opened afresh, so that the switch shows the card's stored condition and not what the earlier
  // screen remembered.
  await openScene(page, 'CashCardMain');
  await expect(card).not.toBeChecked();
  await expect(changePin).toBeDisabled();

  await card.click();
  await accept(page);
  await enterDigits(page, OTP);
  await expect(heading(page, 'เปิดใช้งานบัตรเรียบร้อยแล้ว')).toBeVisible();
  expect(await sandbox.requests(`${CARD}/suspend`)).toHaveLength(2);
});

test('a new card takes the place of the old one', async ({page, context, sandbox}) => {
  await context.grantPermissions(['camera']);
  await openCard(page);
  await button(page, 'ผูกบัตรใหม่').click();
  await accept(page);
  await enterDigits(page, '000000');
  await expect(page.getByRole('alert')).toHaveText('PIN mismatched');
  await enterDigits(page, PIN);
  await button(page, 'เสร็จสิ้น').click();
  await button(page, 'เริ่มผูกบัตรเงินสด').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Next').click();

  // A picture without a usable code brings an alert, and the scanner must take another picture
  // after it.
  await choosePicture(page, await codePicture('no card', 'QRCode'));
  await closeAlert(page, 'ไม่พบข้อมูล');
  await choosePicture(page, await codePicture(CODE, 'QRCode'));
  const field = (name: string) => page.getByRole('textbox', {name, exact: true});
  await field('CashCard ID').fill('4000120045678901');
  await field('EXP Date').fill('1/2030');
  await field('Reference ID').fill('77');
  await field('Activation ID').fill('A5');
  // Two taps in quick succession may ask for only one code, which the count of send_otp requests
  // below confirms.
  await tapTwice(button(page, 'ต่อไป'));
  await enterDigits(page, OTP);
  await button(page, 'ตั้งรหัสบัตรเงินสด').click();
  expect(await sandbox.requests(`${CARD}/send_otp`)).toHaveLength(1);
  const [binding] = await sandbox.requests(`${CARD}/assign/card/info/verify_otp`);
  // What was typed into the form travels together with the code, the expiry date just as it was
  // written.
  expect(binding?.body).toMatchObject({
    otp: OTP,
    cashcard_number: '4000120045678901',
    exp_date: '1/2030',
    reference_number: '77',
    activate_code: 'A5',
  });

  // Refused at once as a sequence, so the screen still waits for a first entry and not for its
  // repetition.
  await enterDigits(page, '123456');
  await expect(page.getByRole('alert')).toHaveText('You cannot create PIN as sequence or same digits');
  await enterDigits(page, ATM_PIN);
  await expect(page.getByText('กรุณาใส่รหัสบัตรเงินสด')).toBeVisible();
  // A wrong repetition discards only itself: after the alert, typing 971358 once more is enough to
  // finish.
  await enterDigits(page, '112358');
  await expect(page.getByRole('alert')).toHaveText('PIN mismatched');
  await enterDigits(page, ATM_PIN);
  await button(page, 'เสร็จสิ้น').click();
  await expect(tab(page, 'Home')).toBeVisible();
  // Four entries were made, but neither the refused sequence nor the wrong repetition may reach
  // the server, so one request is left.
  expect((await sandbox.requests(`${CARD}/initial_pin`)).map(({body}) => body)).toEqual([{initial_pin: ATM_PIN}]);
  expect(await readState(page)).not.toContain(ATM_PIN);
});

test("the card's PIN is changed, whatever its digits are", async ({page, sandbox}) => {
  await openCard(page);
  await button(page, 'เปลี่ยนรหัสบัตร').click();
  await enterDigits(page, PIN);
  await button(page, 'ตั้งรหัสบัตรเงินสดใหม่').click();
  // Six equal digits are accepted here, unlike on the screen for a first PIN. It is left to the
  // server to refuse them.
  await enterDigits(page, '777777');
  await expect(page.getByText('กรุณาใส่บัตรเงินสด')).toBeVisible();
  // Refuses a single request, so the next one gets the sandbox's usual answer.
  await sandbox.answer(`${CARD}/change_pin`, {body: {res_code: '9100', res_desc: 'Too easy'}, times: 1});
  await enterDigits(page, '777777');
  await expect(page.getByRole('alert')).toHaveText('Too easy');
  // The new PIN is still known after the refusal, so only its repetition is typed again. Three
  // entries therefore make two requests.
  await enterDigits(page, '777777');
  await expect(heading(page, 'เปลี่ยนรหัสบัตรเรียบร้อย')).toBeVisible();
  expect((await sandbox.requests(`${CARD}/change_pin`)).map(({body}) => body)).toEqual([
    {pin_new: '777777'},
    {pin_new: '777777'},
  ]);
  await button(page, 'เสร็จสิ้น').click();
  await expect(tab(page, 'Home')).toBeVisible();
  expect(await readState(page)).not.toMatch(/777777|112233/);
});

test('a lost card is reported with the day of the loss', async ({page, sandbox}) => {
  await openCard(page);
  await button(page, 'แจ้งบัตรหาย / ยกเลิกการใช้งาน').click();
  const day = page.getByRole('textbox', {name: 'Lost Day'});
  const calendar = page.getByRole('dialog');
  // Each way of closing must leave the calendar able to open again, so every round opens it anew.
  for (const close of [
    () => calendar.getByRole('button', {name: 'Close'}).click(),
    () => page.keyboard.press('Escape'),
    () => pressBack(page),
  ]) {
    // A field that already has the focus gets no new focus event, so it has to lose it first for
    // the calendar to open.
    await day.blur();
    await day.focus();
    await expect(calendar).toBeVisible();
    await close();
    await expect(calendar).toBeHidden();
  }
  await day.blur();
  await day.focus();
  // The space after the 1 keeps out days such as 10 or 21.
  await calendar.getByRole('button', {name: /^1 /}).click();
  await expect(day).toHaveValue(/^\d{4}-\d\d-01$/);
  // Read back from the field, since year and month depend on the day the test runs.
  const lostDate = await day.inputValue();
  await page.getByRole('textbox', {name: 'Lost Tel'}).fill('021234567');
  await button(page, 'ยืนยันการยกเลิกบัตร').click();
  await enterDigits(page, '000000');
  await expect(page.getByRole('alert')).toHaveText('The PIN is incorrect');
  await enterDigits(page, PIN);
  await expect(heading(page, 'คุณได้แจ้งบัตรหายและ ยกเลิกบัตรเรียบร้อยแล้ว')).toBeVisible();
  const reports = await sandbox.requests(`${CARD}/lost`);
  const loss = {lost_date: lostDate, lost_phone: '021234567'};
  // The wrong PIN is judged by the server, so both attempts arrive there, and the second must
  // still carry the same day and phone number.
  expect(reports.map(({body}) => body)).toEqual([
    {...loss, pin_code: '000000'},
    {...loss, pin_code: PIN},
  ]);
  expect(await readState(page)).not.toContain(PIN);
});
