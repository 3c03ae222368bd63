import {favoriteApi} from '@/api/services/favorite';
import {FavoriteTypes} from '@/state/favorite';
import {type Watcher, watch} from '@/workflow/watch';
import {favoriteAdd} from './workers';

export const watchers: readonly Watcher[] = [watch(FavoriteTypes.FAVORITE_ADD, favoriteAdd, favoriteApi)];
