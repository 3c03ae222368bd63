/*
 * Shows one campaign from the values its opener hands over, and starts its redemption. The button
 * asks for an inquiry first; once that succeeds, the reference it left in the redeem state is read
 * and passed on to the PIN scene. The points themselves are taken later, by the confirmation that
 * carries this reference.
 */
import {View} from 'react-native';
import {useStore} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {ScrollBody} from '@/components/ScrollBody';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {RedeemActions} from '@/state/redeem';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {formatDayInFigures} from '@/util/dates';
import {formatComma} from '@/util/formatter';
import {useRequest} from '@/workflow/useRequest';
import {CampaignPicture} from './CampaignPicture';

const texts = LocaleKeys.containers.point.detail.label;

/** What a campaign costs and gives. Its button leads to the PIN. */
export function PointDetail(campaign: SceneProps['pointDetail']) {
  // Title and details arrive as finished text in the language of the moment they were opened, so
  // they are shown without translation here.
  const {campaign_id, redeem_point, titled, details, start_date, end_date, image} = campaign;
  // The store itself is taken, not a selected value: the page needs the reference just once, after
  // the inquiry, and does not have to render again for it.
  const {getState} = useStore<RootState>();
  const {ask} = useRequest(RedeemActions.redeemClearSuccess);
  const redeem = () =>
    ask(RedeemActions.redeemPointRequestInquiry(campaign_id), () => {
      // Read inside the callback, because the reference does not exist before redeemPointInquiry
      // has stored it. A value taken while rendering would be the one from before the request.
      const {reference} = getState().redeem;
      router.open(SceneKeys.point.confirm, {reference});
    });
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(texts.title)} />
      <ScrollBody style={s.flx_i} contentContainerStyle={[s.ph3, s.pv3, {gap: 16}]}>
        {image !== '' && <CampaignPicture title={titled} image={image} />}
        <Text role="heading" style={[s.f3, s.b, {color: Colors.bravik}]}>
          {titled}
        </Text>
        <View style={[s.flx_row, {gap: 12}]}>
          <View style={{flex: 65}}>
            <Text style={[s.f6, grey]}>{translate(texts.duedate)}</Text>
            <Text style={s.f5}>{[start_date, end_date].map(formatDayInFigures).join(' - ')}</Text>
          </View>
          <View style={[s.pl2, {flex: 35, borderLeftWidth: 1, borderColor: Colors.line}]}>
            <Text style={[s.f6, grey]}>{translate(texts.point_balance)}</Text>
            <Text style={s.f5}>{formatComma(redeem_point)}</Text>
          </View>
        </View>
        <View style={{borderTopWidth: 1, borderColor: Colors.line}} />
        <View>
          <Text style={[s.f6, grey]}>{translate(texts.detail)}</Text>
          <Text style={s.f5}>{details || '-'}</Text>
        </View>
      </ScrollBody>
      <BottomGradientButton text={translate(texts.confirm)} onPress={redeem} style={[s.mh3, s.mt2, s.mb3]} />
    </View>
  );
}

const grey = {color: Colors.muted};
