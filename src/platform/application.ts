/*
 * Gives the client's name, version and state on a phone. Importing it already sets the light
 * colour scheme.
 */
import * as ExpoApplication from 'expo-application';
import {Appearance, AppState, type AppStateStatus} from 'react-native';
import type {Application, ApplicationState} from './application.types';
import {endClient} from './phoneRoot';

// Android would else write white into the fields of its dark mode.
Appearance.setColorScheme('light');

/**
 * React Native also knows states such as "unknown", which count as inactive here, both when asked
 * for and when reported.
 */
const known = (state: AppStateStatus): ApplicationState =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const application: Application = {
  name: ExpoApplication.applicationName ?? 'Velune',
  version: ExpoApplication.nativeApplicationVersion ?? '',
  buildNumber: ExpoApplication.nativeBuildVersion ?? '',
  state: () => known(AppState.currentState),
  subscribe: listener => {
    const subscription = AppState.addEventListener('change', state => listener(known(state)));
    return () => subscription.remove();
  },
  exit: endClient,
};
