/*
 * Wraps FavoritePicker for the payment forms: each scene fixes which kind of favourite is listed
 * and which actions carry the chosen one into the state. The picker dispatches those actions in
 * array order and then goes back.
 */
import {useEffect} from 'react';
import {useDispatch} from 'react-redux';
import {FavoriteTypeMaster} from '@/api/transactionKinds';
import {router} from '@/navigation/router';
import type {SceneProps} from '@/navigation/sceneProps';
import {FavoriteActions, type FavoriteEntry} from '@/state/favorite';
import {FavoritePicker} from './FavoritePicker';

// Forms take `favoriteSuccess` for the sign that a number is there, so it comes last.
const plain = ({id, favoriteName, favoriteNumber, typename, typeId}: FavoriteEntry) => [
  FavoriteActions.favoriteInfo(id, favoriteName, favoriteNumber, typename, typeId),
  FavoriteActions.favoriteSuccess(),
];
const promptPay = ({id, favoriteName, favoriteNumber, typename, typeId}: FavoriteEntry) => [
  FavoriteActions.favoriteInfoPromptpay(id, favoriteName, favoriteNumber, typename, typeId),
  FavoriteActions.favoriteSuccess(),
];
/**
 * Hands over the number alone, without the favoriteSuccess that ends the other two lists.
 */
const account = ({favoriteNumber}: FavoriteEntry) => [FavoriteActions.favoriteAccountStore(favoriteNumber)];

export const FavoriteTransfer = () => <FavoritePicker kind={FavoriteTypeMaster.ORVANE.id} handOver={plain} />;
export const FavoriteTransferPromptpay = () => (
  <FavoritePicker kind={FavoriteTypeMaster.PROMPT_PAY.id} handOver={promptPay} />
);
export const FavortieBillPay = () => <FavoritePicker kind={FavoriteTypeMaster.BILL_PAYMENT.id} handOver={plain} />;

/** For the bills of the mobile operators, which are paid by phone number or fibre account. */
export function BillPaymentFavorite({favorite_type}: Partial<SceneProps['BillpaymentFavorite']>) {
  const dispatch = useDispatch();
  useEffect(() => {
    // Empties the account kept from an earlier choice, so that going back without choosing doesn't
    // leave the old one behind.
    dispatch(FavoriteActions.favoriteAccountStore(''));
    // Without a kind there is nothing to ask for: the scene renders nothing and goes back.
    if (!favorite_type) router.back();
  }, [dispatch, favorite_type]);
  return favorite_type ? <FavoritePicker hasBackItem kind={favorite_type} handOver={account} /> : null;
}
