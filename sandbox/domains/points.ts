import {randomInt} from 'node:crypto';
import {serverTime} from '../clock';
import {party} from '../people';
import {Refusal} from '../reply';
import {secret} from '../secrets';
import {member, type Operations, ok} from '../service';
import {checkPin} from '../world';

export const campaigns = [
  {campaignId: 'C1', typeId: 1, redeemPoint: 500, cashBack: 50, titleTH: 'เงินคืน 50 บาท', titleEN: '50 Baht cash back'},
  {
    campaignId: 'C2',
    typeId: 1,
    redeemPoint: 1000,
    cashBack: 110,
    titleTH: 'เงินคืน 110 บาท',
    titleEN: '110 Baht cash back',
  },
].map(campaign => ({
  ...campaign,
  detailTH: 'เงินคืนเข้ากระเป๋าเงินทันที/nจำกัด 1 สิทธิ์ต่อวัน',
  detailEN: 'Cash back to your wallet at once/nOnce a day',
  startDate: '2024-01-01T00:00:00',
  endDate: '2030-12-31T00:00:00',
  image: `/mobile/views/img/campaign/${campaign.campaignId}`,
}));

export const points: Operations = {
  'POST /mobile/point': member(({world, user}) =>
    ok({
      list_type: [
        {id: 0, titleTH: 'ทั้งหมด', titleEN: 'All'},
        {id: 1, titleTH: 'เงินคืน', titleEN: 'Cash back'},
      ],
      list_campaign: campaigns,
      history_point: world.redemptions
        .filter(redemption => redemption.user === user && redemption.at)
        .map(({at, point, reference}) => ({
          updateAt: serverTime(at),
          transactionSubTypeId: '0314',
          point,
          referenceNoPoint: reference,
        })),
    }),
  ),
  'POST /mobile/transaction/redeem/point/inquiry': member(
    ({world, user, text}) => {
      const campaign = campaigns.find(({campaignId}) => campaignId === text('campaign_id'));
      if (!campaign) throw new Refusal('9100', 'This campaign has ended', 'แคมเปญนี้สิ้นสุดแล้ว');
      if (user.point < campaign.redeemPoint)
        throw new Refusal('9101', 'You have not enough points', 'คะแนนของคุณไม่เพียงพอ');
      const reference = `P${randomInt(1e9, 1e10)}`;
      world.redemptions.unshift({user, reference, point: campaign.redeemPoint, cashBack: campaign.cashBack * 100});
      return ok({reference});
    },
    ['campaign_id'],
  ),
  'POST /mobile/transaction/redeem/point/confirm': member(
    ({world, user, text, language}) => {
      checkPin(user, text('pin_code'));
      const redemption = world.redemptions.find(({reference}) => reference === text('reference'));
      if (redemption?.user !== user) throw new Refusal('9100', 'This transaction does not exist', 'ไม่พบรายการนี้');
      if (redemption.at) throw new Refusal('1058', 'This transaction has already been made', 'รายการนี้ทำไปแล้ว');
      if (user.point < redemption.point) throw new Refusal('9101', 'You have not enough points', 'คะแนนของคุณไม่เพียงพอ');
      const {reference, cashBack: amount} = redemption;
      const payee = party(user, language);
      const {at} = world.book(
        {payer: {name: 'Zendra', wallet: ''}, payee, amount, fee: 0, note: '', subType: '', payeeSubType: '0314'},
        reference,
      );
      redemption.at = at;
      user.point -= redemption.point;
      const {name, wallet} = payee;
      return ok({
        transaction_datetime: serverTime(at),
        reference,
        payer_name: secret(name),
        payer_wallet: secret(wallet),
        point_type: 'Orvane Point',
        redeem_point_type: 'Cash back',
        point: String(redemption.point),
        note: '',
      });
    },
    ['pin_code'],
  ),
  'POST /api/v1/wallet/redeem/rop': member(({user, text}) =>
    ok({
      transaction_datetime: serverTime(),
      customer_name: `${text('firstname')} ${text('lastname')}`,
      wallet_id: user.wallet_id,
      redeem_to: 'Partner miles',
      rop_no: text('rp_ropno'),
      point: text('point'),
      transaction_ref: `P${randomInt(1e9, 1e10)}`,
    }),
  ),

  'GET /mobile-point-service/api/point/url': member(({origin, query, token, language}) =>
    ok({
      url: `${origin}/service/portal/points?request_token=${token}&language=${language}&action=${query.get('action') ?? ''}`,
    }),
  ),
  'POST /mobile-point-service/api/point/pin/request': member(({world, text}) => {
    world.pinRequests.set(text('transaction_id'), text('callback_url'));
    return ok();
  }),
  'POST /mobile-point-service/api/point/pin/verify': member(
    ({world, user, text}) => {
      checkPin(user, text('pin_code'));
      const callback_url = world.pinRequests.get(text('transaction_id'));
      if (!callback_url) throw new Refusal('9100', 'This transaction does not exist', 'ไม่พบรายการนี้');
      const {pathname, searchParams} = new URL(callback_url);
      if (pathname.endsWith('/portal/registered')) {
        Object.assign(user, {isMerchantStatusMock: false, shop: searchParams.get('shop')?.trim() ?? ''});
      }
      return ok({callback_url});
    },
    ['pin_code'],
  ),
  'POST /mobile-point-service/api/token/refresh': member(({token}) => ok({token})),
};
