import {reloadAppAsync} from 'expo';
import {type ReactNode, useEffect, useState} from 'react';
import {AppRegistry, AppState, BackHandler, type GestureResponderEvent, Platform, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context';
import {lastTap} from './lastTap';

interface Edges {
  top: number;
  bottom: number;
}

const STATUS_BAR_OF_THE_LAYOUTS = 20;

/**
 * What the system covers of the screen and the layouts don't know of. On iOS they leave room for a plain status bar
 * themselves, and have a higher tab bar where there is no home button.
 */
const edgesOf = ({top, bottom}: Edges): Edges =>
  Platform.OS === 'ios' ? {top: Math.max(0, top - STATUS_BAR_OF_THE_LAYOUTS), bottom: 0} : {top, bottom};

let edges = edgesOf(initialWindowMetrics?.insets ?? {top: 0, bottom: 0});
const listeners = new Set<() => void>();

export const coveredEdges = {
  current: () => edges,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

/** Whether a finger lies on the client. */
export const touch = {isDown: false};

const begin = ({nativeEvent: {changedTouches}}: GestureResponderEvent) => {
  for (const {pageX: x, pageY: y, timestamp: at} of changedTouches) lastTap.begin({x, y, at});
  touch.isDown = true;
  return false;
};
const end = ({nativeEvent: {changedTouches}}: GestureResponderEvent) => {
  for (const {timestamp} of changedTouches) lastTap.end(timestamp);
  touch.isDown = false;
};

let close = () => {};

/**
 * Neither system ends an app at once: iOS never, Android when it likes. So an ended client is an empty window, and
 * whoever comes back to it finds the next start.
 */
export function endClient() {
  close();
  AppState.addEventListener('change', state => {
    if (state === 'active') reloadAppAsync();
  });
  BackHandler.exitApp();
}

function Room({children}: {children: ReactNode}) {
  const [closed, setClosed] = useState(false);
  const {top, bottom} = edgesOf(useSafeAreaInsets());
  useEffect(() => {
    close = () => setClosed(true);
  }, []);
  useEffect(() => {
    if (top === edges.top && bottom === edges.bottom) return;
    edges = {top, bottom};
    for (const listener of listeners) listener();
  }, [top, bottom]);
  if (closed) return null;
  return (
    <View
      // Asked before what lies under the finger hears of the touch.
      onStartShouldSetResponderCapture={begin}
      onTouchEnd={end}
      onTouchCancel={end}
      style={{flex: 1, paddingBottom: bottom, backgroundColor: 'white'}}
    >
      <View style={{height: top, backgroundColor: '#013CA6'}} />
      <View style={{flex: 1}}>{children}</View>
    </View>
  );
}

const PhoneRoot = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <Room>{children}</Room>
  </SafeAreaProvider>
);

AppRegistry.setWrapperComponentProvider(() => PhoneRoot);
