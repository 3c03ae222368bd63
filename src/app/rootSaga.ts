import {buffers, type Channel, type Task} from 'redux-saga';
import {actionChannel, call, cancel, flush, fork, join, put, take, takeEvery} from 'typed-redux-saga';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {deferred} from '@/platform/deferred';
import type {Action} from '@/state/defineSlice';
import {ProgressActions} from '@/state/progress';
import {RoutesTypes} from '@/state/routes';
import {explain} from '@/workflow/explain';
import {isRequest, settle} from '@/workflow/outcomes';
import type {Watcher} from '@/workflow/watch';
import {coreWatchers} from './watchers';

/** Starts a worker for every action that has one. A newer action of a type ends the run before it. */
export function* rootSaga() {
  yield* fork(listen, yield* allActions(), coreWatchers);
  // Holds what is asked before the features' workers are there.
  const actions = yield* allActions();
  yield* take(RoutesTypes.ROUTES_FOCUS);
  // The first picture comes before their code, which is as much as all that it takes to draw it.
  yield* call(() => new Promise<void>(resolve => deferred.afterAnimations(resolve)));
  yield* listen(actions, yield* fetchWorkers(actions));
}

const allActions = () => actionChannel<Action>('*', buffers.expanding());

/**
 * The features' workers, with all that they need to speak to the server. Only a browser can fail here: it fetches their
 * code. Whoever has asked for something is told, and the next request has it fetched again.
 */
function* fetchWorkers(actions: Channel<Action>) {
  const overlay = yield* takeEvery(isRequest, function* () {
    yield* put(ProgressActions.progressStart('workers'));
  });
  for (;;) {
    try {
      const {featureWatchers} = yield* call(() => import('./featureWatchers'));
      yield* cancel(overlay);
      yield* put(ProgressActions.progressStop('workers'));
      return featureWatchers;
    } catch {
      yield* put(ProgressActions.progressStop('workers'));
      const held = yield* flush(actions);
      // Before anybody is told, since that may lead to the next request at once.
      const next = yield* fork(nextRequest);
      const message = translate(LocaleKeys.error.api.app.network_error);
      for (const action of held) settle(action, {kind: 'failed', message});
      yield* join(next);
    }
  }
}

function* nextRequest() {
  yield* take(isRequest);
}

function* listen(actions: Channel<Action>, watchers: readonly Watcher[]) {
  const workers = new Map(watchers);
  const runs = new Map<string, Task>();
  for (;;) {
    const action = yield* take(actions);
    const worker = workers.get(action.type);
    if (!worker) {
      if (watchers !== coreWatchers && isRequest(action)) explain(action.type, 'No row of a watchers.ts names it');
      continue;
    }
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
