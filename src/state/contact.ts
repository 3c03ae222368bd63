/*
 * Keeps the call centre's contact details with the outcome of fetching them; a new request clears
 * the outcome but leaves the details in place.
 */
import {defineSlice, noResult, type Result, reset, store} from './defineSlice';

/** How to reach the call centre. */
interface ContactState extends Result {
  tel?: string;
  fax?: string;
  /**
   * Has no initial value, so it is absent until ContactStore brings one.
   */
  email?: string;
}

export const {
  initial: INITIAL_STATE,
  types: ContactTypes,
  actions: ContactActions,
  reducer: ContactReducer,
} = defineSlice<ContactState>()({
  initial: {...noResult, tel: '', fax: ''},
  rows: {
    ContactStore: [['tel', 'fax', 'email'], store],
    ContactClear: [[], reset],
    ContactSuccess: [[], {success: true}],
    ContactError: [['error_message', 'error_code'], store],
    ContactRequest: [[], noResult],
    ContactStoreTel: [['tel'], store],
  },
});
