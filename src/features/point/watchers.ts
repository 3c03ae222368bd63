/*
 * Ties the actions of the points feature to their workers. The web portal brings a ready set of
 * watchers and needs just its action types; campaigns and redemption use RedeemApi, and the
 * exchange into a partner's points uses rewardApi.
 */
import {RedeemApi} from '@/api/services/redeem';
import {rewardApi} from '@/api/services/reward';
import {portals} from '@/shared/portal/portals';
import {portalWatchers} from '@/shared/portal/portalWatchers';
import {PointTypes} from '@/state/point';
import {RedeemTypes} from '@/state/redeem';
import {RewardTypes} from '@/state/reward';
import {type Watcher, watch} from '@/workflow/watch';
import {getPointCampaignAndHistory, RewardRopRedeemRequest, redeemPointConfirm, redeemPointInquiry} from './workers';

/**
 * The API beside a worker becomes its first parameter, so the two must match in type.
 */
export const watchers: readonly Watcher[] = [
  ...portalWatchers(portals.points, {
    address: PointTypes.POINT_REQUEST_URL,
    pin: PointTypes.POINT_REQUEST_PIN,
    verifyPin: PointTypes.POINT_REQUEST_VERIFY_PIN,
    refreshToken: PointTypes.POINT_REQUEST_REFRESH_TOKEN,
  }),
  watch(RedeemTypes.REDEEM_POINT_GET_CAMPAIGN_AND_HISTORY, getPointCampaignAndHistory, RedeemApi),
  watch(RedeemTypes.REDEEM_POINT_REQUEST_INQUIRY, redeemPointInquiry, RedeemApi),
  watch(RedeemTypes.REDEEM_POINT_REQUEST_CONFIRM, redeemPointConfirm, RedeemApi),
  watch(RewardTypes.REWARD_REDEEM_ROP_REQUEST, RewardRopRedeemRequest, rewardApi),
];
