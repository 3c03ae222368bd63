import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {CardView} from '@/components/CardView';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {useConfirm} from '@/shared/payment/useConfirm';
import {Rows} from '@/slips/Rows';
import {field, party, type Row} from '@/slips/rows';
import {getBalance} from '@/state/profile';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {displayText} from '@/util/displayText';
import {formatComma, type Value} from '@/util/formatter';
import {listed} from '@/util/objectUtils';
import {movementOf, type Product} from './products';

const {amount: amountText, fee: feeText, total: totalText, detail, note, title_confirm} = LocaleKeys.label.often;
const {from_wallet, balance: balanceText} = LocaleKeys.containers.bill_pay.pea.info.label;

const lines = (caption: LocaleKey, texts: readonly Value[]): Row => ({
  row: 'lines',
  caption: translate(caption),
  lines: texts.map(text => ({text: displayText(text)})),
});

/** The last look at a purchase, as the server has priced it, before the PIN. */
export function PaymentSummary({product}: {product: Product}) {
  const {texts, logo, number, notesFirst} = product;
  const balance = useSelector(getBalance);
  const bill = useSelector((state: RootState) => state.billpayment);
  const [movement] = useState(() => movementOf(product));
  const confirm = useConfirm(movement);

  const packages = listed(bill.details).flatMap(({package: bought}) => (bought ? [bought.package_name] : []));
  const notes = listed(bill.notes).length > 0 ? [lines(note, listed(bill.notes))] : [];
  const rows: Row[] = [
    {...party(from_wallet, bill.payer_name, bill.payer_wallet), picture: 'logoOrvane'},
    {row: 'field', field: field(balanceText, formatComma(balance))},
    {row: 'party', picture: logo, caption: translate(texts.service), name: translate(texts.operator)},
    {row: 'field', field: field(number.caption, bill.customer_id)},
    {
      row: 'amounts',
      above: field(amountText, formatComma(bill.amount)),
      start: field(feeText, formatComma(bill.fee)),
      total: field(totalText, formatComma(bill.total)),
    },
    ...(notesFirst ? notes : []),
    ...('unit' in product ? [lines(detail, packages)] : []),
  ];

  return (
    <View style={[s.flx_i, s.bg_gray]}>
      <GradientNavBar textTitle={translate(title_confirm)} />
      <ScrollView style={s.flx_i} contentContainerStyle={[s.flx_grow, s.ph3, s.pv3]}>
        <CardView style={styles.card}>
          <Rows rows={rows} on="paper" />
        </CardView>
        <View style={s.flx_i} />
        <Text style={[s.f5, s.b, s.tc, s.mt3, styles.warning]}>
          {translate(LocaleKeys.containers.home.wallet.transaction.warning)}
        </Text>
        {!notesFirst && notes.length > 0 && (
          <View style={s.mt3}>
            <Rows rows={notes} on="paper" />
          </View>
        )}
      </ScrollView>
      <BottomGradientButton text={translate(texts.button)} onPress={confirm} style={[s.mh3, s.mt2, s.mb3]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {padding: 20},
  warning: {
    color: Colors.primaryRed,
    backgroundColor: Colors.almostOrange,
    borderRadius: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
});
