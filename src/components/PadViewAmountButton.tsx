/*
 * Fixes the size of a digit key, which `PadViewAmount` also gives its point key.
 */
import {DigitKey, type DigitKeyProps} from './Keypad';

export const amountKeySize = {circle: 1.4, cell: 1.7};

export function PadViewAmountButton(props: DigitKeyProps) {
  return <DigitKey {...props} size={amountKeySize} />;
}
