import {defineSlice, reset, store} from './defineSlice';

export const {
  initial: INITIAL_STATE,
  types: MainPageTypes,
  actions: MainPageActions,
  reducer: MainPageReducer,
} = defineSlice<{menu: string}>()({
  initial: {menu: ''},
  rows: {
    mainStorePage: [['menu'], store],
    mainClear: [[], reset],
  },
});
