import {defineSlice, noResult, type Result, reset, store} from './defineSlice';
import type {PortalWebMessage} from './records';

interface PointState extends Result {
  /** What the points portal shows. */
  pointURL: string;
  action: string;
  /** Of the portal's request for the PIN. */
  transaction_id_pin: string;
}

export const {
  initial: INITIAL_STATE,
  types: PointTypes,
  actions: PointActions,
  reducer: PointReducer,
} = defineSlice<PointState, {body: PortalWebMessage; transaction_id: string; pin: string}>()({
  initial: {...noResult, pointURL: '', action: '', transaction_id_pin: ''},
  rows: {
    pointRequestUrl: [['action'], store, noResult, {pointURL: '', transaction_id_pin: ''}],
    pointSetUrl: [['pointURL'], store],
    pointRequestPin: [['body'], noResult],
    pointRequestRefreshToken: [['body'], noResult],
    pointSetTransactionIdPin: [['transaction_id_pin'], store],
    pointRequestVerifyPin: [['transaction_id', 'pin'], noResult],
    pointSuccess: [[], {success: true}],
    pointError: [['error_message', 'error_code'], store],
    pointClear: [[], reset],
  },
});
