/*
 * Guards the two text tables against each other and against unintended edits. One test compares
 * their keys, one pins the exact wording of chosen entries, and one finds Thai entries without a
 * single Thai letter. The tables are read directly, so the current language plays no part.
 */
import {expect, test} from 'vitest';
import {english} from './english';
import type {LocaleKey} from './localeKeys';
import {thai} from './thai';

test('both languages hold the same texts', () => {
  // Arrays are compared, so the order counts as well: a key added to both tables at different
  // places fails.
  expect(Object.keys(thai)).toEqual(Object.keys(english));
});

// Each row gives a key, its English text and its Thai text. Spaces at the ends, line breaks and
// empty strings belong to the expected value, so an editor that trims them breaks the test.
test.each<[LocaleKey, string, string]>([
  ['containers.contact.body.tel', 'Tel : ', 'โทร : '],
  ['containers.tutorial.pager.0.detail2.3', ' wallet -', ' wallet -'],
  ['containers.register.info.title', 'Registration ', 'สมัครใช้บริการ'],
  ['containers.register.otp.detail', 'Enter OTP code here for confirm \n your mobile number', 'กรุณาใส่รหัสผ่าน OTP'],
  ['containers.settings.fingerprint.header.disabled.text', 'Touch your finger to ', 'แตะนิ้วเพื่อ'],
  ['containers.home.wallet.home.menu.myqrSub', 'Money', ''],
  ['containers.topup.wallet.another_gateway', 'Other chanels', 'เติมเงินจากช่องทางอื่นๆ'],
  ['containers.merchant.main.label.statement', 'Statement', 'สรุป\nรายรับ'],
  ['containers.request_to_pay.create.label.input_payer', 'Only Orvane', 'Orvaneเท่านั้น'],
  [
    'containers.contact.body.delete_account_detail',
    'Please contact Orvane customer service\nto close your Orvane account',
    'กรุณาติดต่อศูนย์บริการลูกค้า Orvane\nเพื่อปิดบัญชีOrvaneของท่าน',
  ],
  ['input.lost_day.error.empty', 'Lost Dayis required', 'วันที่หาย ไม่ได้ใส่'],
  // Two characters stand for the vowel here; an editor that normalises texts would merge them.
  ['input.payment_date.label', 'Payment Due Date', 'ช\u0e4d\u0e32ระภายในวันที่'],
  [
    'containers.home.wallet.qr_code.camera_permission.alert.ios.allow_title',
    'Allow Velune to access your camera',
    'Velune ต้องการที่จะใช้งานกล้องของคุณ',
  ],
  ['containers.contact.body.address_detail2', '1 Test Road', '1 ถนนทดสอบ'],
  ['containers.contact.body.address_detail3', '', ''],
])('the fixed wording of %s stands', (key, inEnglish, inThai) => {
  expect([english[key], thai[key]]).toEqual([inEnglish, inThai]);
});

/** What Thai customers read in Latin letters too: names, codes, and labels with a fixed English wording. */
const latin = [
  ...['Orvane', 'Bravik', 'Ve', 'lune', ' wallet -', '- ', '?', 'Orvane Customer Service'],
  ...['OTP', 'THB', 'MID', 'TID', 'CVC', 'CVV', 'Ref', 'RefCode', 'Reference No', 'Request ID'],
  ...['Tax', 'Vat', 'Tax ID', 'Void', 'Cash', 'Top Up', 'Topup with', 'Transaction History', 'Zip Code', 'E-mail : '],
  ...['Biller ID', 'Biller Name', 'Membership', 'Membership Number', 'Membership Number is required'],
  ...['Passport ID', 'Passport ID is required', 'Pelora Member No.', 'ROP Member No.', 'Pelora Points to Convert'],
  ...['Pelora Points', 'Stamp', 'points', '(Point)', 'Point expires date', 'Rewards lists'],
  ...['Allow fingerprint to unlock PIN', 'The follwing credit cards can be added'],
];

test('no Thai text was left in English', () => {
  // Empty texts are skipped. One character of the Thai block U+0E00 to U+0E7F is enough to count
  // as translated, so "1 ถนนทดสอบ" passes while "OTP" is collected.
  const untranslated = Object.values(thai).filter(text => text && !/[\u0e00-\u0e7f]/.test(text));
  // Sets drop repeats and ignore order, but equality works both ways: a new Latin text must be
  // added to the list, and an entry that no Thai text uses any more must leave it.
  expect(new Set(untranslated)).toEqual(new Set(latin));
});
