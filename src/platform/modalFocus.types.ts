import type {RefObject} from 'react';
import type {View} from 'react-native';

export interface ModalFocus {
  /**
   * Keeps the focus and the screen reader inside a panel that covers the page. Call it once the panel is drawn; the
   * function that it gives lets go again and brings the focus back to where it was. `dismiss` answers the keyboard's
   * Escape.
   */
  hold(panel: RefObject<View | null>, dismiss?: () => void): () => void;
}
