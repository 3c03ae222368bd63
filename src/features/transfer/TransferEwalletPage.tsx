import {View} from 'react-native';
import {s} from '@/theme/styles';
import {TransferEwallet} from './TransferEwallet';

/** The form alone, under the bar of its scene. */
export function TransferEwalletPage() {
  return (
    <View style={[s.flx_i, s.pt_navbar]}>
      <TransferEwallet />
    </View>
  );
}
