import {PINLayout} from '@/components/PINLayout';
import type {Movement} from './movement';
import {pinTexts} from './pinTexts';
import {usePayment} from './usePayment';

interface PinScreenProps<Given extends object> {
  movement: Movement<Given>;
  given: Given;
}

/** The PIN that sets a movement going. Who has sent one stays until the answer is there, so that no receipt is missed. */
export function PinScreen<Given extends object>({movement, given}: PinScreenProps<Given>) {
  const {pay, pad} = usePayment(movement, given);
  const [title, textTitle, textRequire] = pinTexts[movement.pin?.texts ?? 'wallet']();
  return (
    <PINLayout leftButton title={title} textTitle={textTitle} textRequire={textRequire} {...pad} onChangePIN={pay} />
  );
}
