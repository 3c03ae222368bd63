import {Colors} from '@/theme/colors';

const transparent = Colors.navbar.bg;

/** How the bar of a scene looks. A transparent one lies over the band that the screen draws itself. */
export const barStyles = {
  navbar: {background: Colors.navbar.bravik, title: 'white'},
  navbarTransparent: {background: transparent, title: 'black'},
  navbarTransparentBlackTitle: {background: transparent, title: 'black'},
  navbarTransparentWhiteTitle: {background: transparent, title: 'white'},
  navbarTransparentWhiteTitleHelvethica: {background: transparent, title: 'white'},
} as const;

export type BarStyle = keyof typeof barStyles;
