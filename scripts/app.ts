import { readdirSync, readFileSync, rmSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join } from 'node:path';
import { gunzipSync, gzipSync } from 'node:zlib';
import { run, temporaryFolder } from './run.ts';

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

/** The built web app: compressed files by their address. */
export type WebApp = Map<string, Buffer>;

/** Tree shaking can't be cached, so QUICK_BUILD=1 skips it: a rebuild takes seconds, but the size budgets don't hold. */
const release: Record<string, string> = process.env.QUICK_BUILD
  ? {}
  : { EXPO_UNSTABLE_TREE_SHAKING: '1', EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' };

/** Builds the app for one platform into a folder outside the checkout. */
export const exportApp = (platform: 'web' | 'android', folder: string, cwd?: string) =>
  run('expo', ['export', '--platform', platform, '--output-dir', folder], {
    cwd,
    env: { ...release, CI: '1', EXPO_NO_TELEMETRY: '1' },
  });

/** Builds the web app and keeps it in memory. */
export const buildWebApp = async (cwd?: string): Promise<WebApp> => {
  const folder = temporaryFolder();
  const { isOk, output } = await exportApp('web', folder, cwd);
  if (!isOk) throw new Error(`The web app could not be built:\n${output}`);
  const files = readdirSync(folder, { recursive: true, withFileTypes: true }).filter((entry) => entry.isFile());
  const app: WebApp = new Map();
  for (const { parentPath, name } of files) {
    const path = join(parentPath, name);
    app.set(path.slice(folder.length).replaceAll('\\', '/'), gzipSync(readFileSync(path), { level: 9 }));
  }
  rmSync(folder, { recursive: true });
  return app;
};

/** Only names below these may be missing; every other address is the app's, dots included. */
const isFile = (path: string) => path.startsWith('/_expo/') || path.startsWith('/assets/');

/** A path as the file's name is written; one with broken encoding is no file's, but the app still has an answer to it. */
const decode = (path: string) => {
  try {
    return decodeURI(path);
  } catch {
    return path;
  }
};

/** Answers with a file of the app, or with its page. */
export const serveWebApp = (app: WebApp, url: URL, request: IncomingMessage, response: ServerResponse) => {
  const path = decode(url.pathname);
  const name = app.has(path) ? path : isFile(path) ? undefined : '/index.html';
  if (!name) return response.writeHead(404, { 'content-type': 'text/plain' }).end('There is no such file.');
  const isCompressed = String(request.headers['accept-encoding']).includes('gzip');
  const file = isCompressed ? app.get(name)! : gunzipSync(app.get(name)!);
  return response
    .writeHead(200, {
      'content-length': file.length,
      'content-type': types[extname(name)] ?? 'application/octet-stream',
      // Names of built files hold a mark of their content.
      'cache-control': isFile(name) ? 'public, max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
      ...(isCompressed && { 'content-encoding': 'gzip' }),
    })
    .end(file);
};
