import {View} from 'react-native';
import {controlName} from '@/components/controlNames';
import {GradientNavBar} from '@/components/GradientNavBar';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s} from '@/theme/styles';
import {BillerRow, BillerTile} from './BillerTile';

/** Kinds of bills, none of which can be chosen yet. */
export const BillSelectType = () => (
  <View style={[s.flx_i, s.bg_white]}>
    <GradientNavBar />
    <BillerRow title="ชำระค่าสาธารณูปโภค">
      <BillerTile picture="icMea" name={translate(LocaleKeys.containers.bill_pay.mea.info.label.mea1)} />
      <BillerTile picture="icWaterworks" name={controlName('waterworks')} />
    </BillerRow>
    <BillerRow title="ชำระค่าอื่นๆ">
      <BillerTile picture="icEwallet" name={controlName('eWallet')} />
    </BillerRow>
  </View>
);
