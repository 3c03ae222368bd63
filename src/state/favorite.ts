import {defineSlice, noResult, type Result, reset, store} from './defineSlice';
import {pick} from './pick';
import type {RootState} from './root';

/** A saved payee. */
export interface FavoriteEntry {
  id: string | number;
  favoriteName: string;
  /** Wallet, phone, identity or account number. */
  favoriteNumber: string;
  typename: string;
  typeId: string | number;
}

/** A kind of favourite that the user may add. */
export interface FavoriteKind {
  id: string | number;
  typename: string;
}

interface FavoriteState extends Result {
  favoriteTypes: FavoriteKind[];
  favoriteList: FavoriteEntry[];
  /** The favourite that is being added, changed or deleted. */
  favorite_id: string | number;
  favorite_wallet: string;
  favorite_name: string;
  favorite_type: string | number;
  wallet_id: string;
  /** The favourite that was picked; with PP at the end, the one picked for PromptPay. */
  idInfo: string | number;
  nameInfo: string;
  numberInfo: string;
  typeInfo: string;
  typeID: string | number;
  idInfoPP: string | number;
  nameInfoPP: string;
  numberInfoPP: string;
  typeInfoPP: string;
  typeIDPP: string | number;
  /** The number picked for a bill. */
  favorite_account: string;
  isReload: boolean;
  fav_type: number;
}

export const {
  initial: INITIAL_STATE,
  types: FavoriteTypes,
  actions: FavoriteActions,
  reducer: FavoriteReducer,
} = defineSlice<FavoriteState>()({
  initial: {
    ...noResult,
    favoriteTypes: [],
    favoriteList: [],
    favorite_id: '',
    favorite_wallet: '',
    favorite_name: '',
    favorite_type: '',
    wallet_id: '',
    idInfo: '',
    nameInfo: '',
    numberInfo: '',
    typeInfo: '',
    typeID: '',
    idInfoPP: '',
    nameInfoPP: '',
    numberInfoPP: '',
    typeInfoPP: '',
    typeIDPP: '',
    favorite_account: '',
    isReload: false,
    fav_type: 0,
  },
  rows: {
    // Also tells the screen behind a picker that a favourite was picked.
    favoriteSuccess: [[], {success: true}],
    favoriteError: [['error_message', 'error_code'], store],
    favoriteClear: [[], reset],
    favoriteClearRequest: [[], reset],
    favoriteAdd: [['favorite_wallet', 'favorite_name', 'wallet_id', 'favorite_type'], store, noResult],
    favoriteClearSuccess: [[], noResult],
    favoriteStoreFavoriteType: [['favoriteTypes'], store],
    favoriteRequestList: [[], noResult],
    favoriteStoreList: [['favoriteList'], store],
    favoriteInfo: [['idInfo', 'nameInfo', 'numberInfo', 'typeInfo', 'typeID'], store],
    favoriteInfoPromptpay: [['idInfoPP', 'nameInfoPP', 'numberInfoPP', 'typeInfoPP', 'typeIDPP'], store],
    favoriteDelete: [['favorite_wallet', 'favorite_type', 'wallet_id'], store],
    favoriteUpdate: [['favorite_id', 'favorite_wallet', 'favorite_name', 'favorite_type'], store],
    favoriteClearNumber: [[], {numberInfo: '', numberInfoPP: ''}],
    favoriteRequestListType: [['fav_type'], noResult, {favorite_account: ''}],
    favoriteAccountStore: [['favorite_account'], store],
    favoriteAccountClear: [[], {favorite_account: ''}],
  },
});

export const getWalletId = ({authen}: RootState) => pick(authen, 'wallet_id');
