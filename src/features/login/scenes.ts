/*
 * Maps scene keys of the login feature to functions that import a screen's module when called and
 * hand back its component. The imports sit inside the functions, so reading this table loads no
 * screen yet. `satisfies` checks the table against `Screens` while keeping its own exact keys in
 * the type.
 */
import type {Screens} from '@/navigation/sceneTable';

/**
 * Shared by selectVersion and tutorial, so both keys end at the same component.
 */
const landing = async () => (await import('./Tutorial')).Tutorial;

export const screens = {
  splash: async () => (await import('./SplashRender')).SplashRender,
  selectVersion: landing,
  tutorial: landing,
  loginPin: async () => (await import('./LoginPIN')).LoginPIN,
  loginActivate: async () => (await import('./LoginPINActivated')).LoginPINActivated,
  loginDeviceVerify: async () => (await import('./LoginDeviceVerify')).LoginDeviceVerify,
  loginPinNew: async () => (await import('./LoginPINNew')).LoginPINNew,
  loginPinNoChangeDevice: async () => (await import('./LoginPINNoChangeDeivce')).LoginPINNoChangeDeivce,
  loginPinAgentOTP: async () => (await import('./LoginPINAgentOTP')).LoginPINAgentOTP,
  loginPinAgentNew: async () => (await import('./LoginPINAgentNew')).LoginPINAgentNew,
  loginPinAgentConfirm: async () => (await import('./LoginPINAgentConfirm')).LoginPINAgentConfirm,
  loginPinPay: async () => (await import('./pinReentry')).LoginPINPay,
  loginPinEwallet: async () => (await import('./pinReentry')).LoginPINewallet,
  loginPinPromptpay: async () => (await import('./pinReentry')).LoginPINpromptpay,
  loginOTP: async () => (await import('./LoginOTP')).LoginOTP,
} satisfies Screens;
