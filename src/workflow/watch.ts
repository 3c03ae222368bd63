import type {SagaGenerator} from 'typed-redux-saga';
import type {Action} from '@/state/defineSlice';

/** Which worker an action starts. */
export type Watcher = readonly [type: string, worker: (action: Action) => SagaGenerator<void>];

/** A row of a feature's table of watchers; its worker gets the service object that it asks. */
export const watch = <A extends Action, Api>(
  type: A['type'],
  worker: (api: Api, action: A) => SagaGenerator<void>,
  api: Api,
): Watcher => [type, action => worker(api, action as A)];
