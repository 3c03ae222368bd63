import {defineSlice, noResult, type Result, reset, store} from './defineSlice';
import type {ConsentPage, PortalWebMessage} from './records';

interface RegisterMerchantState extends Result {
  data_consent: ConsentPage[];
  /** All consent pages have been gone through. */
  successDataconsent: boolean;
  action: string;
  /** What the registration page shows. */
  registerMerchant_url: string;
  /** Of the page's request for the PIN. */
  transaction_id_pin: string;
  new_merchant: unknown[];
  /** The user is a merchant now. */
  register_success: boolean;
  isMerchantStatusMock?: boolean;
}

export const {
  initial: INITIAL_STATE,
  types: RegisterMerchantTypes,
  actions: RegisterMerchantActions,
  reducer: RegisterMerchantReducer,
} = defineSlice<RegisterMerchantState, {body: PortalWebMessage; transaction_id: string; pin: string}>()({
  initial: {
    ...noResult,
    data_consent: [],
    successDataconsent: false,
    action: '',
    registerMerchant_url: '',
    transaction_id_pin: '',
    new_merchant: [],
    register_success: false,
  },
  rows: {
    registerMerchantRequestDataConsent: [[], noResult],
    registerMerchantStoreDataConsent: [['data_consent'], store],
    registerMerchantRequestUrl: [['action'], store, noResult, {registerMerchant_url: '', transaction_id_pin: ''}],
    registerMerchantUpdateProfile: [[]],
    registerMerchantMock: [[], {isMerchantStatusMock: true}],
    registerMerchantSetProfile: [['new_merchant'], store],
    registerMerchantRequestPin: [['body'], noResult],
    registerMerchantRequestRefreshToken: [['body'], noResult],
    registerMerchantSetTransactionIdPin: [['transaction_id_pin'], store],
    registerMerchantRequestVerifyPin: [['transaction_id', 'pin'], noResult],
    registerMerchantUpdateStatus: [[], {success: true}],
    registerMerchantSetUrl: [['registerMerchant_url'], store],
    registerMerchantNewSuccess: [[], {register_success: true}],
    registerMerchantNewError: [['error_message', 'error_code'], store],
    registerMerchantSuccess: [[], {success: true}],
    registerMerchantSuccessDataConsent: [[], {successDataconsent: true}],
    registerMerchantError: [['error_message', 'error_code'], store],
    registerMerchantClearSuccess: [[], noResult, {successDataconsent: false}],
    registerMerchantClear: [[], reset],
  },
});
