import {defineSlice, store} from './defineSlice';

/** The main area that was opened last. */
export const {
  initial: INITIAL_STATE,
  types: MainTypes,
  actions: MainActions,
  reducer: MainReducer,
} = defineSlice<{nameAction: string}>()({
  initial: {nameAction: 'home'},
  rows: {
    mainActionStore: [['nameAction'], store],
  },
});
