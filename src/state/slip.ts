import {defineSlice, reset, store} from './defineSlice';

interface SlipState {
  /** The slip's picture has been saved, or could not be: the user may leave the page. */
  saveSlip: boolean;
}

export const {
  initial: INITIAL_STATE,
  types: SlipTypes,
  actions: SlipActions,
  reducer: SlipReducer,
} = defineSlice<SlipState>()({
  initial: {saveSlip: false},
  rows: {
    saveSlipClear: [[], reset],
    saveSlipSuccess: [['saveSlip'], store],
  },
});
