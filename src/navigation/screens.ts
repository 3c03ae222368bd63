import type {ComponentType} from 'react';
import {screenLoader} from './router';
import type {SceneKey} from './sceneKeys';
import type {Attributes} from './sceneTable';

type Screen = ComponentType<Attributes>;

const screens = new Map<SceneKey, Screen>();

/** The screen of a scene, once its code is there. */
export const screenOf = (sceneKey: SceneKey) => screens.get(sceneKey);

/** Fetches the code of a scene that is about to be opened. If that fails, opening it tries again. */
export const prepareScreen = (sceneKey: SceneKey) => {
  if (!screens.has(sceneKey)) loadScreen(sceneKey).catch(() => {});
};

export const loadScreen = async (sceneKey: SceneKey) => {
  const screen = await screenLoader(sceneKey)?.();
  // Whoever opens a scene is held to the properties of its screen, so the screen can be drawn with what it was given.
  if (screen) screens.set(sceneKey, screen as Screen);
};
