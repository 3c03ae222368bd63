import {pick} from '@/state/pick';
import type {Address} from '@/state/profile';
import type {ConsentPage} from '@/state/records';
import {post, put} from '../client';
import {Paths} from '../paths';
import type {Account, Fields, Text} from './fields';

const addressTexts = ['addressDetail', 'street', 'subdistrict', 'district', 'alley', 'province', 'postalCode'] as const;

export const profileApi = {
  profile: (wallet_id: Text) =>
    post<Account & {account: unknown[]; force_term_cons: ConsentPage[]; activation_billpayment: boolean}>(
      Paths.users.profile,
      {wallet_id},
    ),

  changeProfileImage: (image: Text) => put<{image: string}>(Paths.users.changeProfileImage, {image}),

  edit: (first_name: Text, last_name: Text) => put(Paths.users.profile, {first_name, last_name}),

  editAddress: (address: Partial<Fields<typeof addressTexts>>) =>
    post<Omit<Address, 'postal_code'> & {postalCode: string}>(
      Paths.users.profileChangeAddress,
      pick(address, ...addressTexts),
    ),

  verifyOldPassword: (phone_no: Text, old_pin: Text, key: Text) =>
    post(Paths.users.profileVerifyOldPassword, {phone_no, old_pin, key}),

  changePassword: (phone_no: Text, new_pin: Text, key: Text) =>
    put(Paths.users.profileChangePassword, {phone_no, new_pin, key}),

  balance: (wallet_id: Text) =>
    post<{balance: string | number; badge_count: string | number}>(Paths.users.balance, {wallet_id}),
};
