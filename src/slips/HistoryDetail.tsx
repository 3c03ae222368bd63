import {ScrollView} from 'react-native';
import {useSelector} from 'react-redux';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {historySlip} from './historySlip';
import {Slip} from './Slip';

interface HistoryDetailProps {
  /** Says what the receipt shows, where a history has its own way with a movement. */
  read?: typeof historySlip;
}

/** The receipt of the movement that was chosen in a history. */
export function HistoryDetail({read = historySlip}: HistoryDetailProps) {
  const {selectedTransaction, taxId} = useSelector((state: RootState) => state.history);
  return (
    <ScrollView tabIndex={0} style={[s.flx_i, s.bg_gray]} contentContainerStyle={s.pt_navbar}>
      {selectedTransaction && <Slip {...read(selectedTransaction)} tax={taxId} />}
    </ScrollView>
  );
}
