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

const fieldsOf = (terms: TermCon) => ({
  ...terms.term_app,
  ...terms.term_user,
  ...terms.term_promptpay,
  ...terms.term_cashcard,
});

/** Stores the terms documents, and the versions that the user has accepted. */
export const storeAcceptedTerms = (terms: TermCon): Action[] => [
  storeDocuments(terms),
  TermandconditionActions.versionStoreTermConditionUser.from(fieldsOf(terms)),
];

/** Stores the terms documents, the versions that the user has accepted, and which to accept again. */
export const storeTerms = (terms: TermCon = {}): Action[] => [
  ...storeAcceptedTerms(terms),
  TermandconditionActions.termAndConditionForceUpdate.from(fieldsOf(terms)),
];

/** Gives the terms when none of the documents is missing: one that the user must accept again would go unnoticed. */
export const allTerms = (terms: TermCon = {}): TermCon => {
  const {term_app, term_user, term_promptpay, term_cashcard} = terms;
  if (term_app && term_user && term_promptpay && term_cashcard) return terms;
  throw new Error('Terms without all of their documents');
};
