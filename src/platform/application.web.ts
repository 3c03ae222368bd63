import Constants from 'expo-constants';
import type {Application, ApplicationState} from './application.types';

const state = (): ApplicationState => (document.visibilityState === 'visible' ? 'active' : 'background');

export const application: Application = {
  name: Constants.expoConfig?.name ?? 'Velune',
  version: Constants.expoConfig?.version ?? '',
  buildNumber: '1',
  state,
  subscribe: listener => {
    const report = () => listener(state());
    document.addEventListener('visibilitychange', report);
    return () => document.removeEventListener('visibilitychange', report);
  },
  // A page can't close its own tab, so an empty one takes the client's place; a reload is the next start. Whatever a
  // timer of the ended client still adds to it stays hidden.
  exit: () => {
    document.open();
    document.write('<!doctype html><title>Velune</title><style>body {display: none}</style>');
    document.close();
  },
};
