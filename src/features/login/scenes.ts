import type {Screens} from '@/navigation/sceneTable';

export const screens = {
  loginPin: async () => (await import('./LoginPIN')).LoginPIN,
  loginActivate: async () => (await import('./LoginPINActivated')).LoginPINActivated,
} satisfies Screens;
