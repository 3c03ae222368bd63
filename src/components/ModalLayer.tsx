import {Modal} from 'react-native';
import type {ModalLayerProps} from './ModalLayer.types';

/** Draws its content over everything else of the client, which can't be reached meanwhile. */
export function ModalLayer({isOpen, onBack, children}: ModalLayerProps) {
  return (
    <Modal transparent statusBarTranslucent visible={isOpen} animationType="fade" onRequestClose={onBack}>
      {children}
    </Modal>
  );
}
