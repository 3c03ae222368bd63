/*
 * Binds the request types of profile, bill payment and contact to the workers that answer them,
 * each with the API it calls.
 */
import {contactApi} from '@/api/services/contact';
import {profileApi} from '@/api/services/profile';
import {BillpaymentTypes} from '@/state/billpayment';
import {ContactTypes} from '@/state/contact';
import {ProfileTypes} from '@/state/profile';
import {type Watcher, watch} from '@/workflow/watch';
import {getContact} from './contactWorkers';
import {
  balance,
  billActivation,
  changeProfileImage,
  profile,
  profileEdit,
  profileEditAddress,
  settleBalance,
} from './profileWorkers';

/**
 * A balance request runs `balance` once, whereas a doubt goes to `settleBalance`, which calls
 * `balance` again and again until the doubt is gone. Swapping the two would leave a doubt
 * unsettled after one failed answer.
 */
export const watchers: readonly Watcher[] = [
  watch(ProfileTypes.PROFILE_REQUEST, profile, profileApi),
  watch(BillpaymentTypes.BILLPAYMENT_GET_ACTIVATION_REQUEST, billActivation, profileApi),
  watch(ProfileTypes.BALANCE_REQUEST, balance, profileApi),
  watch(ProfileTypes.PROFILE_DOUBT_BALANCE, settleBalance, profileApi),
  watch(ProfileTypes.PROFILE_EDIT_REQUEST, profileEdit, profileApi),
  watch(ProfileTypes.PROFILE_CHANGE_IMAGE_REQUEST, changeProfileImage, profileApi),
  watch(ProfileTypes.PROFILE_EDIT_ADDRESS_REQUEST, profileEditAddress, profileApi),
  watch(ContactTypes.CONTACT_REQUEST, getContact, contactApi),
];
