import {getGlobalStore} from '@/state/globalStore';
import {openScene, router} from './router';

/** Lets tests reach scenes that no control opens, and see what the store holds. */
export const testHooks = {
  open: openScene,
  back: router.back,
  state: () => getGlobalStore().getState(),
};
