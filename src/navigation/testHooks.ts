import type {Action} from '@/state/defineSlice';
import {getGlobalStore} from '@/state/globalStore';
import {openScene, router} from './router';

/** Lets tests reach scenes that no control opens, and see and change what the store holds. */
export const testHooks = {
  open: openScene,
  back: router.back,
  state: () => getGlobalStore().getState(),
  dispatch: (action: Action) => getGlobalStore().dispatch(action),
};
