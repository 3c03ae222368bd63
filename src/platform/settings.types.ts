export interface Settings {
  /** Base URL of the wallet server, without a final "/". */
  serverUrl: string;
  /** The Base64 text behind "Basic " in the "Authorization" header. */
  basicCredential: string;
  /** What the browser build calls itself. Phones know better: ask `system.os`. */
  platform: 'android' | 'ios';
  /** Origins, besides the server's, whose pages may be given tokens and may send messages to the client. */
  pageOrigins: string[];
  /** Where customers keep their books: a web application of the service, without a final "/". */
  bookkeepingUrl: string;
  /** Host of the online form by which a new account book is made; empty when there is none. */
  formHost: string;
  /** What the bank calls its web page, as customers read it; empty when it is not to be shown. */
  bankPage: string;
  map: {
    /** Address of the tiles that the browser build draws, with {z}, {x} and {y} in it. Phones have maps of their own. */
    tiles: string;
    /** Whom the tiles' licence wants named, as HTML. */
    credit: string;
    /** Where the map of branches begins. */
    centre: {latitude: number; longitude: number};
  };
  /** The browser build's host by another name, under which it serves such pages; its own name when empty. */
  frameHost: string;
  /** Offers `globalThis.velune` to tests, and lets the server be reached without https. */
  testHooks: boolean;
  /** Gives the browser build a simulated fingerprint sensor and a store for the secret that it releases. */
  simulatedFingerprint: boolean;
  /** Web page on which the bank tells about its credit line; none when empty. */
  loanPage: string;
  /** Name and postal address of the company that operates the service, up to four lines. */
  companyAddress: {english: string[]; thai: string[]};
}
