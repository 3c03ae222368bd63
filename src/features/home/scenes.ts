/*
 * Lets the navigation load the home screen when the scene's loader is called.
 */
import type {Screens} from '@/navigation/sceneTable';

export const screens = {
  home: async () => (await import('./HomeWallet')).HomeWallet,
} satisfies Screens;
