/*
 * Pairs the requests to add, list, delete and rename favourites with their workers and the
 * favourite API. Listing has two entries, one for all kinds and one for a single kind.
 */
import {favoriteApi} from '@/api/services/favorite';
import {FavoriteTypes} from '@/state/favorite';
import {type Watcher, watch} from '@/workflow/watch';
import {deleteFavorite, favoriteAdd, favoriteListRequest, favoriteListRequestType, updateFavorite} from './workers';

export const watchers: readonly Watcher[] = [
  watch(FavoriteTypes.FAVORITE_ADD, favoriteAdd, favoriteApi),
  watch(FavoriteTypes.FAVORITE_REQUEST_LIST, favoriteListRequest, favoriteApi),
  watch(FavoriteTypes.FAVORITE_REQUEST_LIST_TYPE, favoriteListRequestType, favoriteApi),
  watch(FavoriteTypes.FAVORITE_DELETE, deleteFavorite, favoriteApi),
  watch(FavoriteTypes.FAVORITE_UPDATE, updateFavorite, favoriteApi),
];
