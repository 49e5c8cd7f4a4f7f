// Serves the built web app as a good host would: compressed, and cached for as long as is safe.
import { hash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { brotliCompress, gzipSync } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.pdf': 'application/pdf',
};

const alreadyCompressed = new Set(['.png', '.jpg', '.woff2']);

type WebFile = { body: Buffer; etag: string; gzip?: Buffer; brotli?: Buffer | 'pending' };

/** The files of the built web app, by path. */
export type WebApp = Map<string, WebFile>;

// A weak ETag, since it stands for every encoding of the file.
export const webFile = (body: Buffer): WebFile => ({ body, etag: `W/"${hash('sha1', body, 'base64url')}"` });

/** The names of these files hold a hash of their content. Only they can be missing: any other path gets the page. */
const isHashed = (path: string) => path.startsWith('/_expo/') || path.startsWith('/assets/');

const cacheControlOf = (path: string) => {
  if (isHashed(path)) return 'public, max-age=31536000, immutable';
  // A text font that is a month out of date does no harm. The icon font would, so it is among the hashed assets.
  return path.startsWith('/fonts/') ? 'public, max-age=2592000' : 'no-cache';
};

/** Brotli takes seconds for a large script, so the first request starts it in the background and gets gzip. */
const brotliOf = (file: WebFile) => {
  if (!file.brotli) {
    file.brotli = 'pending';
    brotliCompress(file.body, (error, result) => {
      if (!error) file.brotli = result;
    });
  }
  return file.brotli === 'pending' ? undefined : file.brotli;
};

const encode = (file: WebFile, accepted = ''): { body: Buffer; encoding?: string } => {
  const brotli = /\bbr\b/.test(accepted) && brotliOf(file);
  if (brotli) return { body: brotli, encoding: 'br' };
  if (!accepted.includes('gzip')) return { body: file.body };
  file.gzip ??= gzipSync(file.body, { level: 9 });
  return { body: file.gzip, encoding: 'gzip' };
};

/** A path with broken encoding is no file's, but still gets the page. */
const decode = (path: string) => {
  try {
    return decodeURI(path);
  } catch {
    return path;
  }
};

/** Serves a file of the app, falling back to index.html. */
export const serveWebApp = (app: WebApp, url: URL, request: IncomingMessage, response: ServerResponse) => {
  const path = decode(url.pathname);
  const name = app.has(path) || isHashed(path) ? path : '/index.html';
  const file = app.get(name);
  if (!file) return response.writeHead(404, { 'content-type': 'text/plain' }).end('There is no such file.');

  const caching = { etag: file.etag, 'cache-control': cacheControlOf(name), vary: 'accept-encoding' };
  if (request.headers['if-none-match']?.includes(file.etag)) return response.writeHead(304, caching).end();

  const accepted = alreadyCompressed.has(extname(name)) ? '' : request.headers['accept-encoding'];
  const { body, encoding } = encode(file, accepted);
  return response
    .writeHead(200, {
      ...caching,
      'content-length': body.length,
      'content-type': types[extname(name)] ?? 'application/octet-stream',
      ...(encoding && { 'content-encoding': encoding }),
    })
    .end(body);
};
