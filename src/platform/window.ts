import {Dimensions, Platform, StyleSheet} from 'react-native';
import {initialWindowMetrics} from 'react-native-safe-area-context';
import type {ClientWindow} from './window.types';

const covered = initialWindowMetrics?.insets ?? {top: 0, bottom: 0};

// On iOS the layouts leave 20 points for the status bar and have a higher tab bar where there is no home button.
const insets =
  Platform.OS === 'ios' ? {top: Math.max(0, covered.top - 20), bottom: 0} : {top: covered.top, bottom: covered.bottom};

const size = () => {
  const {width, height} = Dimensions.get('window');
  return {width, height: height - insets.top - insets.bottom};
};

export const window: ClientWindow = {
  size,
  isFramed: () => false,
  insets,
  subscribe: listener => {
    const subscription = Dimensions.addEventListener('change', listener);
    return () => subscription.remove();
  },
  hairline: StyleSheet.hairlineWidth,
  // Only iPhones without a home button keep room free below the screen's content.
  isNotchedIPhone: Platform.OS === 'ios' && !Platform.isPad && covered.bottom > 0,
};
