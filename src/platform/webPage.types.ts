export interface WebPageProps {
  /** Loaded as it stands: the caller has judged it. Another address takes the page's place. */
  address: string;
  /** What the page is, for screen readers. */
  title: string;
  /** Go along with the first load only. */
  headers?: Record<string, string>;
  /** Runs in every page that is shown, as soon as it has loaded. Whose page it is stands in `pageOrigin` there. */
  script?: string;
  /** What the browser of the page says it is; without effect where the client itself runs in one. */
  userAgent?: string;
  /** Gets every text that a page posts by `ReactNativeWebView.postMessage`, and the origin of that page. */
  onMessage?: (text: string, origin: string) => void;
  onLoadStart?: () => void;
  onLoad?: () => void;
  /** The page did not arrive. May follow an `onLoad`, which then told of the system's own error page. */
  onFailure?: () => void;
}
