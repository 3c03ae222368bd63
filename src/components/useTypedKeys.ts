import type {RefObject} from 'react';
import type {View} from 'react-native';

/** Hands over what a keyboard types while the area is in front. Phones have their keypads on the screen. */
export const useTypedKeys = (_area: RefObject<View | null>, _onKey: (key: string) => void) => {};
