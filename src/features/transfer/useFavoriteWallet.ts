import {type RefObject, useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {ValidatorField} from '@/components/ValidatorTextInputLayout';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {FavoriteActions} from '@/state/favorite';
import type {RootState} from '@/state/root';

/** Gives the action that lets the user pick a wallet among the favourites; its number then stands in the field. */
export const useFavoriteWallet = (payee: RefObject<ValidatorField | null>) => {
  const dispatch = useDispatch();
  const {success: picked, numberInfo} = useSelector((state: RootState) => state.favorite);
  useEffect(() => {
    if (!picked) return;
    if (numberInfo) payee.current?.setValue(numberInfo);
    dispatch(FavoriteActions.favoriteClearSuccess());
    // Otherwise the next form would begin with this payee.
    dispatch(FavoriteActions.favoriteClearNumber());
  }, [dispatch, payee, picked, numberInfo]);

  return () => {
    router.open(SceneKeys.favorite.transfer, {type: 'push-or-pop'});
    dispatch(FavoriteActions.favoriteClearNumber());
  };
};
