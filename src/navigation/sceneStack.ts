import type {SceneKey} from './sceneKeys';
import type {Attributes, Opening} from './sceneTable';

/** One opening of a scene. */
export interface Scene {
  /** Tells the openings of one scene apart. */
  key: string;
  sceneKey: SceneKey;
  /** How the scene was last opened or refreshed. */
  type: Opening | 'refresh';
  attributes: Attributes;
  /** The scenes of one opening of a group share this record and lie next to each other. */
  group?: {name: SceneKey};
}

/** The open scenes, the shown one last. */
export type Stack = readonly Scene[];

/**
 * Opens a scene, or a group at its first scene. A scene joins its group when that is shown; every other opening
 * concerns groups as a whole, so that replacing one takes all of its scenes away.
 */
export const open = (stack: Stack, scene: Scene, asGroup = false): Stack => {
  const shown = stack.at(-1);
  const inShownGroup = (each: Scene) => each.group !== undefined && each.group === shown?.group;
  const joins = !asGroup && scene.group !== undefined && scene.group.name === shown?.group?.name;
  const opened = joins ? {...scene, group: shown?.group} : scene;

  switch (scene.type) {
    case 'replace':
      return [...stack.filter(each => each !== shown && (joins || !inShownGroup(each))), opened];
    case 'reset':
      return joins ? [...stack.filter(each => !inShownGroup(each)), opened] : [opened];
    case 'push-or-pop': {
      const at = stack.findLastIndex(each =>
        asGroup ? each.group?.name === scene.group?.name : each.sceneKey === scene.sceneKey,
      );
      const found = stack[at];
      if (!found) return [...stack, opened];
      const attributes = {...found.attributes, ...scene.attributes};
      return [...stack.slice(0, at), {...found, type: scene.type, attributes}];
    }
    default:
      return [...stack, opened];
  }
};

/** The last scene stays: there is nothing to go back to. */
export const back = (stack: Stack): Stack => (stack.length > 1 ? stack.slice(0, -1) : stack);

/** Gives more attributes to the topmost scene of that key; without such a scene nothing changes. */
export const refresh = (stack: Stack, attributes: Attributes, sceneKey?: SceneKey): Stack => {
  const at = stack.findLastIndex(each => sceneKey === undefined || each.sceneKey === sceneKey);
  return stack.map((each, index) =>
    index === at ? {...each, type: 'refresh', attributes: {...each.attributes, ...attributes}} : each,
  );
};
