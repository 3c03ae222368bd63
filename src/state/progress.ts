import {defineSlice, reset} from './defineSlice';

export const {
  initial: INITIAL_STATE,
  types: ProgressTypes,
  actions: ProgressActions,
  reducer: ProgressReducer,
} = defineSlice<{fetching: boolean}>()({
  initial: {fetching: false},
  rows: {
    progressStart: [[], {fetching: true}],
    progressStop: [[], reset],
  },
});
