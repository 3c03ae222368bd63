import type {Answer} from './walletServer';

/** By the first two names the client and its pages are served; the third stands for a service of somebody else. */
const NAMES = ['127.0.0.1', 'localhost', 'form.localhost'];

/** Written into a script as it stands, whatever it holds. */
const literal = (value: string) => JSON.stringify(value).replaceAll('<', '\\u003c');

const html = (status: number, content: string): Answer => ({
  status,
  headers: {'Content-Type': 'text/html; charset=utf-8'},
  content: `<!doctype html>\n${content}`,
});

/** Tells the client around the frame that the page did not come. */
const failure = (status: number) => html(status, "<script>parent.postMessage({failed: true}, '*')</script>");

/** The script that a phone would run in every page, with what pages find in a phone. */
const scriptsFor = ({pathname, search}: URL, script: string) => [
  // The page finds itself under its own path, so its own requests find their way too.
  `history.replaceState(null, '', ${literal(pathname + search)})`,
  "window.ReactNativeWebView = {postMessage: text => parent.postMessage(text, '*')}",
  `addEventListener('load', () => {${script.replaceAll('</', '<\\/')}\n})`,
];

/**
 * Serves a page of this host into a frame of the browser build, with what a frame can't give it: request headers, each
 * under its own name in the query, and a script. Asked for under another name of the host than the client was opened
 * by, the page has an origin of its own.
 */
export const serveFrame = async (query: URLSearchParams, host: string, destination?: string): Promise<Answer> => {
  const {url: address = '', script = '', ...headers} = Object.fromEntries(query);
  if (!address) return html(204, '');
  const [name, port] = host.split(':');
  const [client, pages, form] = NAMES.map(each => `http://${each}:${port}`);
  const url = URL.canParse(address) ? new URL(address) : undefined;
  // Opened by a link, a script from the query would be anybody's; under the client's own name it could take the client
  // over, from a frame that a page has put into itself.
  if (name === NAMES[0] || (destination && destination !== 'iframe')) return failure(403);
  if (!url || ![client, pages, form].includes(url.origin)) return failure(403);
  const page = await fetch(`${client}${url.pathname}${url.search}`, {headers, redirect: 'error'}).catch(
    () => undefined,
  );
  if (!page?.ok) return failure(502);

  const scripts = scriptsFor(url, script).map(text => `<script>${text}</script>`);
  const text = (await page.text()).replaceAll(`href="${form}/`, start => {
    const next = new URLSearchParams({script, url: ''});
    return start.replace(`${form}/`, `${form}/frame?${next}${encodeURIComponent(`${form}/`)}`);
  });
  const {status, headers: type, content} = html(200, `${scripts.join('\n')}\n${text}`);
  const rules = {'Content-Security-Policy': `frame-ancestors ${client} ${pages}`, 'Referrer-Policy': 'no-referrer'};
  return {status, headers: {...type, ...rules}, content};
};
