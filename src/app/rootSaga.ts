import {buffers, type Channel, type Task} from 'redux-saga';
import {actionChannel, call, cancel, fork, take} from 'typed-redux-saga';
import {deferred} from '@/platform/deferred';
import type {Action} from '@/state/defineSlice';
import {StartupTypes} from '@/state/startup';
import type {Watcher} from '@/workflow/watch';
import {coreWatchers, loadFeatureWatchers} from './watchers';

/** Starts a worker for every action that has one. A newer action of a type ends the run before it. */
export function* rootSaga() {
  yield* fork(listen, yield* allActions(), coreWatchers);
  // Holds what is asked before the features' workers are there.
  const actions = yield* allActions();
  yield* take(StartupTypes.STARTUP_DONE);
  // The first picture comes before their code, which is as much as all that it takes to draw it.
  yield* call(() => new Promise<void>(resolve => deferred.afterAnimations(resolve)));
  yield* listen(actions, yield* call(loadFeatureWatchers));
}

const allActions = () => actionChannel<Action>('*', buffers.expanding());

function* listen(actions: Channel<Action>, watchers: readonly Watcher[]) {
  const workers = new Map(watchers);
  const runs = new Map<string, Task>();
  for (;;) {
    const action = yield* take(actions);
    const worker = workers.get(action.type);
    if (!worker) continue;
    const last = runs.get(action.type);
    if (last) yield* cancel(last);
    const task = yield* fork(run, worker, action);
    runs.set(action.type, task);
    // It holds its action, and that may hold a PIN.
    void task.toPromise().finally(() => runs.get(action.type) === task && runs.delete(action.type));
  }
}

function* run(worker: Watcher[1], action: Action) {
  try {
    yield* worker(action);
  } catch (fault) {
    // A fault in one run must not end the others.
    console.error(fault);
  }
}
