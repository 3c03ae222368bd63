import type {ComponentType} from 'react';
import type {LocaleKey} from '@/i18n/localeKeys';
import type {BarStyle} from './barStyles';
import type {BarItem} from './NavItems';
import type {SceneKey} from './sceneKeys';
import type {SceneProps} from './sceneProps';

/** How a scene takes its place among those that are open. */
export type Opening = 'push' | 'replace' | 'reset' | 'push-or-pop';

/** What a scene is opened or refreshed with: the properties of its screen, two of which the bar heeds. */
export interface Attributes {
  hideNavBar?: boolean;
  renderLeftButton?: BarItem;
  [property: string]: unknown;
}

/** The bar that lies over the top of a scene. */
export interface Bar {
  style: BarStyle;
  /** Looked up whenever the bar is drawn. */
  title?: LocaleKey;
  /** A title that is the same in every language. */
  text?: string;
  left?: BarItem;
  right?: BarItem;
}

interface SceneRow {
  /** The way of opening when the caller names none; "push" when absent. */
  type?: Opening;
  /** Without it the screen draws its own top, or none. */
  bar?: Bar;
  group?: SceneKey;
}

type PropsOf<K> = K extends keyof SceneProps ? SceneProps[K] : object;

/** Loads the screens of scenes, each when its scene is first opened. */
export type Screens = {[K in SceneKey]?: () => Promise<ComponentType<PropsOf<K>>>};

export interface SceneTable {
  rows: {[K in SceneKey]?: SceneRow};
  /** Scenes that are left together: the key of each group opens it at the scene named here. */
  groups: {[K in SceneKey]?: SceneKey};
  screens: Screens;
  /** The scene that the client starts with. */
  first: SceneKey;
}
