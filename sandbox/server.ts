import type { IncomingMessage, ServerResponse } from 'node:http';
import { createServer } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import type { Reply } from './answer.ts';
import { answer } from './answer.ts';
import { content } from './content.ts';
import { pages } from './pages.ts';
import type { Page } from './page.ts';
import { hands } from './testing.ts';
import type { Trouble, World } from './world.ts';
import { worldOf } from './world.ts';

const bodyOf = async (request: IncomingMessage) => {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  return Buffer.concat(parts);
};

const cookieOf = (request: IncomingMessage) =>
  /(?:^|;\s*)sandbox=([^;]+)/.exec(request.headers.cookie ?? '')?.[1] ?? '';

/** Takes the trouble that a journey asked for, if there is any for this request. */
const troubleFor = (world: World, request: string): Trouble | undefined => {
  const trouble = world.troubles.find(({ on }) => request.startsWith(on));
  if (!trouble) return undefined;
  trouble.times = (trouble.times ?? 1) - 1;
  if (trouble.times <= 0) world.troubles.splice(world.troubles.indexOf(trouble), 1);
  return trouble;
};

const sendJson = (response: ServerResponse, { status, body }: Reply) =>
  response
    .writeHead(status, { 'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store' })
    .end(JSON.stringify(body));

const serveApi = async (world: World, request: IncomingMessage, response: ServerResponse, url: URL) => {
  const asked = {
    method: request.method ?? 'GET',
    path: url.pathname.slice('/api'.length),
    query: url.searchParams,
    headers: request.headers,
    body: (await bodyOf(request)).toString(),
  };
  const trouble = troubleFor(world, `${asked.method} ${asked.path}`);
  if (trouble?.wait) await pause(trouble.wait);
  if (trouble?.status) {
    const error = { status: trouble.status, message: trouble.message ?? 'The back end has trouble.' };
    return sendJson(response, { status: trouble.status, body: { success: false, data: null, error } });
  }
  const reply = await answer(world, asked);
  if (trouble?.broken) return response.writeHead(200, { 'content-type': 'text/html' }).end('<h1>Bad gateway</h1>');
  // Without a byte the browser would send the request once more.
  if (trouble?.lost) return request.socket.end('?');
  return sendJson(response, reply);
};

/** Answers what belongs to the sandbox; false when the address is the app's own. */
const serve = async (request: IncomingMessage, response: ServerResponse, url: URL) => {
  const [, area, ...rest] = url.pathname.split('/');
  if (area === 'api') await serveApi(worldOf(cookieOf(request)), request, response, url);
  else if (area === 'content') content(response, rest.join('/'));
  else if (area === 'sandbox') {
    const [name, id = ''] = rest;
    const page: Page | undefined = pages[`${request.method} ${name}`] ?? hands[`${request.method} ${name}`];
    if (!page) return response.writeHead(404, { 'content-type': 'text/plain' }).end('The sandbox has no such page.');
    const world = worldOf(cookieOf(request));
    const result = await page({ world, id, query: url.searchParams, request, read: () => bodyOf(request) });
    response.writeHead(result.status ?? 200, { 'cache-control': 'no-store', ...result.headers }).end(result.body);
  } else return false;
  return true;
};

/** The whole sandbox as a server; `serveApp` answers all other addresses. */
export const createSandbox = (serveApp: (url: URL, request: IncomingMessage, response: ServerResponse) => unknown) =>
  createServer(async (request, response) => {
    try {
      const url = new URL(request.url ?? '/', 'http://sandbox');
      if ((await serve(request, response, url)) === false) await serveApp(url, request, response);
    } catch (error) {
      console.error(`${request.method} ${request.url}:`, error);
      if (!response.headersSent) response.writeHead(500, { 'content-type': 'text/plain' });
      response.end('The sandbox failed: see its output.');
    }
  });
