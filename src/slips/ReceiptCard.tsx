/*
 * Draws a white card with a round dome rising from the middle of its upper edge and a tick picture
 * in the dome. Title, transaction number and tax number are printed first; the list of rows goes
 * to `Rows`, which draws them in its "paper" look. Dome and picture are placed absolutely on the
 * page while the card is pushed down by a margin, so their measures have to change together.
 */
import type {ReactNode} from 'react';
import {Image, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {ImageBackground} from '@/components/ImageBackground';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {Colors} from '@/theme/colors';
import {Metrics, s, sizes} from '@/theme/styles';
import {toText, type Value} from '@/util/formatter';
import {isNotEmpty} from '@/util/objectUtils';
import type {AddFavorite} from './FavoriteBox';
import {Rows} from './Rows';
import type {Row} from './rows';
import {TornEdge} from './TornEdge';

interface ReceiptCardProps {
  title: string;
  /** Number of the transaction. */
  referenceNo: Value;
  /**
   * Left out together with its caption when empty.
   */
  tax?: Value;
  rows: readonly Row[];
  /** Adds the payee to the favourites, where the rows offer it. */
  onAddFavorite?: AddFavorite;
  /** Printed below the rows. */
  remark?: string;
  /** The lower edge looks torn off. */
  isTorn?: boolean;
  /**
   * Applied after the page's own style. Other vertical padding would move the card but not the
   * dome and the picture.
   */
  style?: StyleProp<ViewStyle>;
  /** What hangs below the card. */
  children?: ReactNode;
}

/** The paper that every receipt is printed on. */
export function ReceiptCard(props: ReceiptCardProps) {
  const {title, referenceNo, tax, rows, onAddFavorite, remark, isTorn = false, style, children} = props;
  const {transaction_no, tax_id} = LocaleKeys.containers.home.wallet.slip;
  // On a screen 360 wide the picture is 72; if `sizes.w1` is 16, the dome is 88. The card then
  // starts at 12 + 44 = 56, the dome spans 12 to 100 and the picture 20 to 92, both centred on the
  // card's edge.
  const badge = Metrics.screen.width / 5;
  const dome = badge + sizes.w1;
  // The order is the order of painting: the card covers the lower half of the dome, and the
  // picture lies on both. Neither can move into the card, whose `overflow` would cut off the upper
  // half.
  return (
    <View style={[s.ph3, styles.page, style]}>
      <View style={[styles.dome, {width: dome, height: dome, borderRadius: dome / 2}]} />
      <View style={{marginTop: dome / 2}}>
        <ImageBackground source={pictures.slipBackground} style={[styles.card, {paddingTop: dome / 2}]}>
          <Text role="heading" style={[s.f3, s.b, s.tc, {color: Colors.bravik}]}>
            {title}
          </Text>
          <Text style={[s.f6, s.tc, styles.muted]}>{`${translate(transaction_no)} ${toText(referenceNo)}`}</Text>
          {isNotEmpty(tax) && <Text style={[s.f6, s.tc, styles.muted]}>{`${translate(tax_id)} ${toText(tax)}`}</Text>}
          <View style={styles.rule} />
          <Rows rows={rows} on="paper" onAddFavorite={onAddFavorite} />
          {remark && <Text style={[s.f6, s.tc, styles.muted, {marginTop: 14}]}>{remark}</Text>}
          {isTorn && <TornEdge side="bottom" />}
        </ImageBackground>
      </View>
      <Image
        source={pictures.iconAcceptOrg}
        style={[styles.badge, {width: badge, height: badge, top: styles.page.paddingVertical + (dome - badge) / 2}]}
      />
      {children}
    </View>
  );
}

/**
 * `dome.top` must equal the page's vertical padding. The card's padding of 20 is counted again as
 * `CARD` in `Rows`, which fits amounts to the width left; its upper padding is replaced by half
 * the dome, so the title starts below it.
 */
const styles = StyleSheet.create({
  page: {backgroundColor: Colors.gray, paddingVertical: 12},
  dome: {position: 'absolute', top: 12, alignSelf: 'center', backgroundColor: Colors.white},
  badge: {position: 'absolute', alignSelf: 'center'},
  card: {borderRadius: 20, overflow: 'hidden', padding: 20, backgroundColor: 'white'},
  muted: {color: Colors.muted},
  rule: {height: 1, backgroundColor: Colors.line, marginVertical: 14},
});
