/*
 * Has each `SHOP_REQUEST` action handled by the `shop` worker, with `shopApi` passed in.
 */
import {shopApi} from '@/api/services/shop';
import {ShopTypes} from '@/state/shop';
import {type Watcher, watch} from '@/workflow/watch';
import {shop} from './workers';

export const watchers: readonly Watcher[] = [watch(ShopTypes.SHOP_REQUEST, shop, shopApi)];
