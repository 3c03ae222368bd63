import {defineSlice, emptyTexts, noResult, type Result, store} from './defineSlice';

const texts = emptyTexts(
  'desc',
  'img',
  'transaction_datetime',
  'customer_name',
  'wallet_id',
  'redeem_to',
  'rop_no',
  'point',
);

interface RewardState extends Partial<Result>, Record<keyof typeof texts, string> {
  title?: string;
  expire_txt?: string;
  term_con?: string;
  available?: string;
  transaction_ref?: string;
}

interface Extra {
  fistName: string;
  lastName: string;
  phoneNo: string;
  email: string;
  pelora_mem_no: string;
  rop_mem_no: string;
  pelora_points_convert: string;
}

export const {
  initial: INITIAL_STATE,
  types: RewardTypes,
  actions: RewardActions,
  reducer: RewardReducer,
} = defineSlice<RewardState, Extra>()({
  initial: texts,
  rows: {
    RewardStoreInfo: [['title', 'expire_txt', 'term_con', 'desc', 'img', 'available'], store],
    RewardRedeemRopRequest: [
      ['fistName', 'lastName', 'phoneNo', 'email', 'pelora_mem_no', 'rop_mem_no', 'pelora_points_convert'],
      noResult,
    ],
    RewardStoreTransactionData: [
      ['transaction_datetime', 'customer_name', 'wallet_id', 'redeem_to', 'rop_no', 'point', 'transaction_ref'],
      store,
    ],
    RewardSuccess: [[], {success: true}],
    RewardError: [['error_message', 'error_code'], store],
  },
});
