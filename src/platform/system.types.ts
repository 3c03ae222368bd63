export interface System {
  /** The browser build calls itself one of the two as well. */
  os: 'android' | 'ios';
  /** Android: the API level. iOS: a text such as "17.4". */
  version: number | string;
  select<T>(choices: {android: T; ios: T}): T;
}
