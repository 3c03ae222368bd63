import {ScrollView} from 'react-native';
import {useSelector} from 'react-redux';
import {historySlip} from '@/slips/historySlip';
import {Slip} from '@/slips/Slip';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';

/** The receipt of the movement that was chosen in a history. */
export function HistoryDetail() {
  const {selectedTransaction, taxId} = useSelector((state: RootState) => state.history);
  return (
    <ScrollView tabIndex={0} style={[s.flx_i, s.bg_gray]} contentContainerStyle={s.pt_navbar}>
      {selectedTransaction && <Slip {...historySlip(selectedTransaction)} tax={taxId} />}
    </ScrollView>
  );
}
