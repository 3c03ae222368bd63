import type {Store} from 'redux';
import type {Action} from './defineSlice';
import type {RootState} from './root';

type AppStore = Store<RootState, Action>;

let globalStore: AppStore | undefined;

/** Keeps the one store for code that no component or worker hands it to. */
export const setStore = (store: AppStore) => {
  globalStore = store;
};

export const getGlobalStore = (): AppStore => {
  if (!globalStore) throw new Error('The store is not built yet');
  return globalStore;
};
