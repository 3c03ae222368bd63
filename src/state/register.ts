import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';
import {pick} from './pick';
import type {Address} from './profile';
import type {Bank} from './records';
import type {RootState} from './root';

export interface RegisterAddress extends Address {
  businessAddress?: string;
  workplace?: string;
  workplaceAddress?: string;
  workplaceProvince?: string;
  workplaceSubDistrict?: string;
  workplaceDistrict?: string;
}

export interface Occupation {
  occupationId: string;
  occupationName: string;
}

/** A province, a district or a subdistrict. */
export interface Place {
  id: number;
  name_in_thai: string;
}

const texts = emptyTexts(
  'image',
  'mobileNo',
  'citizenId',
  'firstName',
  'lastName',
  'firstNameEN',
  'lastNameEN',
  'email',
  'birthdayDate',
  'pin',
  'gender',
  'user_id',
  'verify_token',
  'reference',
  'otp',
  'device_id',
  'member_id',
  'wallet_id',
  'passportId',
  'nationality',
  'addressId',
  'key',
  'subDistrictId',
  'objective',
  'sourceOfIncome',
  'bankCode',
  'bankNameTH',
  'bankNameEN',
);

interface RegisterState extends Result, Record<keyof typeof texts, string> {
  /** The customer says that they are a member already. */
  is_exising: boolean;
  occupation: Occupation[];
  occupationId: string;
  address: RegisterAddress;
  is_skip: boolean;
  urlTerm?: string;
  version?: string;
  term_user: boolean;
  provinceList: Place[];
  province_id: number | '';
  /** Missing while it is being loaded. */
  districtList?: Place[];
  district_id: number;
  subDistrictList: Place[];
  province_company_id: number | '';
  /** Missing while it is being loaded. */
  districtCompanyList?: Place[];
  district_company_id: number;
  subDistrictCompanyList: Place[];
  bankList: Bank[];
}

interface Extra {
  group_name: string;
  /** Some documents are answered with 1 and 0. */
  is_accept: boolean | number;
  term_product_development: boolean;
}

export const {
  initial: INITIAL_STATE,
  types: RegisterTypes,
  actions: RegisterActions,
  reducer: RegisterReducer,
} = defineSlice<RegisterState, Extra>()({
  initial: {
    ...noResult,
    ...texts,
    is_exising: false,
    occupation: [],
    occupationId: '1',
    address: {
      addressDetail: '-',
      alley: '-',
      street: '-',
      subdistrict: '-',
      district: '-',
      province: '-',
      postal_code: '-',
      businessAddress: '-',
    },
    is_skip: true,
    urlTerm: '',
    version: '',
    term_user: false,
    provinceList: [],
    province_id: '',
    districtList: [],
    district_id: 0,
    subDistrictList: [],
    province_company_id: '',
    districtCompanyList: [],
    district_company_id: 0,
    subDistrictCompanyList: [],
    bankList: [],
  },
  rows: {
    registerProfile: [[], noResult],
    registerAddress: [[], noResult],
    registerIsNotSkip: [['is_skip'], store, {success: false}],
    registerAddressStore: [['address', 'objective', 'sourceOfIncome', 'bankCode'], store, {success: false}],
    registerStoreVerify: [['user_id', 'device_id'], store],
    registerResendOtpRequest: [[], noResult],
    registerSetPin: [[], noResult],
    registerStoreInfo: [
      [
        'citizenId',
        'firstName',
        'lastName',
        'firstNameEN',
        'lastNameEN',
        'email',
        'birthdayDate',
        'gender',
        'passportId',
        'nationality',
        'occupationId',
      ],
      store,
      {success: false},
    ],
    registerStoreMemberId: [['member_id', 'is_exising'], store, {success: false}],
    registerStoreMobile: [['mobileNo'], store, {success: false}],
    registerVerifyMobileRequest: [[], noResult],
    registerStorePin: [['pin'], store, {success: false}],
    registerRequest: [[], noResult],
    registerStoreRegisterToken: [['user_id', 'verify_token', 'reference'], store],
    registerVerifyRequest: [['otp'], noResult],
    registerSuccess: [[], {success: true}],
    registerError: [['error_message', 'error_code'], store],
    registerClear: [[], reset],
    registerVerifyMemberRequest: [[], noResult],
    registerStoreAddress: [['user_id', 'addressId'], store, {success: false}],
    // The slice termandcondition has an action of the same type. It brings neither field, so both go missing here.
    registerStoreTermCondition: [['urlTerm', 'version'], store, {success: false}],
    registerStoreOccupation: [['occupation'], store],
    registerProvinceListStore: [['provinceList'], store],
    registerProvinceListRequest: [[], noResult],
    registerAcceptTermConditionStore: [['term_user'], store],
    registerAcceptTermCondition: [['group_name', 'is_accept'], noResult],
    registerDistrictListRequest: [['province_id'], {districtList: undefined}],
    registerDistrictListStore: [['districtList'], store],
    registerSubDistrictListRequest: [['district_id'], store, noResult],
    registerSubDistrictListStore: [['subDistrictList'], store],
    registerDistrictIdStore: [['district_id'], store],
    registerProvinceIdStore: [['province_id'], store],
    registerAcceptTermConditionProductDevelopment: [['term_product_development', 'is_accept'], noResult],
    registerClearSuccess: [[], noResult],
    registerProvinceCompanyIdStore: [['province_company_id'], store],
    registerDistrictCompanyListRequest: [['province_company_id'], {districtCompanyList: undefined}],
    registerDistrictCompanyIdStore: [['district_company_id'], store],
    registerDistrictCompanyListStore: [['districtCompanyList'], store],
    registerSubDistrictCompanyListRequest: [['district_company_id'], store, noResult],
    registerSubDistrictCompanyListStore: [['subDistrictCompanyList'], store],
    registerBankListRequest: [[], noResult],
    registerBankListStore: [['bankList'], store],
    registerSaveBank: [['bankCode', 'bankNameTH', 'bankNameEN'], store],
  },
});

export const getUserID = ({register}: RootState) => register.user_id;
export const getMobileNo = ({register}: RootState) => register.mobileNo;
export const getMemberId = ({register}: RootState) => register.member_id;
export const getIsExisting = ({register}: RootState) => register.is_exising;
export const getIsSkip = ({register}: RootState) => register.is_skip;
export const getAddressId = ({register}: RootState) => register.addressId;
export const getURLTerm = ({register}: RootState) => register.urlTerm;
export const getAcceptTermCon = ({register}: RootState) => register.term_user;
export const getProvinceID = ({register}: RootState) => register.province_id;
export const getDistrictList = ({register}: RootState) => register.districtList;

export const getRegisterParams = ({register}: RootState) =>
  pick(
    register,
    'citizenId',
    'firstName',
    'lastName',
    'firstNameEN',
    'lastNameEN',
    'email',
    'mobileNo',
    'birthdayDate',
    'gender',
    'pin',
    'passportId',
    'nationality',
    'occupationId',
  );
export const getRegisterVerifyParams = ({register}: RootState) =>
  pick(register, 'user_id', 'verify_token', 'reference');
export const getRegisterAddressVerifyParams = ({register}: RootState) => pick(register, 'address');
export const getRegisterCreatePin = ({register}: RootState) =>
  pick(register, 'pin', 'user_id', 'version', 'verify_token');
export const getRegisterProvinceList = ({register}: RootState) => pick(register, 'province_id', 'district_id');
export const getRegisterObjective = ({register}: RootState) =>
  pick(register, 'objective', 'sourceOfIncome', 'bankCode');
