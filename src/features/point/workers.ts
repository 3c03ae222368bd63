import type {RedeemApi} from '@/api/services/redeem';
import type {rewardApi} from '@/api/services/reward';
import {ownName} from '@/shared/account/ownName';
import {RedeemActions} from '@/state/redeem';
import {RewardActions} from '@/state/reward';
import {payment} from '@/workflow/payment';
import {worker} from '@/workflow/worker';

type Of<Creator extends keyof typeof RedeemActions> = ReturnType<(typeof RedeemActions)[Creator]>;

const {redeemSuccess: success, redeemError: error} = RedeemActions;

/** Asks what points can be redeemed for, and what has become of the user's. */
export function* getPointCampaignAndHistory(api: typeof RedeemApi, action: Of<'redeemPointGetCampaignAndHistory'>) {
  yield* worker(action, {
    send: () => api.pointGetCampaignAndHistory(),
    store: RedeemActions.redeemPointStoreCampaignAndHistory.from,
    success,
    error,
  });
}

/** Asks for the reference under which a campaign can be redeemed; no points are taken yet. */
export function* redeemPointInquiry(api: typeof RedeemApi, action: Of<'redeemPointRequestInquiry'>) {
  yield* worker(action, {
    sealed: true,
    send: (_, {seal, key}) => api.redeemPointInquiry(seal(String(action.campaign_id)), key),
    needs: ['reference'],
    store: ({reference}, {redeem}) => {
      const campaign = redeem.list_campaign.find(({campaignId}) => campaignId === action.campaign_id);
      return RedeemActions.redeemPointStoreInquiry(reference, campaign && String(campaign.redeemPoint));
    },
    success,
    error,
  });
}

/** Redeems the points. */
export function* redeemPointConfirm(api: typeof RedeemApi, action: Of<'redeemPointRequestConfirm'>) {
  yield* payment(action, {
    sealed: true,
    known: state => ({
      reference: action.reference,
      point: state.redeem.point,
      payer_name: ownName(state),
      payer_wallet: state.authen.wallet_id,
    }),
    send: (_, {seal, key}) => api.redeemPointConfirm(seal(action.pin_code), action.reference ?? '', key),
    open: ['payer_name', 'payer_wallet'],
    store: RedeemActions.redeemPointStoreConfirm.from,
    success,
    error,
  });
}

/** Turns points of the bank's programme into those of a partner's. A refusal is kept as it comes, and ends nothing. */
export function* RewardRopRedeemRequest(
  api: typeof rewardApi,
  action: ReturnType<typeof RewardActions.RewardRedeemRopRequest>,
) {
  yield* worker(action, {
    send: () =>
      api.rewardRopRedeem({
        firstname: action.fistName,
        lastname: action.lastName,
        phone_no: action.phoneNo,
        email: action.email,
        tm_refno: action.pelora_mem_no,
        rp_ropno: action.rop_mem_no,
        point: action.pelora_points_convert,
      }),
    store: RewardActions.RewardStoreTransactionData.from,
    refusals: 'report',
    success: RewardActions.RewardSuccess,
    error: RewardActions.RewardError,
  });
}
