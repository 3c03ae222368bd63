import type {Screens} from '@/navigation/sceneTable';
import {SplashRender} from './SplashRender';

/** The first picture comes with the client itself: it has nothing to wait for. */
const splash = async () => SplashRender;
const landing = async () => (await import('./Tutorial')).Tutorial;

export const screens = {
  splash,
  selectVersion: landing,
  tutorial: landing,
} satisfies Screens;
