/*
 * Serves the files of a browser build from one folder. A request path is resolved inside that
 * folder and checked, then the headers are set, and the file goes out either gzipped from memory
 * or streamed from disk.
 */
import {createReadStream} from 'node:fs';
import {readFile, stat} from 'node:fs/promises';
import type {ServerResponse} from 'node:http';
import {extname, join, resolve, sep} from 'node:path';
import {pipeline} from 'node:stream/promises';
import {promisify} from 'node:util';
import {gzip} from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.webp': 'image/webp',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};

/** Files whose name holds a hash of their content never change. */
const isHashed = (path: string) => /[.-][0-9a-f]{32}[.@]/.test(path);

/**
 * PNG, JPEG, WebP and WOFF2 are left out because they are compressed already.
 */
const shrinks = /\.(html|js|css|json|map|svg|ttf|wasm)$/;
/**
 * Holds promises rather than buffers, so requests that arrive during the packing share its result.
 */
const packed = new Map<string, Promise<Buffer>>();

/** The file's content for browsers that unpack it; worked out once, since that takes longer than sending it. */
const pack = (file: string, changed: number) => {
  // The modification time is part of the key, so a rebuilt file is packed anew.
  const name = `${file} ${changed}`;
  const content = packed.get(name) ?? readFile(file).then(promisify(gzip));
  packed.set(name, content);
  return content;
};

/** Sends a file of the browser build. */
export const sendFile = async (webRoot: string, pathname: string, response: ServerResponse) => {
  const root = resolve(webRoot);
  const file = join(root, decodeURIComponent(pathname === '/' ? '/index.html' : pathname));
  // The separator matters: without it, "/srv/web-old" would count as inside "/srv/web". A failing
  // `stat` is treated as not found.
  const found = file.startsWith(root + sep) ? await stat(file).catch(() => undefined) : undefined;
  if (!found?.isFile()) {
    response.writeHead(404, {'Content-Type': 'text/plain'}).end(`Not found. The browser build is served from ${root}`);
    return;
  }
  // Headers set here are merged into either `writeHead` below.
  response.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream');
  response.setHeader('Cache-Control', isHashed(pathname) ? 'public, max-age=31536000, immutable' : 'no-cache');
  if (shrinks.test(file) && /\bgzip\b/.test(String(response.req.headers['accept-encoding']))) {
    const content = await pack(file, found.mtimeMs);
    response.writeHead(200, {'Content-Encoding': 'gzip', 'Content-Length': content.length}).end(content);
    return;
  }
  response.writeHead(200, {'Content-Length': found.size});
  // Rejects when reading or sending breaks off.
  await pipeline(createReadStream(file), response);
};
