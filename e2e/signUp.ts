import type {Page} from '@playwright/test';
import {expect} from './fixtures';
import {button, enterDigits, openClient} from './steps';

export const NEW_NO = '0891230000';
export const NEW_PIN = '258014';

/** What the registration reads in each language. */
export const words = {
  EN: {
    signUp: 'SIGN UP',
    submit: 'SUBMIT',
    next: 'Next',
    mobileNo: 'Mobile Number',
    person: {
      'Citizen ID': '1101700203450',
      'First Name (THAI)': 'มานี',
      'Last Name (THAI)': 'มีนา',
      'First Name (ENG)': 'MANEE',
      'Last Name (ENG)': 'MEENA',
      Email: 'a_b/c@example.co',
    },
    female: 'Female',
    occupation: 'Occupation',
    address: {
      'Home No.': '99/1',
      'Zip Code': '10110',
      'Company Name': 'Somdee',
      'Company Address': '8 Rama IV',
    },
    province: 'Province',
    district: 'District',
    subDistrict: 'Sub-District',
    objective: 'Objective',
    source: 'Source Of Income',
    bank: 'Other Bank Account',
    noBank: '- None -',
    accept: 'Accept',
    repeatPin: 'Confirm PIN',
    toMain: 'Go to Main',
    name: 'MANEE MEENA',
    unconfirmed: 'Has not confirmed.',
  },
  TH: {
    signUp: 'สมัครใช้บริการ',
    submit: 'ตกลง',
    next: 'ต่อไป',
    mobileNo: 'เบอร์โทรศัพท์มือถือ',
    person: {
      เลขประจำตัวประชาชน: '1101700203450',
      'ชื่อ (ภาษาไทย)': 'มานี',
      'นามสกุล (ภาษาไทย)': 'มีนา',
      'ชื่อ (ภาษาอังกฤษ)': 'MANEE',
      'นามสกุล (ภาษาอังกฤษ)': 'MEENA',
      อีเมล: 'a_b/c@example.co',
    },
    female: 'หญิง',
    occupation: 'อาชีพ',
    address: {
      เลขที่: '99/1',
      รหัสไปรษณีย์: '10110',
      ชื่อสถานที่ทำงาน: 'Somdee',
      ที่อยู่สถานที่ทำงาน: '8 Rama IV',
    },
    province: 'จังหวัด',
    district: 'เขต/อำเภอ',
    subDistrict: 'แขวง/ตำบล',
    objective: 'วัตถุประสงค์ในการสมัคร',
    source: 'แหล่งที่มาของรายได้',
    bank: 'บัญชีธนาคารอื่น',
    noBank: '- ไม่มี -',
    accept: 'ยอมรับ',
    repeatPin: 'ยืนยันรหัสผ่าน',
    toMain: 'เข้าสู่หน้าหลัก',
    name: 'มานี มีนา',
    unconfirmed: 'ยังไม่ได้ยืนยันตัวตน',
  },
};

type Words = typeof words.EN | typeof words.TH;

export const fill = async (page: Page, answers: Record<string, string>) => {
  for (const [label, text] of Object.entries(answers)) {
    await page.getByRole('textbox', {name: label, exact: true}).fill(text);
  }
};

/** The line of a form whose answer is chosen in a sheet. `place` tells lines of the same name apart. */
export const choiceLine = (page: Page, label: string, place = 0) =>
  page
    .getByRole('button')
    .filter({has: page.getByText(label, {exact: true})})
    .nth(place);

/** Chooses a row on the wheel behind a line. The first row, which stands for no choice, is 0. */
export async function choose(page: Page, {submit}: Words, label: string, row: number, place = 0) {
  await choiceLine(page, label, place).click();
  // Told to the row itself: on a busy machine the sheet may still be rising under the pointer.
  await page.getByRole('option').nth(row).dispatchEvent('click');
  await button(page, submit).last().click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

export async function openSignUp(page: Page, {signUp, mobileNo}: Words = words.EN, query = '') {
  await openClient(page, query);
  await button(page, signUp).click();
  await expect(page.getByRole('textbox', {name: mobileNo})).toBeFocused();
}

/** Gives the number and its one-time password. Ends at the personal data. */
export async function proveNumber(page: Page, {submit, mobileNo, next}: Words = words.EN) {
  await page.getByRole('textbox', {name: mobileNo}).fill(NEW_NO);
  await button(page, submit).click();
  await enterDigits(page, '123456');
  await expect(button(page, next)).toBeVisible();
}

/** Ends at the address. */
export async function tellPerson(page: Page, own: Words = words.EN) {
  await fill(page, own.person);
  await page.getByRole('radio', {name: own.female}).click();
  await choose(page, own, own.occupation, 2);
  await button(page, own.next).click();
  await expect(choiceLine(page, own.province)).toBeVisible();
}

/** Fills the address in, up to the bank. */
export async function tellAddress(page: Page, own: Words = words.EN) {
  await fill(page, own.address);
  for (const place of [0, 1]) {
    await choose(page, own, own.province, 3 - place, place);
    await choose(page, own, own.district, 1, place);
    await choose(page, own, own.subDistrict, 2, place);
  }
  await choose(page, own, own.objective, 3);
  await choose(page, own, own.source, 3);
}

export async function chooseNoBank(page: Page, own: Words = words.EN) {
  await choiceLine(page, own.bank).click();
  await button(page, own.noBank).click();
}

/** Agrees to the three documents. Ends at the PIN. */
export async function acceptDocuments(page: Page, {submit, accept}: Words = words.EN) {
  await page.getByRole('checkbox').click();
  await button(page, submit).click();
  for (const place of [2, 3]) {
    await expect(page.getByRole('heading')).toHaveText(place === 2 ? /พร้อมเพย์/ : /เปิดบัญชี/);
    await button(page, accept).click();
  }
}

/** Chooses the PIN. Ends at the success page. */
export async function choosePin(page: Page, {repeatPin, toMain}: Words = words.EN) {
  await enterDigits(page, NEW_PIN);
  await expect(page.getByText(repeatPin)).toBeVisible();
  await enterDigits(page, NEW_PIN);
  await expect(button(page, toMain)).toBeVisible();
}
