import type {RefObject} from 'react';
import type {ImageSourcePropType, View} from 'react-native';

export interface Capture {
  /** Fetches what views will show, so that capturing them needs no connection. */
  prepare(pictures: readonly ImageSourcePropType[]): void;
  /** A picture of the view and all that is in it, also of what is scrolled out of sight: a PNG as Base64 text. */
  view(view: RefObject<View | null>): Promise<string>;
}
