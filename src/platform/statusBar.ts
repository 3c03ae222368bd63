import {StatusBar as NativeStatusBar, Platform} from 'react-native';
import {coveredEdges} from './phoneRoot';
import type {StatusBar} from './statusBar.types';

const USUAL_HEIGHT = 20;

export const statusBar: StatusBar = {
  height: () => (Platform.OS === 'android' && NativeStatusBar.currentHeight) || USUAL_HEIGHT,
  // Where the bar has a strip of its own above the client, that is dark on every page.
  setStyle: style =>
    NativeStatusBar.setBarStyle(style === 'light' || coveredEdges.current().top > 0 ? 'light-content' : 'default'),
};
statusBar.setStyle('default');
