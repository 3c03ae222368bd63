export interface StatusBar {
  /** In points; what the bar covers of the window. */
  height(): number;
  /** "light" writes in white, for dark pages. */
  setStyle(style: 'default' | 'light'): void;
}
