import {isAmount} from '@/util/money';
import {isNotEmpty, isNull} from '@/util/objectUtils';
import {defineSlice, noResult, type Result, reset, store} from './defineSlice';
import type {RootState} from './root';

export interface Address {
  /** House number and whatever else comes before the street. */
  addressDetail?: string;
  street?: string;
  subdistrict?: string;
  district?: string;
  alley?: string;
  province?: string;
  postal_code?: string;
}

export interface HomeBanner {
  bannerId: string;
  /** Path of the picture on the server. */
  image?: string;
  /** What a press on the picture opens. */
  url: string;
}

interface ProfileState extends Result {
  citizen_id: string;
  first_name: string;
  last_name: string;
  first_name_en: string;
  last_name_en: string;
  /** Path of the picture on the server; `imageProfile` is the picture itself. */
  image: string;
  imageProfile: string;
  dateofbirth: string;
  cashcard_number: string;
  status: string;
  email: string;
  updateAt: string;
  balance: string | number;
  /** So many payments have left the balance in doubt since the server last told it. */
  doubts: number;
  point: string;
  point_url: string;
  agent?: {agent_id?: string};
  merchant?: object;
  oldPin: string;
  newPin: string;
  accounts: unknown[];
  banner: HomeBanner[];
  /** The banners' pictures by their `bannerId`. */
  cachedBanner: Record<string, string>;
  address?: Address;
  /** Of the banner that was opened last. */
  url: string;
  urlTerm: string;
  /** Numbers of unread messages. */
  badge: string | number;
  badge_promotion: string | number;
  badge_alert: string | number;
  /** The balance is hidden. */
  masking: boolean;
  /** Proves the session to the server. */
  token: string;
  isAgent: boolean;
  isMerchant: boolean;
  isMerchantStatusMock: boolean;
  member_id: string;
  key: string;
  wallet_id: string;
  phone_no: string;
  badge_count: number;
  badge_alert_count: number;
  badge_promotion_count: number;
  card_atm: string;
  card_atm_status: string;
  card_atm_activate: string;
}

/** A reply without a readable balance says nothing about the money: what the server told last stays, doubts included. */
const storeBalance = (state: ProfileState, given: Partial<ProfileState>): ProfileState => ({
  ...state,
  ...given,
  ...(isAmount(given.balance) ? {doubts: 0} : {balance: state.balance}),
});

export const {
  initial: INITIAL_STATE,
  types: ProfileTypes,
  actions: ProfileActions,
  reducer: ProfileReducer,
} = defineSlice<ProfileState, {favoriteType?: unknown; bannerId: string}>()({
  initial: {
    ...noResult,
    citizen_id: '',
    first_name: '',
    last_name: '',
    first_name_en: '',
    last_name_en: '',
    image: '',
    imageProfile: '',
    dateofbirth: '',
    cashcard_number: '',
    status: '',
    email: '',
    updateAt: '',
    balance: '',
    doubts: 0,
    point: '0',
    point_url: '',
    oldPin: '',
    newPin: '',
    accounts: [],
    banner: [],
    cachedBanner: {},
    url: '',
    urlTerm: '',
    badge: '0',
    badge_promotion: '0',
    badge_alert: '0',
    masking: false,
    token: '',
    isAgent: false,
    isMerchant: false,
    isMerchantStatusMock: false,
    member_id: '',
    key: '',
    wallet_id: '',
    phone_no: '',
    badge_count: 0,
    badge_alert_count: 0,
    badge_promotion_count: 0,
    card_atm: '',
    card_atm_status: '',
    card_atm_activate: '0',
  },
  rows: {
    profileRequest: [[], noResult],
    profileChangeImageRequest: [['image']],
    // Without an address the one held is forgotten: `profileStoreAddressProfile` comes next.
    profileStoreProfile: [
      [
        'citizen_id',
        'first_name',
        'last_name',
        'first_name_en',
        'last_name_en',
        'image',
        'email',
        'updateAt',
        'balance',
        'point',
        'point_url',
        'accounts',
        'banner',
        'dateofbirth',
        'cashcard_number',
        'card_atm',
        'card_atm_status',
        'card_atm_activate',
        'status',
        'urlTerm',
        'badge',
        'badge_promotion',
        'badge_alert',
        'isAgent',
        'isMerchant',
        'isMerchantStatusMock',
        'address',
        'favoriteType',
      ],
      (state, {favoriteType, ...account}) => storeBalance(state, account),
    ],
    profileStoreAddressProfile: [['address'], store],
    profileEditImage: [['image'], store],
    profileEditRequest: [['first_name', 'last_name'], noResult],
    profileEditAddressRequest: [['address'], noResult],
    profileChangePasswordRequest: [[], noResult],
    profileVerifyOldPassword: [[], noResult],
    profileStoreOldPassword: [['oldPin'], store],
    profileStoreNewPassword: [['newPin'], store],
    profileSuccess: [[], {success: true}],
    profileError: [['error_message', 'error_code'], store],
    profileClear: [[], reset],
    profileClearRequest: [[], noResult],
    profileClearChangePassword: [[], {oldPin: '', newPin: ''}],
    bannerUrl: [['url'], store],
    profileSetBalance: [['balance'], storeBalance],
    profileDoubtBalance: [[], state => ({...state, doubts: state.doubts + 1})],
    profileUpdateBadge: [['badge'], store],
    profileUpdateBadgePromotion: [['badge_promotion'], store],
    profileUpdateBadgeAlert: [['badge_alert'], store],
    maskingWallet: [['masking'], store],
    balanceRequest: [[], noResult],
    profileStoreImage: [['imageProfile'], store],
    // Not every reply brings a new one.
    tokenStore: [['token'], (state, {token}) => (token ? {...state, token} : state)],
    setCachedBanner: [
      ['bannerId', 'image'],
      (state, {bannerId, image}) => ({...state, cachedBanner: {...state.cachedBanner, [bannerId]: image}}),
    ],
  },
});

export const hasPoint = (profile: ProfileState) => !isNull(profile.point);
export const hasAgent = (profile: ProfileState) => !isNull(profile.agent);
export const hasMerchant = (profile: ProfileState) => !isNull(profile.merchant);
export const getFullName = ({first_name, last_name}: ProfileState) =>
  [first_name, last_name].filter(isNotEmpty).join(' ');

export const getBalance = (state: RootState) => String(state.profile.balance || '0');
export const isBalanceInDoubt = (state: RootState) => state.profile.doubts > 0;
export const getWalletIdMask = (state: RootState) => state.authen.wallet_id || 'x'.repeat(15);
export const getWalletId = (state: RootState) => state.authen.wallet_id;
export const getAgentId = (state: RootState) => state.profile.agent?.agent_id;
export const getErrorCode = (state: RootState) => ({error_code_profile: state.profile.error_code});
export const getChangePasswordParams = ({authen, profile}: RootState) => ({
  mobileNo: authen.mobileNo,
  oldPin: profile.oldPin,
  newPin: profile.newPin,
});
