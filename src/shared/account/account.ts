import type {Account, TermCon} from '@/api/services/fields';
import type {Action} from '@/state/defineSlice';
import {ProfileActions} from '@/state/profile';
import {TermandconditionActions} from '@/state/termandcondition';
import {isNotEmpty} from '@/util/objectUtils';

/** Stores the user's account as a login, a registration or the profile tells it, its `citizen_id` opened. */
export const storeAccount = (reply: Partial<Account>, accounts: unknown[] = []): Action[] => [
  ProfileActions.profileStoreProfile(
    reply.citizen_id,
    reply.first_name,
    reply.last_name,
    reply.first_name_en,
    reply.last_name_en,
    reply.image,
    reply.email,
    reply.updateAt,
    reply.balance,
    reply.point || '0',
    reply.point_url,
    accounts,
    (reply.banner ?? []).filter(isNotEmpty),
    reply.dateofbirth,
    reply.cashcard_number,
    reply.card_atm,
    reply.card_atm_status,
    reply.card_atm_activate,
    reply.status,
    reply.urlTerm,
    reply.badge,
    reply.badge_promotion,
    reply.badge_alert,
    reply.isAgent,
    reply.isMerchant || false,
    reply.isMerchantStatusMock || false,
  ),
  ProfileActions.profileStoreAddressProfile({
    addressDetail: reply.addressDetail,
    street: reply.street,
    subdistrict: reply.subdistrict,
    district: reply.district,
    alley: reply.alley,
    province: reply.province,
    postal_code: reply.postal_code,
  }),
];

/** Stores the terms documents, the versions that the user has accepted, and which to accept again. */
export const storeTerms = ({term_app, term_user, term_promptpay, term_cashcard}: TermCon = {}): Action[] => [
  TermandconditionActions.registerStoreTermCondition(
    term_app?.title,
    term_app?.label,
    term_app?.urlTermApp,
    term_app?.versionTermApp,
    term_user?.title,
    term_user?.label,
    term_user?.urlTermProfile,
    term_user?.versionTermProfile,
    term_promptpay?.title,
    term_promptpay?.label,
    term_promptpay?.urlTermPromptpay,
    term_promptpay?.versionTermPromptpay,
    term_cashcard?.title,
    term_cashcard?.label,
    term_cashcard?.urlTermCashCard,
    term_cashcard?.versionTermCashCard,
  ),
  TermandconditionActions.versionStoreTermConditionUser(
    term_app?.versionTermAppUser,
    term_user?.versionTermProfileUser,
    term_promptpay?.versionTermPromptpayUser,
    term_cashcard?.versionTermCashCardUser,
  ),
  TermandconditionActions.termAndConditionForceUpdate(
    term_app?.forceTermApp,
    term_user?.forceTermProfile,
    term_promptpay?.forceTermPromptpay,
    term_cashcard?.forceTermCashCard,
  ),
];
