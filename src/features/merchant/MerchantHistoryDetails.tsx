import {ScrollView, View} from 'react-native';
import type {SceneProps} from '@/navigation/sceneProps';
import {SlipMerchant} from '@/slips/SlipMerchant';
import {s} from '@/theme/styles';

/** The receipt of a payment that the shop received. */
export const MerchantHistoryDetails = ({transaction}: SceneProps['merchantHistoryDetails']) => (
  <View style={[s.flx_i, s.bg_gray, s.pt_navbar]}>
    <ScrollView tabIndex={0} style={s.flx_i}>
      <SlipMerchant payment={transaction} />
    </ScrollView>
  </View>
);
