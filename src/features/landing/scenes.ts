/*
 * Maps the landing scenes to loaders; two names share one and show the same component.
 */
import type {Screens} from '@/navigation/sceneTable';

const landing = async () => (await import('./Tutorial')).Tutorial;

export const screens = {
  splash: async () => (await import('./SplashRender')).SplashRender,
  selectVersion: landing,
  tutorial: landing,
} satisfies Screens;
