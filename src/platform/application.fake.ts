/*
 * Holds the state in memory and only counts exits. `setState` stores the new state before it tells
 * the listeners, so one that asks `state()` already gets the new one.
 */
import type {Application, ApplicationState} from './application.types';

const listeners = new Set<(state: ApplicationState) => void>();

export const applicationFake = {
  state: 'active' as ApplicationState,
  exits: 0,
  setState(state: ApplicationState) {
    applicationFake.state = state;
    for (const listener of listeners) listener(state);
  },
};

export const application: Application = {
  name: 'Velune',
  version: '1.0.0',
  buildNumber: '1',
  state: () => applicationFake.state,
  subscribe: listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  exit: () => {
    applicationFake.exits += 1;
  },
};
