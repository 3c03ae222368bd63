import type {favoriteApi} from '@/api/services/favorite';
import {FavoriteActions} from '@/state/favorite';
import {worker} from '@/workflow/worker';

type Api = typeof favoriteApi;
type Of<Creator extends keyof typeof FavoriteActions> = ReturnType<(typeof FavoriteActions)[Creator]>;

const {favoriteSuccess: success, favoriteError: error} = FavoriteActions;

/** Saves a payee under a name. */
export function* favoriteAdd(api: Api, action: Of<'favoriteAdd'>) {
  const {favorite_wallet, favorite_name, wallet_id, favorite_type} = action;
  yield* worker(action, {
    send: () => api.favoriteAdd(favorite_wallet, favorite_name, wallet_id, favorite_type),
    success,
    error,
  });
}
