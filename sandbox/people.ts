/*
 * Makes the users of the sandbox and the forms in which others see them. newPerson fills every
 * field that is not given with an empty or plain default; person builds on it for the demo users,
 * adding a PIN, a balance, an email address and two notifications. people calls person for each of
 * them, so every call gives new objects with their own balances and inboxes, and a caller that
 * needs the same users must keep the list. The smaller functions derive a party, a shop name and a
 * biller number from a user.
 */
import {serverTime} from './clock';
import {notify} from './notify';
import type {Party, User} from './records';

/**
 * Given to the demo users by person. newPerson leaves the PIN empty, so someone made by it alone
 * has none until it is set.
 */
export const DEMO_PIN = '112233';

/**
 * One object shared by all users who bring no address of their own. To change the address of one
 * user, put a new object in its place; writing into this one would change it for the others too.
 */
const bangkok = {
  addressDetail: '99/12',
  street: 'สุขุมวิท',
  subdistrict: 'คลองเตย',
  district: 'คลองเตย',
  alley: 'สุขุมวิท 22',
  province: 'กรุงเทพมหานคร',
  postal_code: '10110',
};

/** A wallet with nothing in it yet. */
export const newPerson = (user: Partial<User> & Pick<User, 'phone' | 'wallet_id'>): User => ({
  pin: '',
  user_id: `U${user.phone.slice(1)}`,
  citizen_id: '1101700203450',
  first_name: '',
  last_name: '',
  first_name_en: '',
  last_name_en: '',
  email: '',
  dateofbirth: '1990-05-14',
  image: '',
  balance: 0,
  point: 0,
  address: bangkok,
  isAgent: false,
  isMerchant: false,
  isMerchantStatusMock: false,
  shop: '',
  isConfirmed: true,
  is_register: true,
  device: '',
  hurdle: '',
  fingerprint: '',
  card_atm: '',
  favourites: [],
  notifications: [],
  badges: {TRANSACTION: 0, PROMOTION: 0, ALERT: 0},
  loans: [],
  consents: {},
  changedTerms: [],
  ...user,
});

/**
 * Counted back from the moment of the call, so the first notifications look equally old whenever
 * the sandbox starts.
 */
const hoursAgo = (hours: number) => serverTime(new Date(Date.now() - hours * 3600000));

const person = (user: Parameters<typeof newPerson>[0]) => {
  const made = newPerson({
    pin: DEMO_PIN,
    balance: 500000,
    email: `${user.first_name_en?.toLowerCase()}@example.com`,
    ...user,
  });
  // The older notification has to go first, because notify puts each new one on top and does not
  // sort by time. It is 50 hours old and the next one 26, so the inbox reads from newest to
  // oldest.
  notify(made, {
    title: 'Beware of scammers',
    message: 'We never ask for your PIN or OTP on the phone',
    thai: {title: 'ระวังมิจฉาชีพ', message: 'เราไม่เคยขอรหัส PIN หรือ OTP ของคุณทางโทรศัพท์'},
    notificationGroup: 'ALERT',
    timeStamp: hoursAgo(50),
  });
  // Its group differs from that of the first, so a new user starts with one unread in ALERT, one
  // in PROMOTION and none in TRANSACTION.
  notify(made, {
    title: 'Pay your electricity bill here',
    message: 'PEA and MEA bills, at any hour and without a queue',
    thai: {title: 'จ่ายค่าไฟได้ที่นี่', message: 'บิล PEA และ MEA จ่ายได้ตลอด 24 ชั่วโมง ไม่ต้องรอคิว'},
    notificationGroup: 'PROMOTION',
    timeStamp: hoursAgo(26),
    redirectType: 'IN_APP',
    redirectUri: '301',
  });
  // The same object that notify has changed, with both notifications and their badge counts in it.
  return made;
};

/** A user as a party of a movement, named in the language of whoever reads it. */
export const party = (user: User, language: string): Party => ({
  name: language === 'TH' ? `${user.first_name} ${user.last_name}` : `${user.first_name_en} ${user.last_name_en}`,
  wallet: user.wallet_id,
  user,
});

/** What the user has called the shop. */
export const shopName = ({shop, first_name, first_name_en}: User, language: string) =>
  shop || (language === 'TH' ? `ร้าน${first_name}` : `${first_name_en} SHOP`);

/** The number under which a merchant's QR code names the shop. */
export const billerId = (user: User) => `0994000${user.wallet_id.slice(-8)}`;

/** Who uses the wallet when the sandbox starts. README.md tells what each of them shows. */
export const people = () => [
  person({
    phone: '0812345678',
    wallet_id: '999000123456789',
    first_name: 'สมชาย',
    last_name: 'ใจดี',
    first_name_en: 'SOMCHAI',
    last_name_en: 'JAIDEE',
    card_atm: '4000120045678901',
    point: 1250,
    favourites: [
      {id: 1, favoriteName: 'มาลี', favoriteNumber: '999000000000017', typeId: 1},
      {id: 2, favoriteName: 'แม่', favoriteNumber: '0891112233', typeId: 2},
      {id: 3, favoriteName: 'ผ่อนบ้าน', favoriteNumber: '1200045678000', typeId: 3},
      {id: 4, favoriteName: 'เบอร์แม่', favoriteNumber: '0891112233', typeId: 5},
      {id: 5, favoriteName: 'เน็ตบ้าน', favoriteNumber: '8800112233', typeId: 6},
    ],
    loans: [
      {accountNo: '1200045678', accountRef: 'L0001', bound: true, limit: 3000000, used: 850000},
      {accountNo: '1200098765', accountRef: 'L0002', bound: false, limit: 1000000, used: 0},
    ],
  }),
  person({
    phone: '0898765432',
    wallet_id: '999000000000017',
    first_name: 'มาลี',
    last_name: 'ดี',
    first_name_en: 'MALEE',
    last_name_en: 'DEE',
    citizen_id: '3100600445635',
    balance: 125050,
  }),
  person({
    phone: '0866666666',
    wallet_id: '999000666666666',
    first_name: 'วนิดา',
    last_name: 'ค้าขาย',
    first_name_en: 'WANIDA',
    last_name_en: 'KHAKHAI',
    balance: 1820075,
    isMerchant: true,
  }),
  person({
    phone: '0811111111',
    wallet_id: '999000111111111',
    first_name: 'ประเสริฐ',
    last_name: 'บริการ',
    first_name_en: 'PRASERT',
    last_name_en: 'BORIKAN',
    balance: 5000000,
    isAgent: true,
  }),
  person({
    phone: '0822222222',
    wallet_id: '999000222222222',
    first_name: 'กิตติ',
    last_name: 'เริ่มต้น',
    first_name_en: 'KITTI',
    last_name_en: 'ROEMTON',
    balance: 0,
    isAgent: true,
    is_register: false,
  }),
  person({
    phone: '0844444444',
    wallet_id: '999000444444444',
    first_name: 'ณัฐยา',
    last_name: 'ย้ายเครื่อง',
    first_name_en: 'NATTAYA',
    last_name_en: 'YAIKHRUEANG',
    device: 'another phone',
  }),
  person({
    phone: '0855555555',
    wallet_id: '999000555555555',
    first_name: 'สมศักดิ์',
    last_name: 'ลืมรหัส',
    first_name_en: 'SOMSAK',
    last_name_en: 'LUEMRAHAT',
    hurdle: 'forgot PIN',
  }),
  person({
    phone: '0833333333',
    wallet_id: '999000333333333',
    first_name: 'ธนา',
    last_name: 'ถูกล็อก',
    first_name_en: 'THANA',
    last_name_en: 'THUKLOK',
    hurdle: 'locked',
  }),
  person({
    phone: '0877777777',
    wallet_id: '999000777777777',
    first_name: 'อรุณ',
    last_name: 'รอสาย',
    first_name_en: 'ARUN',
    last_name_en: 'ROSAI',
    hurdle: 'too many codes',
  }),
  person({
    phone: '0888888888',
    wallet_id: '999000888888888',
    first_name: 'กัญญา',
    last_name: 'อ่านละเอียด',
    first_name_en: 'KANYA',
    last_name_en: 'ANLAIAT',
    changedTerms: ['APP', 'PROMPTPAY', 'USER'],
  }),
];
