import IBMPlexSansThai from '@expo-google-fonts/ibm-plex-sans-thai/400Regular/IBMPlexSansThai_400Regular.ttf';
import IBMPlexSansThaiMedium from '@expo-google-fonts/ibm-plex-sans-thai/500Medium/IBMPlexSansThai_500Medium.ttf';
import IBMPlexSansThaiSemiBold from '@expo-google-fonts/ibm-plex-sans-thai/600SemiBold/IBMPlexSansThai_600SemiBold.ttf';
import IBMPlexSansThaiBold from '@expo-google-fonts/ibm-plex-sans-thai/700Bold/IBMPlexSansThai_700Bold.ttf';
import {useFonts} from 'expo-font';
import {Platform} from 'react-native';
import {Provider} from 'react-redux';
import {fonts} from '@/theme/fonts';
import {defaultStartupType} from '@/util/constants';
import {Root} from './Root';
import {createAppStore} from './store';

const store = createAppStore();

interface StartProps {
  /** Which screen the host wants after login. */
  StartupType?: string;
  StartupLocale?: string;
}

/** What the platform starts. */
export function RootApp({StartupType}: StartProps) {
  const [loaded, failure] = useFonts({
    [fonts.regular]: IBMPlexSansThai,
    [fonts.medium]: IBMPlexSansThaiMedium,
    [fonts.semiBold]: IBMPlexSansThaiSemiBold,
    [fonts.bold]: IBMPlexSansThaiBold,
  });
  // Phones keep the font that a text was first drawn in; browsers put the right one in when it comes. One that cannot be
  // read is no reason to show nothing.
  if (!loaded && !failure && Platform.OS !== 'web') return null;
  return (
    <Provider store={store}>
      <Root startupType={StartupType || defaultStartupType} />
    </Provider>
  );
}
