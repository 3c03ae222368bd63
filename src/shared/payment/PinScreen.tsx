import {PINLayout} from '@/components/PINLayout';
import {barOf} from '@/navigation/router';
import {pinTexts} from '@/shared/pin/pinTexts';
import type {Movement} from './movement';
import {usePayment} from './usePayment';

interface PinScreenProps<Given extends object> {
  movement: Movement<Given>;
  given: Given;
}

/** The PIN that sets a movement going. Whoever has sent one stays until the answer, so that no receipt is missed. */
export function PinScreen<Given extends object>({movement, given}: PinScreenProps<Given>) {
  const {pay, pad} = usePayment(movement, given);
  // A scene with a bar of its own has its arrow there, or none.
  const hasBar = movement.pin && barOf({sceneKey: movement.pin.scene, attributes: {}}) !== undefined;
  return <PINLayout leftButton={!hasBar} {...pinTexts[movement.pin?.texts ?? 'wallet']()} {...pad} onChangePIN={pay} />;
}
