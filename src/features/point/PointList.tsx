import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {Button} from '@/components/Button';
import {CardList, type CardListProps} from '@/components/CardList';
import {FittedText} from '@/components/FittedText';
import {Icon} from '@/components/Icon';
import {Text} from '@/components/Text';
import {currentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {PointCampaign} from '@/state/redeem';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {formatComma, formatNoComma} from '@/util/formatter';
import {showAmount} from '@/util/money';
import {CampaignPicture} from './CampaignPicture';

const texts = LocaleKeys.containers.point;

const inLanguage = ({titleTH, titleEN, detailTH, detailEN}: PointCampaign) =>
  currentLocale() === 'TH' ? {titled: titleTH, details: detailTH} : {titled: titleEN, details: detailEN};

const open = (campaign: PointCampaign) => {
  const {campaignId, redeemPoint, cashBack, startDate, endDate, image = ''} = campaign;
  const {titled = '', details = ''} = inLanguage(campaign);
  router.open(SceneKeys.point.detail, {
    campaign_id: campaignId,
    redeem_point: redeemPoint,
    amount: formatNoComma(showAmount(cashBack)),
    titled,
    details: details.replaceAll('/n', '\n'),
    start_date: startDate,
    end_date: endDate,
    image,
    type: 'push-or-pop',
  });
};

/** How many points there are, and what they can be redeemed for. */
export function PointList(list: Pick<CardListProps<unknown>, 'emptyText' | 'onRefresh'>) {
  const point = useSelector((state: RootState) => state.profile.point);
  const campaigns = useSelector((state: RootState) => state.redeem.list_campaign);
  const sum = `${formatComma(point)} ${translate(texts.label.point)}`;
  return (
    <>
      <View style={[s.flx_row, s.aic, s.ph3, s.bg_white, {minHeight: 56, gap: 12}]}>
        <View style={s.flx_i}>
          <FittedText style={[s.f4, s.fw6]}>{sum}</FittedText>
        </View>
        <Button
          onPress={() => router.open(SceneKeys.point.termcon)}
          style={[s.flx_row, s.aic, {minHeight: 44, gap: 6}]}
        >
          <Text style={[s.f6, s.accent]}>{translate(texts.list.label.termcon)}</Text>
          <Icon name="angle-right" style={[s.f4, s.accent]} />
        </Button>
      </View>
      <CardList
        items={campaigns}
        renderItem={campaign => {
          const {titled = ''} = inLanguage(campaign);
          return (
            <Button aria-label={titled} onPress={() => open(campaign)}>
              <CampaignPicture title={titled} image={campaign.image ?? ''} />
            </Button>
          );
        }}
        {...list}
      />
    </>
  );
}
