import type {PointCampaign, PointCampaignType, PointHistoryEntry} from '@/state/redeem';
import {post} from '../client';
import {Paths} from '../paths';
import type {Text} from './fields';

type Points = {list_type: PointCampaignType[]; list_campaign: PointCampaign[]; history_point: PointHistoryEntry[]};

/** `payer_name` and `payer_wallet` are encrypted. */
type Redemption = {
  transaction_datetime: string;
  reference: string;
  payer_name: string;
  payer_wallet: string;
  point_type: string;
  redeem_point_type: string;
  point: string;
  note: string;
};

export const RedeemApi = {
  pointGetCampaignAndHistory: () => post<Points>(Paths.point.getPoint),

  redeemPointInquiry: (campaign_id: Text, key: Text) =>
    post<{reference: string}>(Paths.point.redeemPointInquiry, {campaign_id, key}),

  redeemPointConfirm: (pin_code: Text, reference: Text, key: Text) =>
    post<Redemption>(Paths.point.redeemPointConfirm, {pin_code, reference, key}),
};
