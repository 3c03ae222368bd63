import type {RefObject} from 'react';
import type {View} from 'react-native';

export interface Keyboard {
  dismiss(): void;
  /** Keeps keys from whatever lies beneath a view that covers it. Gives the function that ends it. */
  cover(view: RefObject<View | null>): () => void;
}
