/*
 * Maps scene names to loaders that import a page when its scene is asked for, which keeps the
 * pages out of this module's own imports.
 */
import type {Screens} from '@/navigation/sceneTable';
import {pinScene, slipScene} from '@/shared/payment/movementScenes';

/**
 * PIN and slip share this loader, so both work from the same movement object.
 */
const merchantPayment = async () => (await import('./merchantPayment')).merchantPayment;

export const screens = {
  payToMerchantScan: async () => (await import('./PayToMerchantScan')).PayToMerchantScan,
  payToMerchantBillPayment: async () => (await import('./PayToMerchantBillPayment')).PayToMerchantBillPayment,
  payToMerchantInfo: async () => (await import('./PayToMerchantInfo')).PayToMerchantInfo,
  payToMerchantConfirm: async () => (await import('./PayToMerchantConfirm')).PayToMerchantConfirm,
  PayToMerchantPin: pinScene(merchantPayment),
  payToMerchantSlip: slipScene(merchantPayment),
  payFavorite: async () => (await import('./PayFavorite')).PayFavorite,
} satisfies Screens;
