import {fonts} from '@/theme/fonts';
import Regular from './woff2/IBMPlexSansThai_400Regular.woff2';
import Medium from './woff2/IBMPlexSansThai_500Medium.woff2';
import SemiBold from './woff2/IBMPlexSansThai_600SemiBold.woff2';
import Bold from './woff2/IBMPlexSansThai_700Bold.woff2';

/** The same, packed by scripts/fonts.mjs. */
export const fontFiles = {
  [fonts.regular]: Regular,
  [fonts.medium]: Medium,
  [fonts.semiBold]: SemiBold,
  [fonts.bold]: Bold,
};
