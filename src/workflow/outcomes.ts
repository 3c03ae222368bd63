import type {Action} from '@/state/defineSlice';

/** Why a request has failed. The message is for the user, the code is not. */
export interface Failure {
  message: string;
  code?: string;
}

/** How one dispatched request ended. */
export type Outcome =
  | {kind: 'done'}
  | ({kind: 'failed'} & Failure)
  /** The error policy has told the user and moves on by itself: there is nothing left to show. */
  | {kind: 'handled'; code?: string}
  /** A newer request of the same kind took its place, or what it belonged to has ended: its page, or the session. */
  | {kind: 'replaced'};

const waiting = new Map<number, (outcome: Outcome) => void>();
let latest = 0;

/** Marks an action, so that the worker it starts can report back to whoever dispatched it. */
export function awaitOutcome<A extends Action>(action: A, listener: (outcome: Outcome) => void): A {
  latest += 1;
  waiting.set(latest, listener);
  return {...action, meta: {request: latest}};
}

/** Reports the outcome of an action's request; only the first report counts. */
export function settle(action: Action, outcome: Outcome) {
  const request = action.meta?.request;
  if (request === undefined) return;
  const listener = waiting.get(request);
  waiting.delete(request);
  listener?.(outcome);
}

const LEFT = 'REQUEST_LEFT';

/** Says that the page which waits for the outcome of an action has been left. */
export const leave = ({meta}: Action): Action => ({type: LEFT, meta});

/** Whether somebody waits for the outcome of the action. */
export const isRequest = ({type, meta}: Action) => meta !== undefined && type !== LEFT;

/** Finds what `leave` says of an action. */
export const isLeaving =
  ({meta}: Action) =>
  ({type, ...said}: Action) =>
    type === LEFT && said.meta?.request === meta?.request;
