/** What the program that starts the client hands it. */
export interface Host {
  /** Which screen is wanted after login, and the language. */
  properties: {StartupType?: string; StartupLocale?: string};
  /** The language of a first start, where the host or the build chooses one. */
  firstLocale?: string;
}
