/*
 * Maps scene names to functions that import a component on demand. The PIN and slip scenes have no
 * component listed here: shared builders make them from the bank top-up's movement.
 */
import type {Screens} from '@/navigation/sceneTable';
import {pinScene, slipScene} from '@/shared/payment/movementScenes';

/**
 * Handed to the builders uncalled, so that listing the scenes does not import the movement.
 */
const bankTopup = async () => (await import('./bankTopup')).bankTopup;

export const screens = {
  TopupWallet: async () => (await import('./TopUpWallet')).TopUpWallet,
  TopUpATM: async () => (await import('./TopUpATM')).TopUpATM,
  TopUpAccountBravik: async () => (await import('./TopUpAccountBravik')).TopUpAccountBravik,
  TopUpAccBravikPin: pinScene(bankTopup),
  topupSlip: slipScene(bankTopup),

  TopUpAccountBinding: async () => (await import('./TopUpAccountBinding')).TopUpAccountBinding,
  TopUpATMPin: async () => (await import('./TopUpATMPin')).TopUpATMPin,
  AccountBindingSuccess: async () => (await import('./AccountBindingSuccess')).AccountBindingSuccess,
  YopUpAccBravikMain: async () => (await import('./TopUpAccBravikMain')).TopUpAccBravikMain,
} satisfies Screens;
