/*
 * Draws the amount of an operator's bill within the frame of `OperatorPage`. The product, the
 * menu's title and the number come in as props, while the amount is read from the store. The way
 * on only opens the product's info scene: nothing is asked of the server here.
 */
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {FittedText} from '@/components/FittedText';
import {ScrollBody} from '@/components/ScrollBody';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {openScene} from '@/navigation/router';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {showAmount} from '@/util/money';
import {OperatorPage} from './OperatorPage';
import type {Product} from './products';

interface BillDueProps {
  product: Product;
  menu_title: string;
  account_no: string;
}

/** What the bill of a number amounts to. */
export function BillDue({product, menu_title, account_no}: BillDueProps) {
  // Whatever looks the bill up must have stored its amount before this page opens. A later change
  // in the store is drawn too, as the selector subscribes to it.
  const amount = useSelector((state: RootState) => state.billpayment.amount);
  const {total_payment, baht} = LocaleKeys.label.often;
  // Amount and unit are one text, so `FittedText` fits them together and the unit stays beside its
  // number.
  const due = `${showAmount(amount)} ${translate(baht)}`;
  return (
    <OperatorPage
      title={product.title}
      logo={product.logo}
      menuTitle={menu_title}
      account={account_no}
      onNext={() => openScene(product.scenes.info)}
    >
      <ScrollBody style={s.flx_i} contentContainerStyle={[s.ph3, s.pt3]}>
        <Text role="heading" style={[s.f5, s.fw6, s.mb2]}>
          {translate(LocaleKeys.containers.bill_pay.mobile_bill.label.bill_detail)}
        </Text>
        <View style={[s.flx_row, s.aic, s.jcsb, s.pv2, styles.line]}>
          <Text style={s.f5}>{translate(total_payment)}</Text>
          <View style={s.flx_i}>
            <FittedText style={[s.f4, s.b, s.tr]}>{due}</FittedText>
          </View>
        </View>
      </ScrollBody>
    </OperatorPage>
  );
}

const styles = StyleSheet.create({
  line: {gap: 12, borderTopWidth: 1, borderBottomWidth: 1, borderColor: Colors.line},
});
