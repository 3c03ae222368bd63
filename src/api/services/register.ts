import {pick} from '@/state/pick';
import type {Bank} from '@/state/records';
import type {Occupation, Place} from '@/state/register';
import {DeviceInfo} from '@/util/device/deviceInfo';
import {get, post} from '../client';
import {deviceDetails} from '../deviceDetails';
import {Paths} from '../paths';
import type {Account, Flag, ForcedUpdate, OtpToken, TermCon, Text, Value} from './fields';

type Places = {provinces: Place[]; districts: Place[]; subdistricts: Place[]};

type Profile = OtpToken & {addressId: string; term_con: TermCon};

/** `citizen_id` and `wallet_id` are encrypted. */
export type NewAccount = Account & OtpToken & {wallet_id: string; activation_billpayment: boolean};

// Only the fields named here go out, whatever else the record of a caller holds.
const person = [
  'first_name',
  'last_name',
  'email',
  'phone_no',
  'notification_token',
  'birth_date',
  'gender',
  'national',
] as const;
const englishName = ['first_nameEN', 'last_nameEN'] as const;
const home = ['addressDetail', 'street', 'subdistrict', 'district', 'alley', 'province', 'postalCode'] as const;
const signUp = ['pin_code', 'tm_refcode', 'is_existing', 'occupation', ...home, 'is_skip'] as const;
const addressTexts = [
  ...home,
  'user_id',
  'businessAddress',
  'workplace',
  'workplaceAddress',
  'workplaceProvince',
  'workplaceSubDistrict',
  'workplaceDistrict',
  'objective',
  'sourceOfIncome',
  'bankCode',
] as const;

type Person = Record<(typeof person)[number], Text>;
type EnglishName = Record<(typeof englishName)[number], Text>;
type Customer = Person &
  Partial<Record<Exclude<(typeof signUp)[number], 'is_existing' | 'is_skip'>, Text>> & {
    is_existing?: Flag;
    is_skip?: Flag;
  };
/** An encrypted field, and the key that opens it. */
type Secret<Name extends string> = Record<Name | 'key', Text>;

export const registerApi = {
  registerVerifyMobile: (phone_no: Text) =>
    post<OtpToken & ForcedUpdate>(Paths.register.verifyMobile, {phone_no, version: DeviceInfo.getVersion()}),

  resendOTP: (phone_no: Text, verify_token: Text, reference: Text) =>
    post<OtpToken>(Paths.register.resendOTP, {phone_no, verify_token, reference}),

  registerProfile: (customer: Person & Secret<'citizen_id'> & EnglishName & {occupation_id: Value; user_id: Text}) =>
    post<Profile>(Paths.register.profile, {
      ...pick(customer, 'citizen_id', ...person, ...englishName, 'occupation_id', 'user_id', 'key'),
      ...deviceDetails(),
    }),

  registerAddress: (
    address: Partial<Record<(typeof addressTexts)[number], Text | null>> & {
      postalCode: Text;
      is_skip: Flag;
      addressId: Value;
    },
  ) => post<OtpToken>(Paths.register.address, pick(address, ...addressTexts, 'is_skip', 'addressId')),

  register: (customer: Customer & Secret<'citizen_id'> & EnglishName) =>
    post<NewAccount>(Paths.users.register, {
      ...pick(customer, 'citizen_id', ...person, ...englishName, ...signUp, 'key'),
      ...deviceDetails(),
      acquirerId: '1',
    }),

  registerNoThailand: (customer: Customer & Secret<'passport'>) =>
    post<NewAccount & Profile>(Paths.users.register, {
      ...pick(customer, 'passport', ...person, ...signUp, 'key'),
      ...deviceDetails(),
      acquirerId: '1',
    }),

  verify: (otp: Text, phone_no: Text, verify_token: Text, reference: Text) =>
    post<{list_occupation: Occupation[]; provinces: Place[]}>(Paths.users.verify, {
      phone_no,
      verify_token,
      reference,
      otp,
    }),

  createPin: (pin_code: Text, user_id: Text, version: Value, key: Text, verify_token: Text) =>
    post<NewAccount>(Paths.register.createPin, {pin_code, user_id, version, key, verify_token}),

  verifyMember: (ref_code: Text, phone_no: Text) =>
    post<{tm_firstname: string; tm_lastname: string; tm_idcard: string; tm_birthdate: string; tm_email: string}>(
      Paths.users.verifyMember,
      {ref_code, phone_no},
    ),

  registerAcceptTermCondition: (group_name: Text, user_id: Text, is_accept: Flag) =>
    post(Paths.termandcondition.agree, {group_name, user_id, is_accept}),

  registerAcceptTermConditionProductDevelopment: (term_product_development: Flag, user_id: Text, is_accept: Flag) =>
    post(Paths.termandcondition.agree, {term_product_development, user_id, is_accept}),

  registerInquiryProvince: () => post<Places>(Paths.register.provinceList),

  registerDistrictRequest: (province_id: Value) => post<Places>(Paths.register.provinceList, {province_id}),

  registerSubDistrictDistrict: (district_id: Value) => post<Places>(Paths.register.provinceList, {district_id}),

  registerBank: () => get<{bankList: Bank[]}>(Paths.register.bankList),
};
