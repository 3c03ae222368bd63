import {randomInt, randomUUID} from 'node:crypto';
import {account} from '../account';
import {newPerson} from '../people';
import type {Draft} from '../records';
import {Refusal} from '../reply';
import {secret} from '../secrets';
import {type Call, type Operations, ok, open} from '../service';
import {termCon} from '../terms';
import {banks} from './transfer';

/** Provinces, their districts and the districts' sub-districts. A province's id is its place in the list. */
const areas: [string, [string, string[]][]][] = [
  [
    'กรุงเทพมหานคร',
    [
      ['คลองเตย', ['คลองเตย', 'คลองตัน', 'พระโขนง']],
      ['บางรัก', ['สีลม', 'สุริยวงศ์', 'สี่พระยา']],
    ],
  ],
  [
    'เชียงใหม่',
    [
      ['เมืองเชียงใหม่', ['ศรีภูมิ', 'พระสิงห์', 'ช้างเผือก']],
      ['แม่ริม', ['ริมใต้', 'ริมเหนือ']],
    ],
  ],
  [
    'ขอนแก่น',
    [
      ['เมืองขอนแก่น', ['ในเมือง', 'บ้านเป็ด', 'ศิลา']],
      ['ชุมแพ', ['ชุมแพ', 'หนองไผ่']],
    ],
  ],
  [
    'ภูเก็ต',
    [
      ['เมืองภูเก็ต', ['ตลาดใหญ่', 'ตลาดเหนือ', 'ราไวย์']],
      ['กะทู้', ['กะทู้', 'ป่าตอง']],
    ],
  ],
];

const named = (names: string[], base = 0) => names.map((name_in_thai, place) => ({id: base + place + 1, name_in_thai}));
const provinces = () => named(areas.map(([name]) => name));

const occupations = ['พนักงานบริษัท', 'เจ้าของกิจการ', 'ข้าราชการ', 'นักเรียน นักศึกษา', 'อื่น ๆ'];

const draftOf = ({world, text}: Call) => {
  const draft = world.drafts.get(text('user_id'));
  if (!draft) throw new Refusal('9100', 'Please start your registration again', 'กรุณาเริ่มลงทะเบียนใหม่อีกครั้ง');
  return draft;
};

const tokens = (user_id: string, {verify_token, reference}: Draft) => ({user_id, verify_token, reference});

export const register: Operations = {
  'POST /api/v1/wallet/register/verify_mobile': open(({world, text}) => {
    const phone = text('phone_no');
    if (world.users.has(phone))
      throw new Refusal('0202', 'This mobile number is already registered', 'หมายเลขโทรศัพท์นี้ลงทะเบียนแล้ว');
    const user_id = randomUUID();
    const draft = {phone, ...world.sendCode(phone)};
    world.drafts.set(user_id, draft);
    return ok(tokens(user_id, draft));
  }),

  'POST /api/v1/wallet/register/resend_otp': open(({world, text}) => {
    const held = [...world.drafts].find(([, {verify_token}]) => verify_token === text('verify_token'));
    if (!held) throw new Refusal('9100', 'Please start your registration again', 'กรุณาเริ่มลงทะเบียนใหม่อีกครั้ง');
    const [user_id, draft] = held;
    return ok(tokens(user_id, Object.assign(draft, world.resendCode(draft.verify_token))));
  }),

  'POST /api/v1/wallet/register/verify_otp': open(({world, text}) => {
    world.acceptCode(text('verify_token'), text('reference'), text('otp'));
    return ok({
      list_occupation: occupations.map((occupationName, place) => ({occupationId: place + 1, occupationName})),
      provinces: provinces(),
    });
  }),

  'POST /api/v1/wallet/register/profile/new': open(
    call => {
      const {text} = call;
      const draft = Object.assign(draftOf(call), {
        citizen_id: text('citizen_id'),
        first_name: text('first_name'),
        last_name: text('last_name'),
        first_name_en: text('first_nameEN'),
        last_name_en: text('last_nameEN'),
        email: text('email'),
        dateofbirth: text('birth_date'),
      });
      return ok({
        ...tokens('', draft),
        user_id: secret(text('user_id')),
        addressId: '1',
        term_con: termCon(),
      });
    },
    ['citizen_id', 'passport'],
  ),

  'POST /api/v1/wallet/register/address': open(call => {
    const {text} = call;
    const draft = draftOf(call);
    draft.address = {
      addressDetail: text('addressDetail'),
      street: text('street'),
      subdistrict: text('subdistrict'),
      district: text('district'),
      alley: text('alley'),
      province: text('province'),
      postal_code: text('postalCode'),
    };
    return ok(tokens(text('user_id'), draft));
  }),

  'POST /api/v1/wallet/register/create_pin/new': open(
    call => {
      const {world, text, device} = call;
      const {verify_token, reference, ...told} = draftOf(call);
      world.provenPhone(verify_token);
      const wallet_id = `999000${randomInt(1e8, 1e9)}`;
      // Whoever has not got the answer asks again, and has the wallet already.
      const user = world.users.get(told.phone) ?? newPerson({...told, pin: '', wallet_id, isConfirmed: false});
      user.pin = text('pin_code');
      world.users.set(user.phone, user);
      return ok({...account(user), verify_token, reference, token: world.logIn(user, device)});
    },
    ['pin_code'],
  ),

  'POST /api/v1/wallet/inquiry/address': open(({text}) => {
    const province = Number(text('province_id'));
    const district = Number(text('district_id'));
    if (province)
      return ok({
        districts: named(
          (areas[province - 1]?.[1] ?? []).map(([name]) => name),
          province * 100,
        ),
      });
    if (district) {
      const [, districts = []] = areas[Math.floor(district / 100) - 1] ?? [];
      return ok({subdistricts: named(districts[(district % 100) - 1]?.[1] ?? [], district * 100)});
    }
    return ok({provinces: provinces()});
  }),

  'GET /api/v1/wallet/inquiry/bank': open(() =>
    ok({
      bankList: banks.map(({bankNameTH, bankNameEN, bankCode, url}, place) => ({
        id: place + 1,
        accountDigits: 10,
        bankCode,
        bankNameTH,
        bankNameEN,
        fileName: `${bankCode}.png`,
        isActive: true,
        shortNameTH: bankNameTH.replace('ธนาคาร', ''),
        shortNameEN: bankNameEN.replace(' Bank', ''),
        url,
      })),
    }),
  ),

  'POST /api/v1/wallet/inquiry_membership': open(() => ({
    res_code: '200',
    res_desc: 'Success',
    tm_firstname: 'สมชาย',
    tm_lastname: 'ใจดี',
    tm_idcard: '1101700203450',
    tm_birthdate: '1990-05-14',
    tm_email: 'somchai@example.com',
  })),
};
