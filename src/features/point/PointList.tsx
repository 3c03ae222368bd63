/*
 * Shows the user's points and the campaigns they can be spent on, narrowed by a type if one is
 * chosen. Balance, campaigns and types come from the store; the chosen type and the open state of
 * the option box live here. A press on a campaign turns it into plain values in the current
 * language and opens the detail page with them. Refreshing drops the choice before the caller's
 * reload runs.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {Button} from '@/components/Button';
import {CardList, type CardListProps} from '@/components/CardList';
import {ChoiceLine} from '@/components/ChoiceLine';
import {FittedText} from '@/components/FittedText';
import {Icon} from '@/components/Icon';
import {OptionBox} from '@/components/OptionBox';
import {Text} from '@/components/Text';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {PointCampaign, PointCampaignType} from '@/state/redeem';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {formatComma, formatNoComma} from '@/util/formatter';
import {showAmount} from '@/util/money';
import {CampaignPicture} from './CampaignPicture';

const texts = LocaleKeys.containers.point;

/** The type that stands for all campaigns. */
const ALL = 0;

/**
 * Reads the locale at each call, so titles follow the language at the next render. Any locale
 * other than 'TH' gets the English title.
 */
const titleOf = ({titleTH, titleEN}: PointCampaignType | PointCampaign) =>
  (getCurrentLocale() === 'TH' ? titleTH : titleEN) ?? '';

/**
 * Hands the detail page all it shows, so that page need not look the campaign up again.
 */
const open = (campaign: PointCampaign) => {
  const {campaignId, redeemPoint, cashBack, detailTH, detailEN, startDate, endDate, image = ''} = campaign;
  // The texts mark a line break with a slash and an n, which is replaced below: 'one/ntwo' becomes
  // two lines.
  const details = (getCurrentLocale() === 'TH' ? detailTH : detailEN) ?? '';
  // The names change here from those of the campaign to those of the scene's props. Title and
  // details are fixed in the language of this moment.
  router.open(SceneKeys.point.detail, {
    campaign_id: campaignId,
    redeem_point: redeemPoint,
    amount: formatNoComma(showAmount(cashBack)),
    titled: titleOf(campaign),
    details: details.replaceAll('/n', '\n'),
    start_date: startDate,
    end_date: endDate,
    image,
    type: 'push-or-pop',
  });
};

/** How many points there are, and what they can be redeemed for. */
export function PointList({emptyText, onRefresh}: Required<Pick<CardListProps<unknown>, 'emptyText' | 'onRefresh'>>) {
  const point = useSelector((state: RootState) => state.profile.point);
  // Both lists are filled by the same request, which PointMain sends.
  const {list_campaign: campaigns, list_type: types} = useSelector((state: RootState) => state.redeem);
  // Undefined until the user chooses, which shows the prompt and all campaigns. The type with id 0
  // also shows all campaigns, but under its own title.
  const [type, setType] = useState<PointCampaignType>();
  const [isChoosing, setChoosing] = useState(false);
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
      {types.length > 0 && (
        <View style={[s.ph3, s.pb2, s.bg_white]}>
          <ChoiceLine
            label={translate(texts.main.label.campaign_type)}
            text={type ? titleOf(type) : translate(texts.main.label.please_select_type)}
            isChosen={type !== undefined}
            onPress={() => setChoosing(true)}
          />
        </View>
      )}
      <CardList
        items={type && type.id !== ALL ? campaigns.filter(({typeId}) => typeId === type.id) : campaigns}
        renderItem={campaign => (
          <Button aria-label={titleOf(campaign)} onPress={() => open(campaign)}>
            <CampaignPicture title={titleOf(campaign)} image={campaign.image ?? ''} />
          </Button>
        )}
        emptyText={emptyText}
        onRefresh={() => {
          // The choice is an object out of list_type, and indexOf finds it by identity. Kept
          // across a reload that replaces the list, it would no longer be found there.
          setType(undefined);
          onRefresh();
        }}
      />
      <OptionBox
        isOpen={isChoosing}
        options={types.map(titleOf)}
        chosen={type ? types.indexOf(type) : -1}
        onChoose={place => {
          // The box reports a position. It matches `types` because the options are mapped from
          // that list in the same order, without leaving any out.
          setType(types[place]);
          setChoosing(false);
        }}
        onClose={() => setChoosing(false)}
      />
    </>
  );
}
