import type { IncomingMessage, ServerResponse } from 'node:http';
import { createServer } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';
import { answer } from './answer.ts';
import { content } from './content.ts';
import { pages } from './pages.ts';
import type { Page, Result } from './page.ts';
import { json } from './page.ts';
import type { Trouble, World } from './world.ts';
import { worldOf } from './world.ts';

const bodyOf = async (request: IncomingMessage) => {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  return Buffer.concat(parts);
};

const cookieOf = (request: IncomingMessage) =>
  /(?:^|;\s*)sandbox=([^;]+)/.exec(request.headers.cookie ?? '')?.[1] ?? '';

/** Consumes the injected fault that matches this request, if any. */
const troubleFor = (world: World, request: string): Trouble | undefined => {
  const trouble = world.troubles.find(({ on }) => request.startsWith(on));
  if (!trouble) return undefined;
  trouble.times = (trouble.times ?? 1) - 1;
  if (trouble.times <= 0) world.troubles.splice(world.troubles.indexOf(trouble), 1);
  return trouble;
};

/** Sends a response, gzipped if the client accepts it. */
const send = (request: IncomingMessage, response: ServerResponse, { status = 200, headers, body = '' }: Result) => {
  const isCompressed = body.length > 1000 && String(request.headers['accept-encoding']).includes('gzip');
  response
    .writeHead(status, {
      'cache-control': 'no-store',
      vary: 'accept-encoding',
      ...headers,
      ...(isCompressed && { 'content-encoding': 'gzip' }),
    })
    .end(isCompressed ? gzipSync(body) : body);
};

const serveApi = async (world: World, request: IncomingMessage, response: ServerResponse, url: URL) => {
  const apiRequest = {
    method: request.method ?? 'GET',
    path: url.pathname.slice('/api'.length),
    query: url.searchParams,
    headers: request.headers,
    body: (await bodyOf(request)).toString(),
  };
  const trouble = troubleFor(world, `${apiRequest.method} ${apiRequest.path}`);
  if (trouble?.wait) await pause(trouble.wait);
  if (trouble?.status) {
    const error = { status: trouble.status, message: trouble.message ?? 'The back end has trouble.' };
    return send(request, response, json({ success: false, data: null, error }, trouble.status));
  }
  const reply = await answer(world, apiRequest);
  if (trouble?.broken) return response.writeHead(200, { 'content-type': 'text/html' }).end('<h1>Bad gateway</h1>');
  // Write one byte first, or the browser would retry the request.
  if (trouble?.lost) return request.socket.end('?');
  return send(request, response, json(reply.body, reply.status));
};

/** Serves the sandbox's paths; returns false for the app's. */
const serve = async (request: IncomingMessage, response: ServerResponse, url: URL) => {
  const [, area, ...rest] = url.pathname.split('/');
  if (area === 'api') await serveApi(worldOf(cookieOf(request)), request, response, url);
  else if (area === 'content') send(request, response, content(rest.join('/')));
  else if (area === 'sandbox') {
    const [name = '', id = ''] = rest;
    const page: Page | undefined = pages[`${request.method} ${name}`];
    const context = {
      world: worldOf(cookieOf(request)),
      id,
      query: url.searchParams,
      request,
      read: () => bodyOf(request),
    };
    send(request, response, page ? await page(context) : { status: 404, body: 'The sandbox has no such page.' });
  } else return false;
  return true;
};

/** The sandbox's HTTP server. `serveApp` handles all other paths. */
export const createSandbox = (serveApp: (url: URL, request: IncomingMessage, response: ServerResponse) => unknown) =>
  createServer(async (request, response) => {
    try {
      const url = new URL(`http://sandbox${request.url}`);
      if ((await serve(request, response, url)) === false) await serveApp(url, request, response);
    } catch (error) {
      console.error(`${request.method} ${request.url}:`, error);
      if (!response.headersSent) response.writeHead(500, { 'content-type': 'text/plain' });
      response.end('The sandbox failed: see its output.');
    }
  });
