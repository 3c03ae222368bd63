import type {FavoriteEntry} from '@/state/favorite';
import {post} from '../client';
import {Paths} from '../paths';
import type {Text, Value} from './fields';

/** The two list requests send the wallet number in a record of its own. */
type WalletId = {wallet_id?: string} | undefined;

type Favorites = {favoriteDetail: FavoriteEntry[]};

export const favoriteApi = {
  favoriteAdd: (favorite_wallet: Text, favorite_name: Text, wallet_id: Text, favorite_type: Value) =>
    post(Paths.favorite.favorite_add, {favorite_wallet, favorite_name, wallet_id, favorite_type}),

  favoriteList: (wallet_id: WalletId) => post<Favorites>(Paths.favorite.favorite_list, {wallet_id}),

  favoriteDelete: (favorite_wallet: Text, favorite_type: Value, wallet_id: Text) =>
    post(Paths.favorite.favorite_delete, {favorite_wallet, favorite_type, wallet_id}),

  favoriteUpdate: (favorite_id: Value, favorite_wallet: Text, favorite_name: Text, favorite_type: Value) =>
    post(Paths.favorite.favorite_update, {favorite_id, favorite_wallet, favorite_name, favorite_type}),

  favoriteListType: (wallet_id: WalletId, fav_type: Value) =>
    post<Favorites>(Paths.favorite.favorite_list_type, {wallet_id, fav_type}),
};
