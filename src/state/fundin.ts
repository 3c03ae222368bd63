import {defineSlice, reset, store} from './defineSlice';

interface FundInState {
  /** The user's own code is shown without an amount. */
  isStatic: boolean;
  amounts: string;
}

export const {
  initial: INITIAL_STATE,
  types: FundInTypes,
  actions: FundInActions,
  reducer: FundInReducer,
} = defineSlice<FundInState>()({
  initial: {isStatic: true, amounts: '0'},
  rows: {
    fundInSetStatic: [['isStatic'], store],
    fundInSetAmounts: [['amounts'], store],
    fundInClear: [[], reset],
  },
});
