import {type ReactNode, useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {FormHost} from '@/shared/payment/FormHost';
import type {Movement} from '@/shared/payment/movement';
import type {Action} from '@/state/defineSlice';
import {FavoriteActions} from '@/state/favorite';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';

interface TransferHostProps {
  movement: Movement;
  /** Empties the form once the user has confirmed what was entered. */
  clear?: () => Action;
  /** Stands over the balance. */
  caption?: string;
  /** A form, which raises `transfer.showmodal` when the server has agreed to what was entered. */
  children: ReactNode;
}

/** The page around the form of a transfer. */
export function TransferHost({clear, ...host}: TransferHostProps) {
  const dispatch = useDispatch();
  const confirming = useSelector((state: RootState) => state.transfer.showmodal);

  const close = () => dispatch(TransferActions.showmodalTransfer(false));
  const confirm = () => {
    close();
    dispatch(FavoriteActions.favoriteClearNumber());
    if (clear) dispatch(clear());
  };

  useEffect(() => {
    dispatch(TransferActions.showmodalTransfer(false));
    dispatch(FavoriteActions.favoriteClearNumber());
  }, [dispatch]);

  return <FormHost {...host} confirming={confirming} onClose={close} onConfirm={confirm} />;
}
