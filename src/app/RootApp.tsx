import {useFonts} from 'expo-font';
import {Platform} from 'react-native';
import {Provider} from 'react-redux';
import {defaultStartupType} from '@/util/constants';
import {fontFiles} from './fontFiles';
import {Root} from './Root';
import type {createAppStore} from './store';

export interface StartProps {
  /** Which screen the host wants after login. */
  StartupType?: string;
  StartupLocale?: string;
}

/** What the platform starts. */
export function RootApp({store, StartupType}: StartProps & {store: ReturnType<typeof createAppStore>}) {
  const [loaded, failure] = useFonts(fontFiles);
  // Phones keep the font that a text was first drawn in; browsers put the right one in when it comes. One that cannot be
  // read is no reason to show nothing.
  if (!loaded && !failure && Platform.OS !== 'web') return null;
  return (
    <Provider store={store}>
      <Root startupType={StartupType || defaultStartupType} />
    </Provider>
  );
}
