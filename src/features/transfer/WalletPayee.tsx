import {type RefObject, useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {pictures} from '@/img/pictures';
import {once, router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {FavoriteActions} from '@/state/favorite';
import type {RootState} from '@/state/root';

interface WalletPayeeProps {
  payee: RefObject<ValidatorField | null>;
  /** The field that comes next. */
  amount: RefObject<ValidatorField | null>;
  /** What stands in the field when the form opens. */
  formatValue?: string;
}

/** Takes the number of another wallet, which can be picked among the favourites. */
export function WalletPayee({payee, amount, formatValue}: WalletPayeeProps) {
  const dispatch = useDispatch();
  const {success: picked, numberInfo} = useSelector((state: RootState) => state.favorite);
  useEffect(() => {
    if (!picked) return;
    if (numberInfo) payee.current?.setValue(numberInfo);
    dispatch(FavoriteActions.favoriteClearSuccess());
    // Otherwise the next form would begin with this payee.
    dispatch(FavoriteActions.favoriteClearNumber());
  }, [dispatch, payee, picked, numberInfo]);

  const pickFavorite = () => {
    router.open(SceneKeys.favorite.transfer, once);
    dispatch(FavoriteActions.favoriteClearNumber());
  };
  return (
    <ValidatorTextInputLayout
      ref={payee}
      type="mobile_number_or_wallet_number"
      floatLabel={false}
      maxLength={15}
      formatValue={formatValue}
      rightImage={pictures.tranFav}
      clearnumber={pickFavorite}
      getNextInput={() => amount.current}
    />
  );
}
