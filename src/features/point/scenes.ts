/*
 * Maps the scene names of the points feature to their pages, which are imported on demand.
 */
import type {Screens} from '@/navigation/sceneTable';
import {pinScene, slipScene} from '@/shared/payment/movementScenes';
import {portalPinScene, portalScene} from '@/shared/portal/portalScenes';

/**
 * Shared by the PIN and the slip scene, so both work from the same movement.
 */
const redemption = async () => (await import('./redemption')).redemption;

export const screens = {
  pointWebView: portalScene('points'),
  verifyPin: portalPinScene('points'),
  pointMain: async () => (await import('./PointMain')).PointMain,
  pointTermAndCon: async () => (await import('./PointTermAndCon')).PointTermAndCon,
  pointDetail: async () => (await import('./PointDetail')).PointDetail,
  pointConfirm: pinScene(redemption),
  pointSlip: slipScene(redemption),
} satisfies Screens;
