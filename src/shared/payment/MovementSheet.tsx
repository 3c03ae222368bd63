import {useEffect} from 'react';
import {shallowEqual, useSelector} from 'react-redux';
import {keyboard} from '@/platform/keyboard';
import {ConfirmSheet} from '@/slips/ConfirmSheet';
import type {RootState} from '@/state/root';
import type {Movement} from './movement';
import {useConfirm} from './useConfirm';

export interface MovementSheetProps<Given extends object = object> {
  movement: Movement<Given>;
  /** What the next scene is opened with. */
  given?: Given;
  /** The server has agreed to what was entered: the sheet is open. */
  confirming: boolean;
  /** Closes the sheet: the user goes back to the form. */
  onClose: () => void;
  /** Closes the sheet too: the user goes on, to the PIN that is opened next. As `onClose` when missing. */
  onConfirm?: () => void;
}

/** The sheet that asks whether all is right before money moves. */
export function MovementSheet<Given extends object>(props: MovementSheetProps<Given>) {
  const {movement, given = {} as Given, confirming, onClose, onConfirm = onClose} = props;
  const detail = useSelector((state: RootState) => movement.sheet?.(state, given), shallowEqual);
  const goOn = useConfirm(movement, {given, isShown: confirming});
  useEffect(() => {
    if (confirming) keyboard.dismiss();
  }, [confirming]);
  const confirm = () => {
    onConfirm();
    goOn();
  };
  return <ConfirmSheet open={confirming} onClose={onClose} {...detail} setAction={confirm} />;
}
