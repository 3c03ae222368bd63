import type {Screens} from '@/navigation/sceneTable';
import {portalPinScene, portalScene} from '@/shared/portal/portalScenes';

export const screens = {
  pointWebView: portalScene('points'),
  verifyPin: portalPinScene('points'),
} satisfies Screens;
