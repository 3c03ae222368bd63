import * as ExpoApplication from 'expo-application';
import {createElement, type ReactNode, useEffect, useState} from 'react';
import {Appearance, AppRegistry, AppState, type AppStateStatus, BackHandler, Platform, View} from 'react-native';
import type {Application, ApplicationState} from './application.types';

const known = (state: AppStateStatus): ApplicationState =>
  state === 'active' || state === 'background' ? state : 'inactive';

// Android would else write white into the fields of its dark mode.
Appearance.setColorScheme('light');

let close = () => BackHandler.exitApp();

if (Platform.OS === 'ios') {
  // iOS has no way for an app to end itself, so an ended client is an empty window.
  const Closable = ({children}: {children: ReactNode}) => {
    const [closed, setClosed] = useState(false);
    useEffect(() => {
      close = () => setClosed(true);
    }, []);
    return closed ? createElement(View) : children;
  };
  AppRegistry.setWrapperComponentProvider(() => Closable);
}

export const application: Application = {
  name: ExpoApplication.applicationName ?? 'Velune',
  version: ExpoApplication.nativeApplicationVersion ?? '',
  buildNumber: ExpoApplication.nativeBuildVersion ?? '',
  state: () => known(AppState.currentState),
  subscribe: listener => {
    const subscription = AppState.addEventListener('change', state => listener(known(state)));
    return () => subscription.remove();
  },
  exit: () => close(),
};
