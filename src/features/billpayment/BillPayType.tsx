import {View} from 'react-native';
import {GradientNavBar} from '@/components/GradientNavBar';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s} from '@/theme/styles';
import {BillerMenu} from './BillerMenu';

/** The menu alone, without the requests to pay. */
export const BillPayType = () => (
  <View style={s.flx_i}>
    <GradientNavBar textTitle={translate(LocaleKeys.containers.bill_pay.title)} />
    <BillerMenu />
  </View>
);
