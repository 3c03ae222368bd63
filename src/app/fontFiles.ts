import Regular from '@expo-google-fonts/ibm-plex-sans-thai/400Regular/IBMPlexSansThai_400Regular.ttf';
import Medium from '@expo-google-fonts/ibm-plex-sans-thai/500Medium/IBMPlexSansThai_500Medium.ttf';
import SemiBold from '@expo-google-fonts/ibm-plex-sans-thai/600SemiBold/IBMPlexSansThai_600SemiBold.ttf';
import Bold from '@expo-google-fonts/ibm-plex-sans-thai/700Bold/IBMPlexSansThai_700Bold.ttf';
import {fonts} from '@/theme/fonts';

/** The files of the font, by the names of its families. */
export const fontFiles = {
  [fonts.regular]: Regular,
  [fonts.medium]: Medium,
  [fonts.semiBold]: SemiBold,
  [fonts.bold]: Bold,
};
