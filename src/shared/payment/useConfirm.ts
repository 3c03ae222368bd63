import {useEffect} from 'react';
import {useStore} from 'react-redux';
import {openScene, router} from '@/navigation/router';
import {prepareScreen} from '@/navigation/screens';
import {prepareReceipt} from '@/slips/prepareReceipt';
import type {RootState} from '@/state/root';
import {type Movement, receiptOf} from './movement';
import {usePayment} from './usePayment';

interface Confirming<Given extends object> {
  /** What the next scene is opened with. */
  given?: Given;
  /** The user sees what is to be confirmed. */
  isShown?: boolean;
}

/**
 * For the page on which the user checks a movement: gives what its button does. That leads to the PIN, or moves the
 * money where no PIN is asked for.
 */
export function useConfirm<Given extends object>(
  movement: Movement<Given>,
  {given = {} as Given, isShown = true}: Confirming<Given> = {},
) {
  const store = useStore<RootState>();
  const {pay} = usePayment(movement, given);
  const pin = movement.pin?.scene;
  useEffect(() => {
    if (!isShown) return;
    prepareScreen(pin ?? receiptOf(movement, store.getState()).scene);
    prepareReceipt();
  }, [isShown, pin, movement, store]);
  return () => {
    // At once: what is on the sheet is what is paid.
    if (!pin) pay();
    // A tap too many opens no second one.
    else if (router.focused()?.sceneKey !== pin) openScene(pin, {...given, type: undefined});
  };
}
