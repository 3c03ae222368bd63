import {type ReactNode, useSyncExternalStore} from 'react';
import {StyleSheet, View} from 'react-native';
import {window} from '@/platform/window';
import {Colors} from '@/theme/colors';

/** The room the client is drawn in: the whole screen or, in a wide browser window, one of a phone's size. */
export function PhoneFrame({children}: {children: ReactNode}) {
  const framed = useSyncExternalStore(window.subscribe, window.isFramed);
  const width = useSyncExternalStore(window.subscribe, () => window.size().width);
  const height = useSyncExternalStore(window.subscribe, () => window.size().height);
  return (
    <View style={styles.page}>
      <View id="phone-frame" style={framed ? [styles.frame, {width, height}] : styles.screen}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  screen: {flex: 1, backgroundColor: Colors.bravik},
  frame: {
    // In the middle of a larger window; a smaller one can be scrolled from end to end.
    margin: 'auto',
    overflow: 'hidden',
    backgroundColor: Colors.bravik,
    boxShadow: '0 16px 48px rgba(8, 20, 48, 0.22)',
  },
});
