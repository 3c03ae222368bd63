import {buffers, type Channel} from 'redux-saga';
import {actionChannel, spawn, takeLatest} from 'redux-saga/effects';
import {call, flush} from 'typed-redux-saga';
import type {Action} from '@/state/defineSlice';
import type {Watcher} from '@/workflow/watch';
import {coreWatchers, loadFeatureWatchers} from './watchers';

/** Starts a worker for every action that has one. A newer action of a type ends the run before it. */
export function* rootSaga() {
  yield* listen(coreWatchers);

  const early: Channel<Action> = yield actionChannel('*', buffers.expanding());
  const features = yield* call(loadFeatureWatchers);
  yield* listen(features);
  const workers = new Map(features);
  for (const action of yield* flush(early)) {
    const worker = workers.get(action.type);
    if (worker) yield spawn(run, worker, action);
  }
  early.close();
}

function* listen(watchers: readonly Watcher[]) {
  for (const [type, worker] of watchers) yield takeLatest(type, run, worker);
}

function* run(worker: Watcher[1], action: Action) {
  try {
    yield* worker(action);
  } catch (fault) {
    // A fault in one run must not end the others.
    console.error(fault);
  }
}
