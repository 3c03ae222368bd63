import type {ReactNode} from 'react';
import {Image, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {ImageBackground} from '@/components/ImageBackground';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {Colors} from '@/theme/colors';
import {Metrics, s, sizes} from '@/theme/styles';
import {toText} from '@/util/formatter';
import {isNotEmpty} from '@/util/objectUtils';
import {Rows} from './Rows';
import {receiptRows, receiptTitle} from './receiptRows';
import type {SlipDetail} from './slipDetail';
import {TaxInvoice} from './TaxInvoice';

export interface SlipesProps extends SlipDetail {
  /** Adds the payee to the favourites, on the kinds that offer it. */
  onClickSaveImage?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The receipt of a finished movement. */
export function Slipes({onClickSaveImage, style, children, ...detail}: SlipesProps) {
  const {transaction_no, tax_id} = LocaleKeys.containers.home.wallet.slip;
  const badge = Metrics.screen.width / 5;
  const dome = badge + sizes.w1;
  return (
    <View style={[s.ph3, styles.page, style]}>
      <View style={[styles.dome, {width: dome, height: dome, borderRadius: dome / 2}]} />
      <View style={{marginTop: dome / 2}}>
        <ImageBackground source={pictures.slipBackground} style={[styles.card, {paddingTop: dome / 2}]}>
          <Text role="heading" style={[s.f3, s.b, s.tc, {color: Colors.bravik}]}>
            {receiptTitle(detail)}
          </Text>
          <Text style={[s.f6, s.tc, styles.muted]}>{`${translate(transaction_no)} ${toText(detail.referenceNo)}`}</Text>
          {isNotEmpty(detail.tax) && (
            <Text style={[s.f6, s.tc, styles.muted]}>{`${translate(tax_id)} ${toText(detail.tax)}`}</Text>
          )}
          <View style={styles.rule} />
          <Rows rows={receiptRows(detail)} on="paper" onAddFavorite={onClickSaveImage} />
        </ImageBackground>
      </View>
      <Image
        source={pictures.iconAcceptOrg}
        style={[styles.badge, {width: badge, height: badge, top: styles.page.paddingVertical + (dome - badge) / 2}]}
      />
      {children}
      <TaxInvoice invoice={detail.taxInvoice} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {backgroundColor: Colors.gray, paddingVertical: 12},
  dome: {position: 'absolute', top: 12, alignSelf: 'center', backgroundColor: Colors.white},
  badge: {position: 'absolute', alignSelf: 'center'},
  card: {borderRadius: 20, overflow: 'hidden', padding: 20, backgroundColor: 'white'},
  muted: {color: '#667085'},
  rule: {height: 1, backgroundColor: '#E4E8F0', marginVertical: 14},
});
