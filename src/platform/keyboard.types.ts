import type {RefObject} from 'react';
import type {View} from 'react-native';

export interface Keyboard {
  dismiss(): void;
  /** Whether one comes onto the screen with the focus, and covers a part of the page. */
  isOnScreen(): boolean;
  /** Keeps keys from whatever lies beneath a view that covers it. Gives the function that ends it. */
  cover(view: RefObject<View | null>): () => void;
}
