import {useMemo, useRef, useState} from 'react';
import {WebView, type WebViewMessageEvent} from 'react-native-webview';
import {links} from './links';
import type {WebPageProps} from './webPage.types';

const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
};

const isElsewhere = (url: string, address: string) => /^https?:/i.test(url) && originOf(url) !== originOf(address);

/**
 * The addresses of pages hold tokens, which the next site must not learn. In a function, so that no name meets one of the
 * page; iOS wants a value at the end.
 */
const scriptWith = (script = '') => `(() => {
const rule = document.createElement('meta');
rule.name = 'referrer';
rule.content = 'no-referrer';
document.head.append(rule);
const pageOrigin = location.origin;
${script}
})();
true;`;

export function WebPage(props: WebPageProps) {
  const {address, title, headers, script, userAgent, onMessage, onLoadStart, onLoad, onFailure} = props;
  const hasFailed = useRef(false);
  const fail = () => {
    hasFailed.current = true;
    onFailure?.();
  };
  const hear = ({nativeEvent: {data, url}}: WebViewMessageEvent) => onMessage?.(data, originOf(url));
  // A new record would load the page again.
  const headerTexts = JSON.stringify(headers);
  const asked = useMemo(
    () => ({uri: address, headers: headerTexts ? JSON.parse(headerTexts) : undefined}),
    [address, headerTexts],
  );
  const [redirect, setRedirect] = useState({from: asked, to: asked});
  const source = redirect.from === asked ? redirect.to : asked;
  return (
    <WebView
      aria-label={title}
      source={source}
      injectedJavaScript={scriptWith(script)}
      userAgent={userAgent}
      onMessage={onMessage && hear}
      onLoadStart={() => {
        hasFailed.current = false;
        onLoadStart?.();
      }}
      onLoad={() => {
        if (!hasFailed.current) onLoad?.();
      }}
      onError={fail}
      onHttpError={fail}
      onRenderProcessGone={fail}
      onContentProcessDidTerminate={fail}
      renderError={() => <></>}
      // The module would hand every other kind of address to the system unseen.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url, isTopFrame, navigationType}) => {
        // iPhones would send the headers along to whatever site the page is redirected to.
        if (source.headers && isTopFrame && navigationType === 'other' && isElsewhere(url, address)) {
          setRedirect({from: asked, to: {uri: url, headers: undefined}});
          return false;
        }
        if (/^(https?|about):/i.test(url)) return true;
        links.open(url);
        return false;
      }}
      onOpenWindow={({nativeEvent}) => {
        links.open(nativeEvent.targetUrl);
      }}
      mixedContentMode="never"
      // Android would tell any page where the user is, unasked, once the client itself may know.
      geolocationEnabled={false}
      automaticallyAdjustContentInsets={false}
      contentInsetAdjustmentBehavior="never"
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
    />
  );
}
