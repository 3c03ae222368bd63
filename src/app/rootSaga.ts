import {takeLatest} from 'redux-saga/effects';
import type {Action} from '@/state/defineSlice';
import {watchers} from './watchers';

/** Starts a worker for every action that has one. A newer action of a type ends the run before it. */
export function* rootSaga() {
  for (const [type, worker] of watchers) {
    yield takeLatest(type, function* run(action: Action) {
      try {
        yield* worker(action);
      } catch (fault) {
        // A fault in one run must not end the others.
        console.error(fault);
      }
    });
  }
}
