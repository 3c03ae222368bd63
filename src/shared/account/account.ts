import type {Account} from '@/api/services/fields';
import type {Action} from '@/state/defineSlice';
import {pick} from '@/state/pick';
import {type Address, ProfileActions} from '@/state/profile';

/** The address alone, from a record that may hold more. */
export const addressOf = (told: Partial<Address>) =>
  pick(told, 'addressDetail', 'street', 'subdistrict', 'district', 'alley', 'province', 'postal_code');

/** Stores the user's account as a login, a registration or the profile tells it, its `citizen_id` opened. */
export const storeAccount = (reply: Partial<Account>, accounts: unknown[] = []): Action[] => [
  ProfileActions.profileStoreProfile.from({...reply, accounts, address: undefined}),
  ProfileActions.profileStoreAddressProfile(addressOf(reply)),
];
