/*
 * Keeps the address of the direct debit registration page and how the request for it ended.
 */
import {defineSlice, noResult, type Result, reset, store} from './defineSlice';

/**
 * A new request leaves debitUrl in place, so go by success, not by a filled address.
 */
interface DebitUserState extends Result {
  /** The page on which the user registers for direct debit. */
  debitUrl: string;
}

export const {
  initial: INITIAL_STATE,
  types: DebitUserTypes,
  actions: DebitUserActions,
  reducer: DebitUserReducer,
} = defineSlice<DebitUserState>()({
  initial: {...noResult, debitUrl: ''},
  rows: {
    debitUserRegisterRequest: [[], noResult],
    debitUserRegisterStore: [['debitUrl'], store],
    debitUserSuccess: [[], {success: true}],
    debitUserError: [['error_message', 'error_code'], store],
    debitUserClear: [[], reset],
  },
});
