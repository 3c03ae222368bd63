import {LinearGradient} from 'expo-linear-gradient';
import {useLayoutEffect} from 'react';
import {StyleSheet} from 'react-native';
import {ModalBox} from '@/components/ModalBox';
import {lastTap} from '@/platform/lastTap';
import {Colors} from '@/theme/colors';
import {Metrics} from '@/theme/styles';
import {confirmTitle} from './confirmRows';
import {TransactionConfirmModal, type TransactionConfirmProps} from './TransactionConfirmModal';

interface ConfirmSheetProps extends TransactionConfirmProps {
  open: boolean;
  /** The back key and a press above the sheet ask for it. */
  onClose: () => void;
}

/**
 * The confirmation panel in a sheet over the page: everything the user must check before paying.
 *
 *     <ConfirmSheet open={showmodal} onClose={close} type="EWALLET" payer_name={payer_name} ... setAction={enterPin} />
 */
export function ConfirmSheet({open, onClose, ...panel}: ConfirmSheetProps) {
  const maxHeight = Metrics.screen.height - Metrics.statusbar.height;
  // Nobody checks it that quickly: a tap right away, wherever it lands, was meant for the page that waited for an answer.
  useLayoutEffect(() => {
    if (open) lastTap.bringUnheard();
  }, [open]);
  return (
    <ModalBox
      isOpen={open}
      onClose={onClose}
      atBottom
      aria-label={confirmTitle(panel)}
      style={[styles.sheet, {maxHeight}]}
    >
      {/* Darker than the bank's own gradient, for the sake of the small white letters. */}
      <LinearGradient colors={['#2A5FC4', Colors.bravik]} style={styles.ground}>
        <TransactionConfirmModal {...panel} />
      </LinearGradient>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  sheet: {borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden'},
  ground: {flexShrink: 1},
});
