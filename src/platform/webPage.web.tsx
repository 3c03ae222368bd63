import {useEffect, useEffectEvent, useRef} from 'react';
import {forgetFrame} from './backKey.web';
import {settings} from './settings';
import type {WebPageProps} from './webPage.types';

/**
 * A frame can neither send a header nor take a script from another origin, so the host of the browser build adds them.
 * Under a name of its own it also keeps the pages' origin apart from the client's.
 */
const host = new URL('/frame', location.href);
if (settings.frameHost) host.hostname = settings.frameHost;

const hosted = (address: string, headers: Record<string, string> = {}, script?: string) => {
  const query = new URLSearchParams({url: address, ...headers, ...(script && {script})});
  return `${host.href}?${query}`;
};

/** Whatever a page does, it stays in its frame. */
const ALLOWED = 'allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

const isReachable = (address: string) =>
  fetch(address, {method: 'HEAD', mode: 'no-cors', referrerPolicy: 'no-referrer'}).then(
    () => true,
    () => false,
  );

/** Tells the status of the answer that a frame gets: 0 when there was none, or when it is hidden as another origin's. */
function watchAnswer(source: string) {
  let status: number | undefined;
  const note = (entries: PerformanceEntryList) => {
    for (const entry of entries as PerformanceResourceTiming[]) {
      if (entry.name === source) status = entry.responseStatus;
    }
  };
  const observer = new PerformanceObserver(list => note(list.getEntries()));
  observer.observe({type: 'resource'});
  return {
    status: () => {
      note(observer.takeRecords());
      return status;
    },
    end: () => observer.disconnect(),
  };
}

interface FrameProps extends Pick<WebPageProps, 'title' | 'onMessage' | 'onLoadStart' | 'onLoad' | 'onFailure'> {
  source: string;
  /** The origin of the page that the host serves under its own. */
  hostedOrigin?: string;
}

function Frame({source, hostedOrigin, title, onMessage, onLoadStart, onLoad, onFailure}: FrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const answer = useRef<ReturnType<typeof watchAnswer>>(null);
  const state = useRef<'loading' | 'loaded' | 'failed'>('loading');

  const end = (isLoaded: boolean) => {
    if (!frame.current || state.current === 'failed') return;
    state.current = isLoaded ? 'loaded' : 'failed';
    if (isLoaded) onLoad?.();
    else onFailure?.();
  };

  /** A browser calls its own error page loaded too. */
  const judge = async () => {
    if (state.current !== 'loading') return end(true);
    const status = answer.current?.status();
    if (status) return end(status < 400);
    const isOwn = new URL(source).origin === location.origin;
    end(status === 0 && isOwn ? false : await isReachable(hostedOrigin ? host.href : source));
  };

  const start = useEffectEvent(() => onLoadStart?.());
  const hear = useEffectEvent(({source: sender, origin, data}: MessageEvent) => {
    // A page inside the page is another sender.
    if (!frame.current || sender !== frame.current.contentWindow) return;
    const isHost = hostedOrigin !== undefined && origin === host.origin;
    if (typeof data === 'string') onMessage?.(data, isHost ? hostedOrigin : origin);
    else if (isHost && data?.failed === true) end(false);
  });
  useEffect(() => {
    answer.current = watchAnswer(source);
    start();
    const listener = (event: MessageEvent) => hear(event);
    addEventListener('message', listener);
    return () => {
      answer.current?.end();
      removeEventListener('message', listener);
      forgetFrame();
    };
  }, [source]);

  // Scripts of a page on the client's own origin could reach the client, unless the page is denied that origin.
  const isApart = hostedOrigin !== undefined || new URL(source).origin !== location.origin;
  return (
    <iframe
      ref={frame}
      title={title}
      src={source}
      sandbox={isApart ? `${ALLOWED} allow-same-origin` : ALLOWED}
      referrerPolicy="no-referrer"
      onLoad={judge}
      style={{position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0, background: 'white'}}
    />
  );
}

export function WebPage({address, headers, script, userAgent: _, ...rest}: WebPageProps) {
  const {href, origin} = new URL(address);
  const isHosted = Boolean(headers || script || rest.onMessage);
  // What the host serves under its own name is the page's all the same.
  const names = [host.origin, origin].map(name => JSON.stringify(name));
  const named =
    script && `const pageOrigin = location.origin === ${names[0]} ? ${names[1]} : location.origin;${script}`;
  const source = isHosted ? hosted(href, headers, named) : href;
  return <Frame key={source} {...rest} source={source} hostedOrigin={isHosted ? origin : undefined} />;
}
