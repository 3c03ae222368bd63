import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';
import {pick} from './pick';
import type {RootState} from './root';

const texts = emptyTexts(
  'phone_no',
  'mobile',
  'amount',
  'note',
  'name',
  'total',
  'pin',
  'withdrawFrom',
  'fee',
  'referenceNo',
  'id',
  'createAt',
  'date',
  'reference_no',
  'pin_code',
  'data_barcode',
  'amount_barcode',
  'payer_wallet',
  'payee_name',
  'payee_phone',
  'payee_wallet',
  'approval_code',
  'balanced',
  'verify_token',
  'user_id',
  'historyid',
);

interface WithdrawState extends Result, Record<keyof typeof texts, string> {
  reference?: string;
  create_date?: string;
  balance?: string | number;
}

export const {
  initial: INITIAL_STATE,
  types: WithdrawTypes,
  actions: WithdrawActions,
  reducer: WithdrawReducer,
} = defineSlice<WithdrawState, {otp: string}>()({
  initial: {...noResult, ...texts},
  rows: {
    withdrawRequest: [['amount', 'note', 'phone_no'], noResult],
    withdrawConfirm: [['amount', 'note', 'phone_no'], noResult],
    withdrawStoreInfo: [['amount', 'note', 'phone_no'], store],
    withdrawStoreVerifyData: [['user_id', 'verify_token', 'reference', 'historyid', 'referenceNo'], store],
    withdrawSuccessRequest: [['otp'], noResult],
    withdrawStoreOtpToken: [['user_id', 'verify_token', 'reference'], store],
    withdrawOtpRequest: [[], noResult],
    withdrawStoreSuccessInfo: [['fee', 'create_date', 'reference', 'balance'], store],
    withdrawSuccess: [[], {success: true}],
    withdrawError: [['error_message', 'error_code'], store, {success: false}],
    withdrawClear: [[], reset],
  },
});

export const getSuccessParams = ({withdraw}: RootState) =>
  pick(withdraw, 'verify_token', 'reference', 'referenceNo', 'historyid', 'amount', 'note', 'phone_no');
export const getOtpParams = ({withdraw}: RootState) => pick(withdraw, 'user_id', 'verify_token', 'reference');
