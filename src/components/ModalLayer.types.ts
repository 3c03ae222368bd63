import type {ReactNode} from 'react';

export interface ModalLayerProps {
  isOpen: boolean;
  /** The back key was pressed. */
  onBack: () => void;
  children: ReactNode;
}
