/*
 * Runs one HTTP server on the loopback address and hands each request on by the first part of its
 * path: to the wallet service, the frames, the tile, the control of the sandbox, or else to a file
 * of the web build. The caller gets the server's address together with the control functions made
 * for it.
 */
import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import {controlSandbox, type SandboxControl} from './control';
import {serveFrame} from './frame';
import {tile} from './tile';
import {WalletServer} from './walletServer';
import {sendFile} from './webRoot';

export interface Sandbox extends SandboxControl {
  url: string;
  port: number;
  close(): Promise<void>;
}

/** Serves the browser build and the wallet service on one port of this machine; port 0 takes a free one. */
export const startSandbox = async ({port = 0, webRoot = 'dist/web'} = {}): Promise<Sandbox> => {
  const wallet = new WalletServer();
  const answer = (request: IncomingMessage, url: URL) => {
    const [, area = ''] = url.pathname.split('/');
    // `/service/mobile/user` gives the area `service` and the path `/mobile/user`.
    const path = url.pathname.slice(area.length + 1);
    switch (area) {
      case 'service':
        return wallet.serve(request, url, path);
      case 'bookkeeping':
        return wallet.serve(request, url, url.pathname);
      case 'frame':
        return serveFrame(url.searchParams, request.headers.host ?? '', request.headers['sec-fetch-dest']?.toString());
      case 'tiles':
        return tile;
      default:
        return wallet.control(request, url, path);
    }
  };
  const respond = async (request: IncomingMessage, response: ServerResponse) => {
    const url = new URL(request.url ?? '/', 'http://sandbox');
    if (!/^\/(service|bookkeeping|sandbox|frame|tiles)\b/.test(url.pathname))
      return sendFile(webRoot, url.pathname, response);
    // When nothing is given the request stays open without a reply.
    const given = await answer(request, url);
    if (given) response.writeHead(given.status, {'Cache-Control': 'no-store', ...given.headers}).end(given.content);
  };
  const server = createServer((request, response) => {
    respond(request, response).catch(error => {
      // Once the headers are out the status cannot change, so the connection is cut instead.
      if (response.headersSent) response.destroy();
      else response.writeHead(500, {'Content-Type': 'text/plain; charset=utf-8'}).end(String(error));
    });
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, '127.0.0.1', resolve);
  });
  const address = server.address();
  // With port 0 the system picks the port, which can be read only after listening has begun.
  const taken = typeof address === 'object' && address ? address.port : port;
  const url = `http://127.0.0.1:${taken}`;
  return {
    ...controlSandbox(url),
    url,
    port: taken,
    close: () =>
      new Promise(resolve => {
        // `close` waits for open connections, so they are cut right after; a request left without
        // a reply would otherwise hold it up.
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
};
