/*
 * Shows the user's code with the amount from the fund-in state, which it follows live and never
 * changes. The amount line appears unless the code is static.
 */
import {ScrollView, View} from 'react-native';
import {useSelector} from 'react-redux';
import {AmountLine} from '@/components/AmountLine';
import {GradientNavBar} from '@/components/GradientNavBar';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';
import {formatAmount} from '@/util/formatter';
import {OwnCode} from './OwnCode';

/** Shows the user's own code as large as it gets, for an agent who tops the wallet up. */
export function TopupAgentShowMyQR() {
  const {isStatic, amounts} = useSelector((state: RootState) => state.fundin);
  const {first_name, last_name} = useSelector((state: RootState) => state.profile);
  // The code takes two thirds of the width and the logo a quarter of the code: 260 and 65 on a
  // screen 390 wide.
  const {width} = Metrics.screen;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar />
      <ScrollView contentContainerStyle={[s.flx_grow, s.jcc, s.pa3]}>
        {!isStatic && <AmountLine caption="ยอดรวม" amount={`${formatAmount(amounts)} บาท`} />}
        <OwnCode amount={amounts} size={(2 * width) / 3} logoSize={width / 6} owner={`${first_name} ${last_name}`} />
      </ScrollView>
    </View>
  );
}
