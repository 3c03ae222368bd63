import {defineSlice, noResult, type Result, reset, store} from './defineSlice';

/** A branch of the bank. */
export interface BranchMarker {
  coordinate: {latitude: number; longitude: number};
  title: string;
  phone: string;
  address: string;
  serviceDay: string;
  serviceTime: string;
  fax: string;
  image: string;
  /** The way to it from here, as the server measures it. */
  direction: string | number;
}

interface ShopState extends Result {
  shopList: BranchMarker[];
  selectedShop?: BranchMarker;
}

export const {
  initial: INITIAL_STATE,
  types: ShopTypes,
  actions: ShopActions,
  reducer: ShopReducer,
} = defineSlice<ShopState>()({
  initial: {...noResult, shopList: []},
  rows: {
    shopRequest: [[], noResult],
    shopList: [['shopList'], store],
    shopInfo: [['selectedShop'], store],
    shopSuccess: [[], {success: true}],
    shopError: [['error_message', 'error_code'], store],
    shopClear: [[], reset],
  },
});
