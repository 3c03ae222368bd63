/*
 * Fixes the size of a digit key, which `PadView` also gives its corner.
 */
import {DigitKey, type DigitKeyProps} from './Keypad';

export const pinKeySize = {circle: 1.25, cell: 1.5};

export function PadViewButton(props: DigitKeyProps) {
  return <DigitKey {...props} size={pinKeySize} />;
}
