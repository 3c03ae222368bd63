/*
 * Fixed content without props or state: two centred lines, and below them a white label on a card
 * in the primary colour.
 */
import {View} from 'react-native';
import {s} from '@/theme/styles';
import {CardView} from './CardView';
import {Text} from './Text';

/** Invites to link a bank account. */
export function LinkAccountView() {
  return (
    <View style={[s.flx_i, s.aic, s.jcc, s.pa3]}>
      <Text style={[s.f3, s.tc]}>ผูกบัญชีธนาคาร</Text>
      <Text style={[s.f5, s.tc]}>เพื่อใช้ในการเติมเงินและถอนเงิน</Text>
      <CardView style={[s.bg_primary, s.mt3, s.pa3]}>
        <Text style={[s.white, s.f4]}>ผูกบัญชี</Text>
      </CardView>
    </View>
  );
}
