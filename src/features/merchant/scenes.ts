/*
 * Maps scene names to what loads them. The merchant's own screens are imported when their loader
 * is called, while the two portal scenes are built at once from the name of the registration
 * portal.
 */
import type {Screens} from '@/navigation/sceneTable';
import {portalPinScene, portalScene} from '@/shared/portal/portalScenes';

/**
 * A static import of one of these components here would load it with the table and undo the delay.
 * The satisfies clause checks the table against Screens yet keeps its exact keys.
 */
export const screens = {
  merchantMain: async () => (await import('./MerchantMain')).MerchantMain,
  merchantQr: async () => (await import('./MerchantQr')).MerchantQr,
  merchantQrInput: async () => (await import('./MerchantQrInputAmount')).MerchantQrInputAmount,
  merchantHistoryStatement: async () => (await import('./MerchantHistoryStatement')).MerchantHistoryStatement,
  merchantHistoryDetails: async () => (await import('./MerchantHistoryDetails')).MerchantHistoryDetails,
  merchantTermAndCon: async () => (await import('./MerchantTermAndCon')).MerchantTermAndCon,
  registerMerchantTermAndCon: async () => (await import('./RegisterMerchantTermAndCon')).RegisterMerchantTermAndCon,
  bookkeeping: async () => (await import('./BookkeepingMain')).BookkeepingMain,
  registerMerchantProfile: portalScene('merchantRegistration'),
  registerMerchantVerifyPin: portalPinScene('merchantRegistration'),
} satisfies Screens;
