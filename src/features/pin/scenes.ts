/*
 * Maps the scene names of the PIN flows, changing a known PIN and replacing a forgotten one, to
 * loaders that import a page when they are called.
 */
import type {Screens} from '@/navigation/sceneTable';

/**
 * `satisfies` checks the table against Screens but keeps its exact keys in the type.
 */
export const screens = {
  ChangePINCurrent: async () => (await import('./ChangePINCurrent')).ChangePINCurrent,
  ChangePINCreate: async () => (await import('./ChangePINCreate')).ChangePINCreate,
  ChangePINConfirm: async () => (await import('./ChangePINConfirm')).ChangePINConfirm,
  fotgotPINMain: async () => (await import('./ForgotPINMain')).ForgotPINMain,
  forgotPINVerify: async () => (await import('./ForgotPINVerify')).ForgotPINVerify,
  forgotPINCreate: async () => (await import('./ForgotPINCreatePIN')).ForgotPINCreatePIN,
  forgotPINConfirm: async () => (await import('./ForgotPINConfirmPIN')).ForgotPINConfirmPIN,
  forgotPINSuccess: async () => (await import('./ForgotPINSuccess')).ForgotPINSuccess,
} satisfies Screens;
