import type {favoriteApi} from '@/api/services/favorite';
import {FavoriteActions, getWalletId} from '@/state/favorite';
import {cleanDash} from '@/util/formatter';
import {worker} from '@/workflow/worker';

type Api = typeof favoriteApi;
type Of<Creator extends keyof typeof FavoriteActions> = ReturnType<(typeof FavoriteActions)[Creator]>;

const {favoriteSuccess: success, favoriteError: error} = FavoriteActions;

/** Saves a payee under a name, and without dashes: so it is named when it is changed or deleted. */
export function* favoriteAdd(api: Api, action: Of<'favoriteAdd'>) {
  const {favorite_wallet, favorite_name, wallet_id, favorite_type} = action;
  yield* worker(action, {
    send: () => api.favoriteAdd(cleanDash(favorite_wallet), favorite_name, wallet_id, favorite_type),
    success,
    error,
  });
}

/** Fetches all favourites. */
export function* favoriteListRequest(api: Api, action: Of<'favoriteRequestList'>) {
  yield* worker(action, {
    send: state => api.favoriteList(getWalletId(state)),
    store: ({favoriteDetail}) => FavoriteActions.favoriteStoreList.from({favoriteList: favoriteDetail}),
    success,
    error,
  });
}

/** Fetches the favourites of one kind. They take the place of all others in the slice. */
export function* favoriteListRequestType(api: Api, action: Of<'favoriteRequestListType'>) {
  yield* worker(action, {
    send: state => api.favoriteListType(getWalletId(state), action.fav_type),
    store: ({favoriteDetail}) => FavoriteActions.favoriteStoreList.from({favoriteList: favoriteDetail}),
    success,
    error,
  });
}

export function* deleteFavorite(api: Api, action: Of<'favoriteDelete'>) {
  yield* worker(action, {
    send: () => api.favoriteDelete(action.favorite_wallet, action.favorite_type, action.wallet_id),
    success,
    error,
  });
}

/** Gives a favourite another name. */
export function* updateFavorite(api: Api, action: Of<'favoriteUpdate'>) {
  const {favorite_id, favorite_wallet, favorite_name, favorite_type} = action;
  yield* worker(action, {
    send: () => api.favoriteUpdate(favorite_id, favorite_wallet, favorite_name, favorite_type),
    success,
    error,
  });
}
