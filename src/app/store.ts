import {applyMiddleware, createStore} from 'redux';
import createSagaMiddleware from 'redux-saga';
import {onToken} from '@/api/client';
import {setStore} from '@/state/globalStore';
import {ProfileActions} from '@/state/profile';
import {rootReducer} from '@/state/root';
import {restorable, restore} from './persistence';
import {rootSaga} from './rootSaga';

/** Builds the one store. Its workers listen before restoring can end, since that is what starts the client. */
export function createAppStore() {
  const runner = createSagaMiddleware({onError: () => {}});
  const store = createStore(restorable(rootReducer), applyMiddleware(runner));
  setStore(store);
  onToken(token => store.dispatch(ProfileActions.tokenStore(token)));
  runner.run(rootSaga);
  void restore(store);
  return store;
}
