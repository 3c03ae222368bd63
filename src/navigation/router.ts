import {backKey} from '@/platform/backKey';
import type {SceneKey} from './sceneKeys';
import type {SceneProps} from './sceneProps';
import {back, open, refresh, type Scene, type Stack} from './sceneStack';
import type {Attributes, Opening, SceneTable} from './sceneTable';

type Opened<K extends SceneKey> = K extends keyof SceneProps
  ? [props: SceneProps[K] & {type?: Opening}]
  : [props?: {type?: Opening}];

let table: SceneTable | undefined;
let stack: Stack = [];
let openings = 0;
let holds = 0;
const listeners = new Set<() => void>();

const change = (next: Stack) => {
  stack = next;
  for (const listener of listeners) listener();
};

const sceneOf = (sceneKey: SceneKey, type: Opening, attributes: Attributes, group?: SceneKey): Scene => {
  openings += 1;
  return {key: `${sceneKey}-${openings}`, sceneKey, type, attributes, ...(group && {group: {name: group}})};
};

/** `router.open` for keys and properties that are known only at run time. */
export const openScene = (sceneKey: SceneKey, {type, ...attributes}: Attributes & {type?: Opening} = {}): boolean => {
  const firstOfGroup = table?.groups[sceneKey];
  const row = table?.rows[sceneKey];
  if (firstOfGroup) {
    change(open(stack, sceneOf(firstOfGroup, type ?? 'push', attributes, sceneKey), true));
  } else if (row) {
    change(open(stack, sceneOf(sceneKey, type ?? row.type ?? 'push', attributes, row.group)));
  } else {
    console.warn(`No scene is registered as "${sceneKey}"`);
    return false;
  }
  return true;
};

/** For `open`: a tap too many opens no second one. */
export const once = {type: 'push-or-pop'} as const satisfies {type: Opening};

/** The moves between scenes. */
export const router = {
  /**
   * Opens a scene with the properties of its screen; `type` chooses another way of opening than the scene's own.
   * Gives false, and stays where it is, when no scene is registered under the key.
   */
  open: <K extends SceneKey>(sceneKey: K, ...[props]: Opened<K>): boolean => openScene(sceneKey, {...props}),
  /** Leaves the shown scene for the one below it. */
  back: () => {
    if (!router.isHeld()) change(back(stack));
  },
  /** As `back`, for what can be pressed twice: the scene is left once, and the one below it stays. */
  leave: (sceneKey: SceneKey) => {
    if (router.focused()?.sceneKey === sceneKey) router.back();
  },
  /** Takes the topmost scene of each key away, also from beneath others, which stay. */
  remove: (...sceneKeys: SceneKey[]) => {
    const gone = sceneKeys.map(key => stack.findLast(({sceneKey}) => sceneKey === key));
    const others = stack.filter(scene => !gone.includes(scene));
    if (others.length > 0) change(others);
  },
  /**
   * Keeps the user on the shown scene until the function that it gives is called: no key or button leads away, and
   * whoever closes the client is asked first. What the client opens by itself still opens.
   */
  hold: () => {
    holds += 1;
    change(stack);
    const giveBackKey = backKey.hold();
    let isOver = false;
    return () => {
      if (isOver) return;
      isOver = true;
      holds -= 1;
      change(stack);
      giveBackKey();
    };
  },
  isHeld: () => holds > 0,
  /** Hands more properties to the shown scene, or to the topmost one of the key, and draws it again. */
  refresh: (attributes: Attributes = {}, sceneKey?: SceneKey) => change(refresh(stack, attributes, sceneKey)),
  /** The scene that is shown. */
  focused: () => stack.at(-1),
};

/**
 * Keeps a move for an answer that may come late: by then the user may have gone on to something else, even to a payment,
 * and it is no longer made.
 */
export const unlessGoneOn = (move: () => void) => {
  const scene = router.focused()?.key;
  return () => {
    if (router.focused()?.key === scene && !router.isHeld()) move();
  };
};

/** Messages name scenes, and what every object has, such as "toString", is none. */
const ownRows = <Rows extends object>(rows: Rows): Rows => Object.assign(Object.create(null), rows);

/** Takes the table at start, and opens its first scene. */
export const setScenes = (scenes: SceneTable) => {
  const {rows, groups, screens} = scenes;
  table = {...scenes, rows: ownRows(rows), groups: ownRows(groups), screens: ownRows(screens)};
  change([sceneOf(scenes.first, 'reset', {})]);
};

export const openScenes = () => stack;

/** The bar that the router draws over a scene, if any. */
export const barOf = ({sceneKey, attributes}: Pick<Scene, 'sceneKey' | 'attributes'>) => {
  const bar = table?.rows[sceneKey]?.bar;
  return bar && !attributes.hideNavBar ? {...bar, left: attributes.renderLeftButton ?? bar.left} : undefined;
};

export const screenLoader = (sceneKey: SceneKey) => table?.screens[sceneKey];

export const subscribeScenes = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};
