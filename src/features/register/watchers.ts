/*
 * Lists which worker belongs to which action type of the registration. The first group covers the
 * phone number, the profile, the PIN and the registration with a single request; the second covers
 * addresses, banks and terms. Each entry also carries `registerApi`, which the workers take as
 * their first argument instead of importing the service themselves.
 */
import {registerApi} from '@/api/services/register';
import {RegisterTypes} from '@/state/register';
import {type Watcher, watch} from '@/workflow/watch';
import {
  registerAcceptTermCondition,
  registerAcceptTermConditionProductDevelopment,
  registerAddress,
  registerBankListRequest,
  registerDistrictCompanyListRequest,
  registerDistrictListRequest,
  registerSubDistrictCompanyRequest,
  registerSubDistrictRequest,
} from './addressWorkers';
import {
  register,
  registerCreatePin,
  registerProfile,
  registerResendOtpRequest,
  registerVerify,
  registerVerifyMember,
  registerVerifyMobileRequest,
} from './workers';

/**
 * The type and the worker of an entry must fit together, because a worker reads the fields of its
 * own action: `registerVerify` needs the `otp` of REGISTER_VERIFY_REQUEST. Home and company lists
 * have separate types and workers, matching the separate fields that `useArea` reads from the
 * store.
 */
export const watchers: readonly Watcher[] = [
  watch(RegisterTypes.REGISTER_VERIFY_MOBILE_REQUEST, registerVerifyMobileRequest, registerApi),
  watch(RegisterTypes.REGISTER_RESEND_OTP_REQUEST, registerResendOtpRequest, registerApi),
  watch(RegisterTypes.REGISTER_VERIFY_REQUEST, registerVerify, registerApi),
  watch(RegisterTypes.REGISTER_VERIFY_MEMBER_REQUEST, registerVerifyMember, registerApi),
  watch(RegisterTypes.REGISTER_PROFILE, registerProfile, registerApi),
  watch(RegisterTypes.REGISTER_SET_PIN, registerCreatePin, registerApi),
  watch(RegisterTypes.REGISTER_REQUEST, register, registerApi),

  watch(RegisterTypes.REGISTER_ADDRESS, registerAddress, registerApi),
  watch(RegisterTypes.REGISTER_DISTRICT_LIST_REQUEST, registerDistrictListRequest, registerApi),
  watch(RegisterTypes.REGISTER_SUB_DISTRICT_LIST_REQUEST, registerSubDistrictRequest, registerApi),
  watch(RegisterTypes.REGISTER_DISTRICT_COMPANY_LIST_REQUEST, registerDistrictCompanyListRequest, registerApi),
  watch(RegisterTypes.REGISTER_SUB_DISTRICT_COMPANY_LIST_REQUEST, registerSubDistrictCompanyRequest, registerApi),
  watch(RegisterTypes.REGISTER_BANK_LIST_REQUEST, registerBankListRequest, registerApi),
  watch(RegisterTypes.REGISTER_ACCEPT_TERM_CONDITION, registerAcceptTermCondition, registerApi),
  watch(
    RegisterTypes.REGISTER_ACCEPT_TERM_CONDITION_PRODUCT_DEVELOPMENT,
    registerAcceptTermConditionProductDevelopment,
    registerApi,
  ),
];
