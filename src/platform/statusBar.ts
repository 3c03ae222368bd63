import {StatusBar as NativeStatusBar, Platform} from 'react-native';
import type {StatusBar} from './statusBar.types';

const USUAL_HEIGHT = 20;

export const statusBar: StatusBar = {
  height: () => (Platform.OS === 'android' && NativeStatusBar.currentHeight) || USUAL_HEIGHT,
  setStyle: style => NativeStatusBar.setBarStyle(style === 'light' ? 'light-content' : 'default'),
};
