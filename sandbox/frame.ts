import type {Answer} from './walletServer';

/** Written into a script as it stands, whatever it holds. */
const literal = (value: string) => JSON.stringify(value).replaceAll('<', '\\u003c');

const html = (status: number, content: string): Answer => ({
  status,
  headers: {'Content-Type': 'text/html; charset=utf-8'},
  content: `<!doctype html>\n${content}`,
});

/** Tells the client around the frame that the page did not come. */
const failure = (status: number) => html(status, "<script>parent.postMessage({failed: true}, '*')</script>");

/**
 * Serves a page of this host into a frame of the browser build, with what a frame can't give it: request headers, each
 * under its own name in the query, and a script. Asked for under another name of the host than the client was opened
 * by, the page has an origin of its own.
 */
export const serveFrame = async (query: URLSearchParams, host: string, destination?: string): Promise<Answer> => {
  const {url: address = '', script, ...headers} = Object.fromEntries(query);
  if (!address) return html(204, '');
  const [, port] = host.split(':');
  const own = ['127.0.0.1', 'localhost'].map(name => `http://${name}:${port}`);
  const url = URL.canParse(address) ? new URL(address) : undefined;
  // Opened by a link, a script from the query would be anybody's.
  if (!url || !own.includes(url.origin) || (destination && destination !== 'iframe')) return failure(403);
  const page = await fetch(url, {headers, redirect: 'error'}).catch(() => undefined);
  if (!page?.ok) return failure(502);

  // The page finds itself under its own path, so its own requests find their way too.
  const scripts = [
    `history.replaceState(null, '', ${literal(url.pathname + url.search)})`,
    ...(script ? [`addEventListener('load', () => {${script.replaceAll('</', '<\\/')}\n})`] : []),
  ];
  const answer = html(200, `${scripts.map(text => `<script>${text}</script>`).join('\n')}\n${await page.text()}`);
  const ancestors = `frame-ancestors ${own.join(' ')}`;
  return {...answer, headers: {...answer.headers, 'Content-Security-Policy': ancestors}};
};
