import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';
import {Colors} from '@/theme/colors';
import {confirmTitle} from './confirmRows';
import {ModalPanel} from './ModalPanel';
import {TransactionConfirmModal, type TransactionConfirmProps} from './TransactionConfirmModal';

export interface ConfirmSheetProps extends TransactionConfirmProps {
  open: boolean;
  /** The back key and a press above the sheet ask for it. */
  onClose: () => void;
}

/**
 * The confirmation panel in a sheet over the page: everything the user must check before paying. It belongs at the end
 * of the screen's outermost view.
 *
 *     <ConfirmSheet open={showmodal} onClose={close} type="EWALLET" payer_name={payer_name} ... setAction={enterPin} />
 */
export function ConfirmSheet({open, onClose, ...panel}: ConfirmSheetProps) {
  if (!open) return null;
  return (
    <ModalPanel onClose={onClose} title={confirmTitle(panel)}>
      <LinearGradient colors={['#2A5FC4', Colors.bravik]} style={styles.sheet}>
        <TransactionConfirmModal {...panel} />
      </LinearGradient>
    </ModalPanel>
  );
}

const styles = StyleSheet.create({
  sheet: {flexShrink: 1, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden'},
});
