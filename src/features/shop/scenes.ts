/*
 * Maps scene names to loaders that import a page only when its loader is called.
 */
import type {Screens} from '@/navigation/sceneTable';

export const screens = {
  branchDetail: async () => (await import('./ShopMain')).ShopMain,
  shopList: async () => (await import('./ShopList')).ShopList,
  shopDetails: async () => (await import('./ShopDetail')).ShopDetail,
} satisfies Screens;
