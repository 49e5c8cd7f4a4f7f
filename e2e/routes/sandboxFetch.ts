/*
 * Answers requests in place of a server: the pathname picks the settings, a blank picture or the
 * sandbox's API, and other paths get a 404. Replies are then shaped like a fetch response.
 */
import { answer } from '../../sandbox/answer.ts';
import { settingsFor } from '../../sandbox/settings.ts';
import type { World } from '../../sandbox/world.ts';

const BLANK_PICTURE = '<svg viewBox="0 0 1 1"></svg>';

const respond = (status: number, body: object | string) => {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  // Only these four members exist behind the cast, so code that reads `headers` or `blob` finds
  // nothing.
  return { status, ok: status < 300, text: async () => text, json: async () => JSON.parse(text) } as Response;
};

/** A `fetch` that the sandbox answers in this process, without sockets or timers. */
export const fetchFrom =
  (world: World) =>
  async (input: unknown, { method = 'GET', body, headers }: RequestInit = {}) => {
    const { host, pathname, searchParams: query } = new URL(String(input));
    if (pathname === '/sandbox/config') return respond(200, settingsFor(host, world));
    if (pathname.startsWith('/content/')) return respond(200, BLANK_PICTURE);
    if (!pathname.startsWith('/api/')) return respond(404, {});
    const lowerCased = Object.entries(headers ?? {}).map(([name, value]) => [name.toLowerCase(), value]);
    // The prefix goes but its slash stays: '/api/banks' is answered as '/banks'. A body that isn't
    // a string arrives as ''.
    const reply = await answer(world, {
      method,
      path: pathname.slice('/api'.length),
      query,
      body: typeof body === 'string' ? body : '',
      headers: { host, ...Object.fromEntries(lowerCased) },
    });
    return respond(reply.status, reply.body);
  };
