import {defineSlice, emptyTexts, noResult, type Result, reset, store} from './defineSlice';

export interface PointCampaignType {
  id: number;
  titleTH: string;
  titleEN: string;
}

/** Gives money back for points. */
export interface PointCampaign {
  campaignId: string | number;
  typeId: number;
  redeemPoint: string | number;
  cashBack: string | number;
  titleTH: string;
  titleEN: string;
  detailTH: string;
  detailEN: string;
  startDate: string;
  endDate: string;
  image: string;
}

export interface PointHistoryEntry {
  updateAt: string;
  transactionSubTypeId: string;
  point: string | number;
  referenceNoPoint: string;
}

const texts = emptyTexts(
  'reference',
  'transaction_datetime',
  'payer_name',
  'payer_wallet',
  'point_type',
  'redeem_point_type',
  'point',
  'key',
);

interface RedeemState extends Result, Record<keyof typeof texts, string> {
  list_type: PointCampaignType[];
  list_campaign: PointCampaign[];
  history_point: PointHistoryEntry[];
  note?: string;
}

export const {
  initial: INITIAL_STATE,
  types: RedeemTypes,
  actions: RedeemActions,
  reducer: RedeemReducer,
} = defineSlice<RedeemState, {campaign_id: string | number; pin_code: string}>()({
  initial: {...noResult, ...texts, list_type: [], list_campaign: [], history_point: []},
  rows: {
    redeemPointGetCampaignAndHistory: [[], noResult],
    redeemPointStoreCampaignAndHistory: [['list_type', 'list_campaign', 'history_point'], store],
    redeemPointRequestInquiry: [['campaign_id'], noResult],
    redeemPointStoreInquiry: [['reference', 'point'], store],
    redeemPointRequestConfirm: [['pin_code', 'reference'], noResult],
    redeemPointStoreConfirm: [
      [
        'transaction_datetime',
        'reference',
        'payer_name',
        'payer_wallet',
        'point_type',
        'redeem_point_type',
        'point',
        'note',
      ],
      store,
    ],
    redeemSuccess: [[], {success: true}],
    redeemClearSuccess: [[], noResult],
    redeemError: [['error_message', 'error_code'], store],
    redeemClear: [[], reset],
  },
});
