import type {Account, TermCon} from '@/api/services/fields';
import type {Action} from '@/state/defineSlice';
import {ProfileActions} from '@/state/profile';
import {TermandconditionActions} from '@/state/termandcondition';

/** Stores the user's account as a login, a registration or the profile tells it, its `citizen_id` opened. */
export const storeAccount = (reply: Partial<Account>, accounts: unknown[] = []): Action[] => [
  ProfileActions.profileStoreProfile.from({...reply, accounts, address: undefined}),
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

/** Stores the terms documents. Where they have no label, their titles serve. */
export const storeDocuments = ({term_app, term_user, term_promptpay, term_cashcard}: TermCon): Action =>
  TermandconditionActions.registerStoreTermCondition.from({
    ...term_app,
    ...term_user,
    ...term_promptpay,
    ...term_cashcard,
    titleTermApp: term_app?.title,
    labelTermApp: term_app?.label ?? term_app?.title,
    titleTermProfile: term_user?.title,
    labelTermProfile: term_user?.label ?? term_user?.title,
    titleTermPromptpay: term_promptpay?.title,
    labelTermPromptpay: term_promptpay?.label ?? term_promptpay?.title,
    titleTermCashCard: term_cashcard?.title,
    labelTermCashCard: term_cashcard?.label ?? term_cashcard?.title,
  });

/** Stores the terms documents, the versions that the user has accepted, and which to accept again. */
export const storeTerms = (terms: TermCon = {}): Action[] => {
  const documents = {...terms.term_app, ...terms.term_user, ...terms.term_promptpay, ...terms.term_cashcard};
  return [
    storeDocuments(terms),
    TermandconditionActions.versionStoreTermConditionUser.from(documents),
    TermandconditionActions.termAndConditionForceUpdate.from(documents),
  ];
};
