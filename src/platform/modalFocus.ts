import {AccessibilityInfo} from 'react-native';
import type {ModalFocus} from './modalFocus.types';

export const modalFocus: ModalFocus = {
  // What lies beneath is kept from the screen reader by the panel's `aria-modal`.
  hold: panel => {
    if (panel.current) AccessibilityInfo.sendAccessibilityEvent(panel.current, 'focus');
    return () => {};
  },
};
