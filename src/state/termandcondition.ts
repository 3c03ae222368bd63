import {defineSlice, emptyTexts, noResult, type Result, store} from './defineSlice';
import type {ConsentPage} from './records';

/** Something that the user has agreed to or may agree to. */
export interface DataConsent {
  label: string;
  group_name: string;
  version: string;
  is_accept: boolean;
  url: string;
  type: string;
  /** Where several documents come together: their common title. */
  label_type?: string;
}

/** The same, as it comes when asked for by its group. */
export interface DataConsentDetail {
  title: string;
  groupName: string;
  version: string;
  isAccept: boolean;
  url: string;
  type: string;
}

type Document = 'App' | 'Profile' | 'Promptpay' | 'CashCard';

/** The page and the current version of each document; `User` at the end means the version that the user accepted. */
type DocumentTexts = Record<
  `${'titleTerm' | 'labelTerm' | 'urlTerm' | 'versionTerm'}${Document}` | `versionTerm${Document}User`,
  string
>;

interface TermandconditionState
  extends Result,
    Partial<DocumentTexts>,
    /** The user must accept the document again before going on. */
    Partial<Record<`forceTerm${Document}`, boolean>> {
  titleTermProductDevelopment?: string;
  urlTermProductDevelopment?: string;
  versionTermProductDevelopment?: string;
  groupNameProductDevelopment?: string;
  typeProductDevelopment?: string;
  term_app?: boolean;
  term_user?: boolean;
  term_promptpay?: boolean;
  term_cashcard?: boolean;
  data_consent?: DataConsent[];
  data_consent_detail?: DataConsentDetail;
  /** What must be accepted again; for loans on a list of its own. */
  force_term_cons: ConsentPage[];
  force_term_cons_loan: ConsentPage[];
}

interface Extra {
  groupName: string;
  version: string;
  isAccept: boolean;
  pin: string;
  term_type: string;
  term_type_name: string;
  term_version: string;
  /** 1 or 0. */
  term_accept: number;
}

const nothingForced = {force_term_cons: [], force_term_cons_loan: []};

/** What `TermAndConditionClear` leaves. */
export const INITIAL_STATE_CLEAR: TermandconditionState = {
  ...noResult,
  ...nothingForced,
  forceTermApp: false,
  forceTermProfile: false,
  forceTermPromptpay: false,
  forceTermCashCard: false,
};

export const {
  initial: INITIAL_STATE,
  types: TermandconditionTypes,
  actions: TermandconditionActions,
  reducer: TermandconditionReducer,
} = defineSlice<TermandconditionState, Extra>()({
  initial: {
    ...noResult,
    ...nothingForced,
    ...emptyTexts(
      'urlTermApp',
      'versionTermApp',
      'urlTermProfile',
      'versionTermProfile',
      'urlTermPromptpay',
      'versionTermPromptpay',
      'urlTermCashCard',
      'versionTermCashCard',
    ),
  },
  rows: {
    registerStoreTermCondition: [
      [
        'titleTermApp',
        'labelTermApp',
        'urlTermApp',
        'versionTermApp',
        'titleTermProfile',
        'labelTermProfile',
        'urlTermProfile',
        'versionTermProfile',
        'titleTermPromptpay',
        'labelTermPromptpay',
        'urlTermPromptpay',
        'versionTermPromptpay',
        'titleTermCashCard',
        'labelTermCashCard',
        'urlTermCashCard',
        'versionTermCashCard',
      ],
      store,
    ],
    termAndConRegisterProductDevelopment: [
      [
        'titleTermProductDevelopment',
        'urlTermProductDevelopment',
        'versionTermProductDevelopment',
        'groupNameProductDevelopment',
        'typeProductDevelopment',
      ],
      store,
    ],
    versionStoreTermConditionUser: [
      ['versionTermAppUser', 'versionTermProfileUser', 'versionTermPromptpayUser', 'versionTermCashCardUser'],
      store,
    ],
    termAndConditionAndDataConsentGetList: [[], noResult, {data_consent: []}],
    termAndConditionAndDataConsentGetDetail: [['groupName'], noResult, {data_consent_detail: undefined}],
    termAndConditionAndDataConsentMerchantGetList: [[], noResult, {data_consent: []}],
    termAndConditionAndDataConsentStore: [['data_consent'], store],
    termAndConditionAndDataConsentDetailStore: [['data_consent_detail'], store],
    termAndConditionAndDataConsentUpdate: [['groupName', 'version', 'isAccept', 'pin'], noResult],
    TermAndConditionSuccess: [[], {success: true}],
    TermAndConditionError: [['error_message', 'error_code'], store],
    TermAndConditionClear: [[], () => INITIAL_STATE_CLEAR],
    termAndConditionClearSuccess: [[], noResult],
    updateVersionTermAndCondition: [['term_app', 'term_user', 'term_promptpay', 'term_cashcard'], store],
    termAndConditionForceUpdate: [
      ['forceTermApp', 'forceTermProfile', 'forceTermPromptpay', 'forceTermCashCard'],
      store,
    ],
    updateVersionTermAndConditionByType: [['term_type', 'term_type_name', 'term_version', 'term_accept']],
    termAndConStore: [['force_term_cons'], store],
    termAndConLoanStore: [['force_term_cons_loan'], store],
    termAndConClear: [[], noResult, nothingForced],
  },
});
