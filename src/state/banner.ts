import {defineSlice, reset, store} from './defineSlice';

export interface PopupPicture {
  /** Path of the picture on the server. */
  imagePath?: string;
  /** What a press on the picture opens. */
  webviewUrl?: string;
}

interface BannerState {
  bannerId: string | number;
  bannerList: PopupPicture[];
  /** Not to be shown again. */
  hideBannerList: (string | number)[];
}

export const {
  initial: INITIAL_STATE,
  types: BannerTypes,
  actions: BannerActions,
  reducer: BannerReducer,
} = defineSlice<BannerState>()({
  initial: {bannerId: '', bannerList: [], hideBannerList: []},
  rows: {
    setBannerId: [['bannerId'], store],
    setBannerList: [['bannerList'], store],
    addHideBannerList: [
      ['bannerId'],
      (state, {bannerId}) =>
        state.hideBannerList.includes(bannerId)
          ? state
          : {...state, hideBannerList: [...state.hideBannerList, bannerId]},
    ],
    clearBannerList: [[], {bannerList: []}],
    bannerClear: [[], reset],
  },
});
