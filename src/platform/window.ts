/*
 * Answers for a phone's window from React Native's dimensions and from the edges that
 * `coveredEdges` reports. `size` draws on both, so `subscribe` listens to both and its result ends
 * both.
 */
import {Dimensions, PixelRatio, Platform, StyleSheet} from 'react-native';
import {initialWindowMetrics} from 'react-native-safe-area-context';
import {coveredEdges} from './phoneRoot';
import type {ClientWindow} from './window.types';

export const window: ClientWindow = {
  size: () => {
    const {width, height} = Dimensions.get('window');
    const {top, bottom} = coveredEdges.current();
    // Of a height of 800 with 24 covered above and 48 below, 728 remain; the width stays whole.
    return {width, height: height - top - bottom};
  },
  isFramed: () => false,
  coveredBelow: () => coveredEdges.current().bottom,
  subscribe: listener => {
    const subscription = Dimensions.addEventListener('change', listener);
    const unsubscribe = coveredEdges.subscribe(listener);
    return () => {
      subscription.remove();
      unsubscribe();
    };
  },
  textScale: () => PixelRatio.getFontScale(),
  enlarged: letters => letters,
  hairline: StyleSheet.hairlineWidth,
  // Only iPhones without a home button keep room free below the screen's content.
  isNotchedIPhone: Platform.OS === 'ios' && !Platform.isPad && (initialWindowMetrics?.insets.bottom ?? 0) > 0,
};
