import {Dimensions, Platform, StyleSheet} from 'react-native';
import {initialWindowMetrics} from 'react-native-safe-area-context';
import type {ClientWindow} from './window.types';

const size = () => {
  const {width, height} = Dimensions.get('window');
  return {width, height};
};

export const window: ClientWindow = {
  size,
  isFramed: () => false,
  subscribe: listener => {
    const subscription = Dimensions.addEventListener('change', listener);
    return () => subscription.remove();
  },
  hairline: StyleSheet.hairlineWidth,
  // Only iPhones without a home button keep room free below the screen's content.
  isNotchedIPhone: Platform.OS === 'ios' && !Platform.isPad && (initialWindowMetrics?.insets.bottom ?? 0) > 0,
};
