import type {TermCon} from '@/api/services/fields';
import type {Action} from '@/state/defineSlice';
import {TermandconditionActions} from '@/state/termandcondition';

const fieldsOf = ({term_app, term_user, term_promptpay, term_cashcard}: TermCon) => ({
  ...term_app,
  ...term_user,
  ...term_promptpay,
  ...term_cashcard,
});

/** Stores the terms documents. Where they have no label, their titles serve. */
export const storeDocuments = (terms: TermCon): Action => {
  const {term_app, term_user, term_promptpay, term_cashcard} = terms;
  return TermandconditionActions.registerStoreTermCondition.from({
    ...fieldsOf(terms),
    titleTermApp: term_app?.title,
    labelTermApp: term_app?.label ?? term_app?.title,
    titleTermProfile: term_user?.title,
    labelTermProfile: term_user?.label ?? term_user?.title,
    titleTermPromptpay: term_promptpay?.title,
    labelTermPromptpay: term_promptpay?.label ?? term_promptpay?.title,
    titleTermCashCard: term_cashcard?.title,
    labelTermCashCard: term_cashcard?.label ?? term_cashcard?.title,
  });
};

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
