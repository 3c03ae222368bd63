import {defineSlice, store} from './defineSlice';

/** The scene in focus, as the router tells it. */
export interface FocusedScene {
  sceneKey?: string;
  /** Tells the openings of one scene apart. */
  key?: string;
  name?: string;
  /** How the scene was reached, such as "push" or "reset". */
  type?: string;
  hideNavBar?: boolean;
}

export const {
  initial: INITIAL_STATE,
  types: RoutesTypes,
  actions: RoutesActions,
  reducer: RoutesReducer,
} = defineSlice<{scene: FocusedScene}>()({
  initial: {scene: {}},
  rows: {
    routesFocus: [['scene'], store],
  },
});
