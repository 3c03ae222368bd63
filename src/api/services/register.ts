import {application} from '@/platform/application';
import type {Bank} from '@/state/records';
import type {Occupation, Place} from '@/state/register';
import {get, post} from '../client';
import {deviceDetails} from '../deviceDetails';
import {Paths} from '../paths';
import type {Account, Flag, ForcedUpdate, OtpToken, TermCon, Text, Value} from './fields';

type Places = {provinces: Place[]; districts: Place[]; subdistricts: Place[]};

type Profile = OtpToken & {addressId: string; term_con: TermCon};

/** `citizen_id` and `wallet_id` are encrypted. */
type NewAccount = Account & OtpToken & {wallet_id: string; activation_billpayment: boolean};

export const registerApi = {
  registerVerifyMobile: (phone_no: Text) =>
    post<OtpToken & ForcedUpdate>(Paths.register.verifyMobile, {phone_no, version: application.version}),

  resendOTP: (phone_no: Text, verify_token: Text, reference: Text) =>
    post<OtpToken>(Paths.register.resendOTP, {phone_no, verify_token, reference}),

  registerProfile: (
    citizen_id: Text,
    first_name: Text,
    last_name: Text,
    first_nameEN: Text,
    last_nameEN: Text,
    email: Text,
    phone_no: Text,
    notification_token: Text,
    birth_date: Text,
    gender: Text,
    national: Text,
    occupation_id: Value,
    user_id: Text,
    key: Text,
  ) =>
    post<Profile>(Paths.register.profile, {
      citizen_id,
      first_name,
      last_name,
      first_nameEN,
      last_nameEN,
      email,
      phone_no,
      notification_token,
      birth_date,
      gender,
      national,
      occupation_id,
      user_id,
      ...deviceDetails(),
      key,
    }),

  registerAddress: (
    addressDetail: Text,
    street: Text,
    subdistrict: Text,
    district: Text,
    alley: Text,
    province: Text,
    postalCode: Text,
    is_skip: Flag,
    user_id: Text,
    addressId: Value,
    businessAddress: Text,
    workplace: Text,
    workplaceAddress: Text,
    workplaceProvince: Text,
    workplaceSubDistrict: Text,
    workplaceDistrict: Text,
    objective: Text,
    sourceOfIncome: Text,
    bankCode: Text,
  ) =>
    post<OtpToken>(Paths.register.address, {
      addressDetail,
      street,
      subdistrict,
      district,
      alley,
      province,
      postalCode,
      is_skip,
      user_id,
      addressId,
      businessAddress,
      workplace,
      workplaceAddress,
      workplaceProvince,
      workplaceSubDistrict,
      workplaceDistrict,
      objective,
      sourceOfIncome,
      bankCode,
    }),

  register: (
    citizen_id: Text,
    first_name: Text,
    last_name: Text,
    first_nameEN: Text,
    last_nameEN: Text,
    email: Text,
    phone_no: Text,
    notification_token: Text,
    birth_date: Text,
    gender: Text,
    pin_code: Text,
    tm_refcode: Text,
    is_existing: Flag,
    national: Text,
    occupation: Value,
    addressDetail: Text,
    street: Text,
    subdistrict: Text,
    district: Text,
    alley: Text,
    province: Text,
    postalCode: Text,
    is_skip: Flag,
    key: Text,
  ) =>
    post<NewAccount>(Paths.users.register, {
      citizen_id,
      first_name,
      last_name,
      first_nameEN,
      last_nameEN,
      email,
      phone_no,
      ...deviceDetails(),
      notification_token,
      birth_date,
      gender,
      acquirerId: '1',
      pin_code,
      tm_refcode,
      is_existing,
      national,
      occupation,
      addressDetail,
      street,
      subdistrict,
      district,
      alley,
      province,
      postalCode,
      is_skip,
      key,
    }),

  registerNoThailand: (
    passport: Text,
    first_name: Text,
    last_name: Text,
    email: Text,
    phone_no: Text,
    notification_token: Text,
    birth_date: Text,
    gender: Text,
    pin_code: Text,
    tm_refcode: Text,
    is_existing: Flag,
    national: Text,
    occupation: Value,
    addressDetail: Text,
    street: Text,
    subdistrict: Text,
    district: Text,
    alley: Text,
    province: Text,
    postalCode: Text,
    is_skip: Flag,
    key: Text,
  ) =>
    post<NewAccount & Profile>(Paths.users.register, {
      passport,
      first_name,
      last_name,
      email,
      phone_no,
      ...deviceDetails(),
      notification_token,
      birth_date,
      gender,
      acquirerId: '1',
      pin_code,
      tm_refcode,
      is_existing,
      national,
      occupation,
      addressDetail,
      street,
      subdistrict,
      district,
      alley,
      province,
      postalCode,
      is_skip,
      key,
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
