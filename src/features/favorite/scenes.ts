/*
 * Maps scene names to loaders that import a page when they are called, so its code needn't be
 * there before.
 */
import type {Screens} from '@/navigation/sceneTable';

/**
 * Four scenes share this module; a repeated import gives back the one already loaded.
 */
const pickers = () => import('./pickers');

export const screens = {
  favoriteDetail: async () => (await import('./FavoriteHome')).FavoriteHome,
  favoriteInfo: async () => (await import('./FavoriteInfo')).FavoriteInfo,
  favoriteEmpty: async () => (await import('./FavoriteEmpty')).FavoriteEmpty,
  favortieTransfer: async () => (await pickers()).FavoriteTransfer,
  transferPromptpay: async () => (await pickers()).FavoriteTransferPromptpay,
  FavortieBillPay: async () => (await pickers()).FavortieBillPay,
  BillpaymentFavorite: async () => (await pickers()).BillPaymentFavorite,
} satisfies Screens;
